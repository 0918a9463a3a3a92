#pragma once

#include <string>

namespace GameFlow {

class FloatExtension {
public:
    /// As it fits on a small label: 1.5K, 123K, 2.5M.
    static std::string GetShortNumberValue(float value);
};

}
