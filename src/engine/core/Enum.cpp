/*
 * Turns the text of an enumeration's declaration into names with values and searches them in both
 * directions. The list is parsed at the first lookup and kept for later ones. Its names are views
 * into the declaration, whose characters must therefore outlive it.
 */
#include "engine/core/Enum.h"

#include <algorithm>
#include <charconv>
#include <memory>
#include <stdexcept>
#include <string>

namespace engine {

namespace {

std::string_view Trim(std::string_view text) {
    const std::size_t begin = std::min(text.find_first_not_of(" \t\n"), text.size());
    // For blank text, begin is the size and the end is npos + 1 = 0. The length wraps to a huge
    // number, which substr cuts to nothing.
    return text.substr(begin, text.find_last_not_of(" \t\n") + 1 - begin);
}

// Counts on from the last value as C++ does: "A, B = 5, C, D = B" gives 0, 5, 6 and 5. A value
// must be a decimal number or an earlier name; an expression like 1 << 3 throws.
std::vector<EnumNames::Entry> Parse(std::string_view declaration) {
    std::vector<EnumNames::Entry> entries;
    long long next = 0;
    while (!Trim(declaration).empty()) {
        const std::string_view item = declaration.substr(0, declaration.find(','));
        declaration.remove_prefix(std::min(item.size() + 1, declaration.size()));
        const std::size_t equals = item.find('=');
        if (equals != std::string_view::npos) {
            const std::string_view value = Trim(item.substr(equals + 1));
            const char* end = value.data() + value.size();
            const auto earlier = std::ranges::find(entries, value, &EnumNames::Entry::name);
            if (earlier != entries.end())
                next = earlier->value;
            else if (std::from_chars(value.data(), end, next).ptr != end)
                throw std::logic_error("An enumeration's value is no number: " + std::string(value));
        }
        entries.push_back({Trim(item.substr(0, equals)), next++});
    }
    return entries;
}

}

const std::vector<EnumNames::Entry>& EnumNames::GetEntries() const {
    const std::vector<Entry>* known = _entries;
    if (known)
        return *known;
    auto parsed = std::make_unique<const std::vector<Entry>>(Parse(_declaration));
    // If several threads parse at once, the first to store its list wins. The others drop theirs
    // and use the stored one, which the failed exchange has put into known.
    return _entries.compare_exchange_strong(known, parsed.get()) ? *parsed.release() : *known;
}

std::string_view EnumNames::FindName(long long value) const {
    const auto found = std::ranges::find(GetEntries(), value, &Entry::value);
    return found == GetEntries().end() ? std::string_view() : found->name;
}

std::optional<long long> EnumNames::FindValue(std::string_view name) const {
    const auto found = std::ranges::find(GetEntries(), name, &Entry::name);
    return found == GetEntries().end() ? std::nullopt : std::optional(found->value);
}

}
