#pragma once

#include <algorithm>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// A text that names one of many things, like a drawing. As a field it is checked: a name that nothing has is
/// reported where it stands. "struct DrawingName : KnownName<DrawingName>" has a list of its own.
template<typename Self>
struct KnownName : std::string {
    KnownName() = default;
    KnownName(const char* text) : std::string(text) {}
    KnownName(std::string text) : std::string(std::move(text)) {}

    /// All names there are. As long as nobody has set them, every name is fine, and an empty one always.
    inline static std::vector<std::string> all;

    static bool Includes(std::string_view name) {
        return all.empty() || name.empty() || std::ranges::count(all, name);
    }
};

}
