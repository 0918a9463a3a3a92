#include "services/consent/texts/TextRtlConverter.h"

#include <algorithm>
#include <array>
#include <utility>

namespace GameFlow {

namespace {

constexpr char32_t FirstLetter = 0x621;
constexpr char32_t Lam = 0x644;
constexpr char32_t Lengthener = 0x640;  // A stroke that joins both sides.
constexpr char32_t FirstForm = 0xFE80;

// How many forms each letter from U+0621 on has. They follow each other from U+FE80 on: alone, at the end of
// a word, and, if it joins the next letter, at the beginning and in the middle.
constexpr std::array FormCounts = {1, 2, 2, 2, 2, 4, 2, 4, 2, 4, 4, 4, 4, 4, 2, 2, 2, 2, 4, 4, 4,
                                   4, 4, 4, 4, 4, 0, 0, 0, 0, 0, 0, 4, 4, 4, 4, 4, 4, 4, 2, 2, 4};

// With these letters after it, a lam is written as one sign. Its forms alone; that at the end is the next
// one.
constexpr std::pair<char32_t, char32_t> LamAlefs[] = {
    {0x622, 0xFEF5}, {0x623, 0xFEF7}, {0x625, 0xFEF9}, {0x627, 0xFEFB}};

int CountForms(char32_t letter) {
    const std::size_t index = letter - FirstLetter;
    return letter >= FirstLetter && index < FormCounts.size() ? FormCounts[index] : 0;
}

char32_t GetForm(char32_t letter, bool isJoinedBefore, bool isJoinedAfter) {
    char32_t form = FirstForm;
    for (char32_t other = FirstLetter; other < letter; ++other)
        form += char32_t(CountForms(other));
    return form + (isJoinedAfter ? 2 : 0) + (isJoinedBefore ? 1 : 0);
}

bool JoinsNext(char32_t letter) {
    return CountForms(letter) == 4 || letter == Lengthener;
}

bool JoinsPrevious(char32_t letter) {
    return CountForms(letter) >= 2 || letter == Lengthener;
}

bool IsVowelSign(char32_t letter) {
    return (letter >= 0x64B && letter <= 0x65F) || letter == 0x670;
}

// Numbers and foreign words are read from left to right in Arabic too.
bool IsLeftToRight(char32_t letter) {
    return (letter >= 0x660 && letter <= 0x669) ||
           (letter < 0x590 && (letter | 32) >= 'a' && ((letter | 32) <= 'z' || letter >= 0xC0));
}

char32_t Mirror(char32_t letter) {
    constexpr std::u32string_view Brackets = U"()[]{}<>«»";
    const std::size_t place = Brackets.find(letter);
    return place == Brackets.npos ? letter : Brackets[place ^ 1];
}

void ReverseLine(std::u32string::iterator begin, std::u32string::iterator end) {
    std::reverse(begin, end);
    std::transform(begin, end, begin, Mirror);
    while ((begin = std::find_if(begin, end, IsLeftToRight)) != end) {
        auto last = begin;  // Blanks between foreign words belong to them.
        for (auto place = begin; place != end && (IsLeftToRight(*place) || *place == ' '); ++place)
            if (IsLeftToRight(*place))
                last = place;
        std::reverse(begin, last + 1);
        begin = last + 1;
    }
}

}

std::u32string TextRtlConverter::JoinArabicLetters(std::u32string text) {
    std::erase_if(text, IsVowelSign);
    std::u32string shaped;
    bool isJoinedBefore = false;  // The letter before reaches over to this one.
    for (std::size_t i = 0; i < text.size(); ++i) {
        const char32_t letter = text[i];
        const char32_t next = i + 1 < text.size() ? text[i + 1] : 0;
        const auto* lamAlef = std::ranges::find(LamAlefs, next, &std::pair<char32_t, char32_t>::first);
        if (letter == Lam && lamAlef != std::end(LamAlefs)) {
            shaped += lamAlef->second + (isJoinedBefore ? 1 : 0);
            isJoinedBefore = false;
            ++i;
        } else if (CountForms(letter) > 0) {
            const bool isJoinedAfter = JoinsNext(letter) && JoinsPrevious(next);
            shaped += GetForm(letter, isJoinedBefore && JoinsPrevious(letter), isJoinedAfter);
            isJoinedBefore = isJoinedAfter;
        } else {
            const bool isDigit = letter >= '0' && letter <= '9';
            shaped += isDigit ? letter - '0' + 0x660 : letter;
            isJoinedBefore = letter == Lengthener;
        }
    }
    return shaped;
}

std::u32string TextRtlConverter::SwitchRTL(std::u32string text) {
    for (auto begin = text.begin(); begin != text.end();) {
        const auto end = std::find(begin, text.end(), U'\n');
        ReverseLine(begin, end);
        begin = end == text.end() ? end : end + 1;
    }
    return text;
}

}
