/*
 * Passes sums and differences of mixed vectors on to VectorExtension, and prints maps as text. A
 * change to the arithmetic there therefore takes effect here too.
 */
#pragma once

#include "foundation/extensions/VectorExtension.h"

#include <sstream>
#include <string>

namespace GameFlow {

class VectorExtensions {
public:
    // The same functions as in VectorExtension.
    static engine::Vec3 Add(const engine::Vec3& vector, engine::Vec2 added) {
        return VectorExtension::Add(vector, added);
    }
    static engine::Vec3 Sub(const engine::Vec3& vector, engine::Vec2 removed) {
        return VectorExtension::Sub(vector, removed);
    }
    static engine::Vec2 Add(engine::Vec2 vector, const engine::Vec3& added) {
        return VectorExtension::Add(vector, added);
    }
    static engine::Vec2 Sub(engine::Vec2 vector, const engine::Vec3& removed) {
        return VectorExtension::Sub(vector, removed);
    }

    /// Returns a map in one line: "{coins=5/gems=2/}".
    template<typename Map>
    static std::string ToPrettyString(const Map& map) {
        // Entries come in the order in which the map iterates. Each ends with a slash, the last
        // one too, and an empty map gives "{}". Keys and values need an operator<< for streams.
        std::ostringstream text;
        text << '{';
        for (const auto& [key, value] : map)
            text << key << '=' << value << '/';
        text << '}';
        return text.str();
    }
};

}
