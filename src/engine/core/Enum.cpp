#include "engine/core/Enum.h"

#include <algorithm>
#include <charconv>
#include <stdexcept>
#include <string>

namespace engine {

namespace {

std::string_view Trim(std::string_view text) {
    const std::size_t begin = std::min(text.find_first_not_of(" \t\n"), text.size());
    return text.substr(begin, text.find_last_not_of(" \t\n") + 1 - begin);
}

}

EnumNames::EnumNames(std::string_view declaration) {
    long long next = 0;
    while (!Trim(declaration).empty()) {
        const std::string_view item = declaration.substr(0, declaration.find(','));
        declaration.remove_prefix(std::min(item.size() + 1, declaration.size()));
        const std::size_t equals = item.find('=');
        if (equals != std::string_view::npos) {
            const std::string_view value = Trim(item.substr(equals + 1));
            const char* end = value.data() + value.size();
            if (const auto earlier = FindValue(value))
                next = *earlier;
            else if (std::from_chars(value.data(), end, next).ptr != end)
                throw std::logic_error("An enumeration's value is no number: " + std::string(value));
        }
        _entries.push_back({Trim(item.substr(0, equals)), next++});
    }
}

std::string_view EnumNames::FindName(long long value) const {
    const auto found = std::ranges::find(_entries, value, &Entry::value);
    return found == _entries.end() ? std::string_view() : found->name;
}

std::optional<long long> EnumNames::FindValue(std::string_view name) const {
    const auto found = std::ranges::find(_entries, name, &Entry::name);
    return found == _entries.end() ? std::nullopt : std::optional(found->value);
}

}
