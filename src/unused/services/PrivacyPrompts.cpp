/*
 * Turns dotted version texts into lists of numbers and back, and picks popup texts by type.
 * Versions compare number by number, and a shorter one comes before a longer one with the same
 * beginning, so 14.5 is less than 14.5.0.
 */
#include "unused/services/PrivacyPrompts.h"

#include "foundation/extensions/StringExtension.h"

#include <algorithm>
#include <sstream>

namespace GameFlow {

SystemVersion SystemVersion::Parse(const std::string& text) {
    constexpr std::size_t MostNumbers = 4;
    SystemVersion version;
    std::istringstream parts(text);
    for (std::string part; std::getline(parts, part, '.');)
        version.numbers.push_back(StringExtension::ParseInt(part, -1));
    const std::size_t count = version.numbers.size();
    // The count is tested first, because min needs at least one number. A part parsed as -1 fails
    // the last test.
    if (count < 2 || count > MostNumbers || std::ranges::min(version.numbers) < 0)
        throw std::invalid_argument("\"" + text + "\" isn't a version");
    return version;
}

std::string SystemVersion::ToText() const {
    std::string text;
    for (const int number : numbers)
        text += (text.empty() ? "" : ".") + std::to_string(number);
    return text;
}

// The pointer refers to what the virtual getter returns by reference, so that object has to
// outlive its use.
const PopupContentTexts* PrivacyPopupContentTexts::OfType(SystemPopupType systemPopupType) const {
    switch (systemPopupType) {
        case SystemPopupType::None:
            return nullptr;
        case SystemPopupType::First:
            return &GetFirstSystemPopupContentTexts();
        case SystemPopupType::Second:
            return &GetSecondSystemPopupContentTexts();
    }
    throw std::out_of_range("systemPopupType");
}

}
