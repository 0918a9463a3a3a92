#pragma once

#include "engine/core/Enum.h"

#include <algorithm>

namespace GameFlow {

class BaseExtension {
public:
    /// All values of an enumeration, the smallest number first.
    template<engine::NamedEnum Enum>
    static std::vector<Enum> GetEnumValues() {
        std::vector<Enum> values = engine::ValuesOf<Enum>();
        std::ranges::sort(values);
        return values;
    }
};

}
