/*
 * Picks the words for one of the phone's own questions by its type, asking the derived class anew
 * at each call.
 */
#include "services/consent/PrivacyPrompts.h"

#include <cstdio>

namespace GameFlow {

SystemVersion SystemVersion::Parse(const std::string& text) {
    SystemVersion version;
    char rest = 0;
    if (std::sscanf(text.c_str(), "%d.%d%c", &version.major, &version.minor, &rest) != 2)
        throw std::invalid_argument("\"" + text + "\" is no version");
    return version;
}

const PopupContentTexts* PrivacyPopupContentTexts::OfType(SystemPopupType systemPopupType) const {
    switch (systemPopupType) {
        case SystemPopupType::None:
            return nullptr;
        case SystemPopupType::First:
            return &GetFirstSystemPopupContentTexts();
        case SystemPopupType::Second:
            return &GetSecondSystemPopupContentTexts();
    }
    // Reached only by a number cast to the enum, since the named values all return above.
    throw std::out_of_range("systemPopupType");
}

}
