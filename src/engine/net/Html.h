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
    /// One element of a path: its number among all children of its parent, from 1 on, its tag, and a class
    /// that it must have, if any.
    struct Step {
        int number;
        std::string_view tag;
        std::string_view className = {};
    };

    /// Returns the text of the first element that the path leads to. Each step is a child of the step before;
    /// the first can be anywhere in the page.
    static std::optional<std::string> FindText(std::string_view page, const std::vector<Step>& path);
};

}
