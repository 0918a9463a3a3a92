#pragma once

#include <string>
#include <string_view>

namespace GameFlow {

/// Prepares Arabic and Hebrew for whoever draws letters one after the other from left to right, as forms of
/// other companies may do. Our own texts put themselves in order.
class TextRtlConverter {
public:
    /// Puts each line in the order in which it is drawn. Foreign words in it stay readable.
    static std::u32string SwitchRTL(std::u32string text);

    /// Gives each Arabic letter the form that joins its neighbours, and its numbers their own digits. Vowel
    /// signs go.
    static std::u32string JoinArabicLetters(std::u32string text);
};

}
