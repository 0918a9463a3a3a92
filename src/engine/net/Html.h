#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// Finds texts in web pages.
//
// Its own, because libraries add elements that a page leaves out, and the steps would count them.
class Html {
public:
    /// An element: the how many-th child of its parent it is, its tag, and a class that it must have, if any.
    struct Step {
        int number;
        std::string_view tag;
        std::string_view className = {};
    };

    /// The text of the first element to which these steps lead, each a child of the one before. The first may
    /// stand anywhere.
    static std::optional<std::string> FindText(std::string_view page, const std::vector<Step>& path);
};

}
