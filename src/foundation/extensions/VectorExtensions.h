#pragma once

#include <sstream>
#include <string>

namespace GameFlow {

class VectorExtensions {
public:
    /// A table as one line: "{coins=5/gems=2/}".
    template<typename Map>
    static std::string ToPrettyString(const Map& map) {
        std::ostringstream text;
        text << '{';
        for (const auto& [key, value] : map)
            text << key << '=' << value << '/';
        text << '}';
        return text.str();
    }
};

}
