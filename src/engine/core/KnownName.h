#pragma once

#include <algorithm>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// The name of one of many things, such as a drawing. Unknown names in files are reported as mistakes. Each
/// derived struct has its own list of names: "struct DrawingName : KnownName<DrawingName>".
template<typename Self>
struct KnownName : std::string {
    KnownName() = default;
    KnownName(const char* text) : std::string(text) {}
    KnownName(std::string text) : std::string(std::move(text)) {}

    /// All names that exist. While this list is empty, every name is accepted. An empty name always is.
    inline static std::vector<std::string> all;

    static bool Includes(std::string_view name) {
        return all.empty() || name.empty() || std::ranges::count(all, name);
    }
};

}
