/*
 * Reverses whole letters, not bytes, which would break UTF-8. Digits and Latin words are turned
 * round too: "ab 12" becomes "21 ba".
 */
#include "unused/services/TextRtlConverter.h"

#include "foundation/extensions/StringExtension.h"

#include <algorithm>

namespace GameFlow {

std::string TextRtlConverter::SwitchRTL(std::string_view text) {
    std::u32string letters = StringExtension::ToLetters(text);
    std::ranges::reverse(letters);
    return StringExtension::FromLetters(letters);
}

}
