#pragma once

#include "engine/core/Enum.h"

#include <algorithm>

namespace GameFlow {

class BaseExtension {
public:
    /// Returns all values of an enumeration in the order of their numbers.
    template<engine::NamedEnum Enum>
    static std::vector<Enum> GetEnumValues() {
        std::vector<Enum> values = engine::ValuesOf<Enum>();
        std::ranges::sort(values);
        return values;
    }

    /// Reads a version such as "1.12.3". Throws if the text doesn't consist of two to four numbers.
    static std::vector<int> ToVersion(std::string_view text);
};

}
