#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// Finds texts in web pages. Uses no HTML library: those add elements that a page leaves out, and then the
/// numbers of a path would be wrong.
class Html {
public:
    /// A step of a path: the number among all children of the parent, from 1 on, a tag, and perhaps a class.
    struct Step {
        int number;
        std::string_view tag;
        std::string_view className = {};
    };

    /// Returns the text of the first element to which the path leads. The first element of the path can be
    /// anywhere in the page; each further one is a child of the one before.
    static std::optional<std::string> FindText(std::string_view page, const std::vector<Step>& path);
};

}
