/*
 * Goes through a page's raw text once, tag by tag, and keeps a stack of the elements that are open
 * at that point instead of a tree. FindText pushes an Element for a start tag that can have
 * content, and Leads then compares the top of the stack with the path. After the first match, text
 * is collected, including that of nested elements, until an end tag takes the stack below the
 * matched depth.
 */
#include "engine/net/Html.h"

#include <algorithm>
#include <array>
#include <cctype>

namespace engine {

namespace {

struct Element {
    std::string tag;
    std::string classes;  // With a space before and after each.
    int number;
    int childCount = 0;
};

bool Matches(const Element& element, const Html::Step& step) {
    // The spaces let only whole names match: " big " is in " news big ", but " bi " isn't.
    const std::string wanted = " " + std::string(step.className) + " ";
    return element.number == step.number && element.tag == step.tag &&
           (step.className.empty() || element.classes.find(wanted) != std::string::npos);
}

/// Whether the path leads to the last of the open elements, those whose end tag hasn't come yet.
bool Leads(const std::vector<Element>& open, const std::vector<Html::Step>& path) {
    // std::equal reads one open element for each step, so there must be at least as many.
    return open.size() >= path.size() &&
           std::equal(
               path.rbegin(), path.rend(), open.rbegin(),
               [](const Html::Step& step, const Element& element) { return Matches(element, step); });
}

/// Whether elements with this HTML tag, such as br, have no end tag.
bool HasNoEndTag(std::string_view tag) {
    constexpr std::array<std::string_view, 8> Tags = {"br",   "hr",   "img",    "input",
                                                      "link", "meta", "source", "wbr"};
    return std::ranges::find(Tags, tag) != Tags.end();
}

std::string GetClasses(std::string_view attributes) {
    // For class="news big", start + 6 is the quote, which also ends the value, so single quotes
    // work too. The result is " news big ".
    const std::size_t start = attributes.find("class=");
    if (start == std::string_view::npos || start + 7 > attributes.size())
        return {};
    const std::string_view value = attributes.substr(start + 7);
    return " " + std::string(value.substr(0, value.find(attributes[start + 6]))) + " ";
}

}

std::optional<std::string> Html::FindText(std::string_view page, const std::vector<Step>& path) {
    // The outermost entry stands for the page and counts its top-level elements. Its tag is empty,
    // so no end tag below can remove it, and open.back() stays valid.
    std::vector<Element> open = {{}};
    std::optional<std::string> text;
    std::size_t depth = 0;  // Nesting depth of the element whose text is read.
    while (!page.empty()) {
        const std::size_t start = std::min(page.find('<'), page.size());
        if (text)
            text->append(page.substr(0, start));
        page.remove_prefix(start);
        const std::size_t end = std::min(page.find('>'), page.size());
        std::string_view inside = page.substr(std::min<std::size_t>(1, end), end > 0 ? end - 1 : 0);
        page.remove_prefix(std::min(end + 1, page.size()));
        const bool isEnd = inside.starts_with('/');
        inside.remove_prefix(isEnd ? 1 : 0);
        std::string tag(inside.substr(0, inside.find_first_of(" \t\r\n/")));
        std::ranges::transform(tag, tag.begin(),
                               [](unsigned char letter) { return char(std::tolower(letter)); });
        if (tag.empty() || tag.starts_with('!'))
            continue;
        if (!isEnd) {
            // Counts the child before the check for a missing end tag, so a br takes a number too,
            // although it is never pushed.
            Element element{tag, GetClasses(inside), ++open.back().childCount};
            if (HasNoEndTag(tag) || inside.ends_with('/'))
                continue;
            open.push_back(std::move(element));
            if (!text && Leads(open, path)) {
                text = "";
                depth = open.size();
            }
            continue;
        }
        // Closes the innermost element with this tag and everything still open inside it, such as
        // a p without an end tag. An end tag that matches nothing is ignored.
        const auto opened = std::find_if(open.rbegin(), open.rend(),
                                         [&](const Element& element) { return element.tag == tag; });
        if (opened != open.rend())
            open.resize(std::size_t(open.rend() - opened) - 1, {});
        if (text && open.size() < depth)
            return text;
    }
    return text;
}

}
