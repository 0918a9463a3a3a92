#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// Finds texts in web pages.
//
// This class uses no library: HTML libraries add elements that a page leaves out, and then the numbers of a
// path would be wrong.
class Html {
public:
    /// A step on the path to an element: its number among all children of its parent, from 1 on, its tag, and
    /// a class that it must have, if any.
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
