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

    /// "1.12.3" as numbers that can be compared. Throws if it does not consist of two to four of them.
    static std::vector<int> ToVersion(std::string_view text);
};

}
