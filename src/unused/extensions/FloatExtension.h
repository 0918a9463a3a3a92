#pragma once

#include <string>

namespace GameFlow {

class FloatExtension {
public:
    /// Shortens a number for small labels: "1.5K", "123K", "2.5M".
    static std::string GetShortNumberValue(float value);
};

}
