/*
 * Reads numbers from text and writes them, fills in placeholders, and searches, cuts and recases
 * strings. The number parsers share one template, which falls back to a default value instead of
 * throwing. Strings are UTF-8: functions that must know whole letters either skip the bytes that
 * continue a letter or go through ToLetters and FromLetters, while the others work on single
 * bytes.
 */
#include "foundation/extensions/StringExtension.h"

#include "engine/core/FromChars.h"

#include <algorithm>
#include <charconv>
#include <locale.h>
#include <wctype.h>

namespace GameFlow {

namespace {

bool IsCapital(char letter) {
    return letter >= 'A' && letter <= 'Z';
}

bool IsDigit(char letter) {
    return letter >= '0' && letter <= '9';
}

template<typename Number>
Number Parse(std::string_view text, Number defaultValue) {
    constexpr std::string_view Blanks = " \t\r\n";
    // If the text has only blanks, the search returns npos, and min turns that into the full
    // length. The text is then empty, and the npos + 1 in the next line is 0, so nothing more is
    // cut.
    text.remove_prefix(std::min(text.find_first_not_of(Blanks), text.size()));
    text.remove_suffix(text.size() - (text.find_last_not_of(Blanks) + 1));
    // The plus is dropped before parsing. In "+-5" it stays, or the text would be read as -5.
    if (text.starts_with('+') && !text.starts_with("+-"))
        text.remove_prefix(1);
    Number number = 0;
    const char* const textEnd = text.data() + text.size();
    const auto [end, error] = engine::FromChars(text.data(), textEnd, number);
    // The number must fill the whole text: "12px" gives the default value, not 12.
    return error == std::errc() && end == textEnd ? number : defaultValue;
}

/// 1050 becomes "1k", and not "1.0k".
std::string ShortenNumber(const std::string& digits) {
    if (digits.size() < 4)
        return digits;
    const bool isMillion = digits.size() >= 7;
    const std::size_t whole = digits.size() - (isMillion ? 6 : 3);
    // A decimal is shown only after one or two whole digits, and it is cut, not rounded: 1999
    // becomes "1.9k", 12345 "12.3k", but 123456 "123k".
    const bool hasPoint = whole <= 2 && digits[whole] != '0';
    return digits.substr(0, whole) + (hasPoint ? std::string(".") + digits[whole] : "") +
           (isMillion ? "M" : "k");
}

}

std::string StringExtension::PascalToSnakeCase(std::string_view text) {
    std::string result;
    for (const char letter : text) {
        if (!result.empty() && (IsCapital(letter) || letter == ASCII_WS))
            result += UNDERSCORE_SYMBOL;
        result += letter;
    }
    return ToLower(result);
}

// Placeholders without a value are removed.
std::string StringExtension::Format(std::string_view format, const std::vector<std::string>& values) {
    std::string text;
    for (std::size_t i = 0; i < format.size(); ++i) {
        // A brace that is never closed is copied like any other character.
        const std::size_t end = format[i] == '{' ? format.find('}', i) : std::string_view::npos;
        if (end == std::string_view::npos) {
            text += format[i];
            continue;
        }
        // from_chars leaves the index alone if it finds no number. It then stays out of range, so
        // "{x}" is replaced by nothing.
        std::size_t index = values.size();
        std::from_chars(&format[i + 1], &format[end], index);
        text += index < values.size() ? values[index] : "";
        // Goes on behind the closing brace. Inserted values aren't searched for placeholders
        // again.
        i = end;
    }
    return text;
}

std::string StringExtension::FormatNumber(float number) {
    char text[64];
    // The fixed format avoids exponents. The buffer has room for the largest float, which has 39
    // digits.
    return {text, std::to_chars(std::begin(text), std::end(text), number, std::chars_format::fixed).ptr};
}

int StringExtension::ParseInt(std::string_view text, int defaultValue) {
    return Parse(text, defaultValue);
}

float StringExtension::ParseFloat(std::string text, float defaultValue) {
    // A comma is always a decimal point, never a separator of thousands: "1,000" is read as 1.
    std::ranges::replace(text, ',', '.');
    return Parse(text, defaultValue);
}

unsigned short StringExtension::ParseUShort(std::string_view text, unsigned short defaultValue) {
    return Parse(text, defaultValue);
}

// Goes from the end to the beginning, because a replaced number moves all text behind it.
std::string StringExtension::GetShortNumberForm(std::string text) {
    for (std::size_t end = text.size(); end > 0;) {
        std::size_t begin = end;
        while (begin > 0 && IsDigit(text[begin - 1]))
            --begin;
        text.replace(begin, end - begin, ShortenNumber(text.substr(begin, end - begin)));
        // Also skips the character before the digits, which is known to be no digit. In "a1234b",
        // the first round finds nothing behind "b", the second replaces "1234" by "1.2k", and the
        // loop ends.
        end = begin > 0 ? begin - 1 : 0;
    }
    return text;
}

// In UTF-8, all bytes of a letter except the first begin with the bits 10.
std::string StringExtension::Shorten(std::string_view text, int letterCount) {
    // Counts only first bytes and stops at the first byte of the letter after the last wanted one,
    // so no letter is cut in half. A shorter text is kept whole.
    const auto end =
        std::ranges::find_if(text, [&](char byte) { return (byte & 0xC0) != 0x80 && letterCount-- == 0; });
    return {text.begin(), end};
}

std::u32string StringExtension::ToLetters(std::string_view text) {
    std::u32string letters;
    for (const char byte : text) {
        const auto bits = static_cast<unsigned char>(byte);
        // Each further byte adds six bits: "é" is C3 A9, where C3 gives 3, and 3 << 6 | 0x29 is
        // 0xE9.
        if ((bits & 0xC0) == 0x80 && !letters.empty())
            letters.back() = letters.back() << 6 | (bits & 0x3F);
        else
            letters += bits < 0x80 ? bits : bits & (bits < 0xE0 ? 0x1F : bits < 0xF0 ? 0x0F : 0x07);
    }
    return letters;
}

std::string StringExtension::FromLetters(std::u32string_view letters) {
    std::string text;
    const auto addRest = [&](char32_t letter, int byteCount) {
        for (int shift = (byteCount - 1) * 6; shift >= 0; shift -= 6)
            text += char(0x80 | (letter >> shift & 0x3F));
    };
    for (const char32_t letter : letters) {
        // The number of bytes after the first. For 0xE9 it is 1, so the first byte is 0xC0 | 3 and
        // addRest writes A9. For 0, addRest writes nothing.
        const int rest = letter < 0x80 ? 0 : letter < 0x800 ? 1 : letter < 0x10000 ? 2 : 3;
        constexpr int FirstBits[] = {0, 0xC0, 0xE0, 0xF0};
        text += char(FirstBits[rest] | int(letter >> (rest * 6)));
        addRest(letter, rest);
    }
    return text;
}

std::string StringExtension::RemoveChars(std::string text, char removed) {
    std::erase(text, removed);
    return text;
}

std::string StringExtension::RemoveCharsControl(std::string text) {
    // The byte must be unsigned: as a negative char, parts of UTF-8 letters would count as below a
    // space and be removed.
    std::erase_if(text, [](unsigned char letter) { return letter < ' ' && letter != '\n'; });
    return text;
}

std::string StringExtension::ReplaceLastOccurrence(std::string text, std::string_view find,
                                                   std::string_view replace) {
    // An empty search text is found at the end, so the replacement is appended.
    const std::size_t place = text.rfind(find);
    return place == std::string::npos ? text : text.replace(place, find.size(), replace);
}

int StringExtension::IndexOf(std::string_view text, const std::function<bool(char)>& predicate) {
    const auto found = std::ranges::find_if(text, predicate);
    return found == text.end() ? -1 : int(found - text.begin());
}

int StringExtension::LastIndexOf(std::string_view text, const std::function<bool(char)>& predicate) {
    // base() points one behind the character found, hence the -1. Without a match it is the
    // beginning, which gives -1 as well.
    return int(std::find_if(text.rbegin(), text.rend(), predicate).base() - text.begin()) - 1;
}

std::string StringExtension::ToTitleCase(std::string_view text) {
    static const locale_t alphabets = newlocale(LC_CTYPE_MASK, "C.UTF-8", nullptr);
    if (!alphabets)
        return std::string(text);
    std::u32string letters = ToLetters(text);
    bool isInWord = false;
    for (char32_t& letter : letters) {
        const auto given = wint_t(letter);
        letter = char32_t(isInWord ? towlower_l(given, alphabets) : towupper_l(given, alphabets));
        // An apostrophe continues a word but doesn't begin one: "don't" becomes "Don't", and
        // "'tis" becomes "'Tis".
        isInWord = iswalpha_l(given, alphabets) || (isInWord && letter == U'\'');
    }
    return FromLetters(letters);
}

std::string StringExtension::ToLower(std::string_view text) {
    std::string result(text);
    for (char& letter : result)
        if (IsCapital(letter))
            letter += 'a' - 'A';
    return result;
}

}
