#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

namespace GameFlow {

class StringExtension {
public:
    static constexpr char UNDERSCORE_SYMBOL = '_';
    static constexpr int STANDARD_VARIABLE_NAME_MAX_WORDS_COUNT = 5;
    static constexpr char ASCII_NL = '\n';
    static constexpr char ASCII_WS = ' ';

    static bool IsNullOrEmpty(std::string_view text) { return text.empty(); }

    /// Converts a name to small letters with underscores: "OneVsOneLevel" becomes "one_vs_one_level". Every
    /// capital letter begins a word, so "VsAILevel" becomes "vs_a_i_level".
    static std::string PascalToSnakeCase(std::string_view text);

    /// Returns the text with the values in place of "{0}", "{1}" and so on.
    static std::string Format(std::string_view format, const std::vector<std::string>& values);

    /// Returns a number with as few digits as possible: "450", "0.5".
    static std::string FormatNumber(float number);

    // Return the default value if the text is no number. Ignore spaces and line breaks around the number.
    static int ParseInt(std::string_view text, int defaultValue);
    static float ParseFloat(std::string text, float defaultValue);  ///< Also accepts a comma: "0,5".
    static unsigned short ParseUShort(std::string_view text, unsigned short defaultValue);

    /// Shortens all numbers in a text: 123456 becomes "123k", 1234 "1.2k" and 1234567 "1.2M".
    static std::string GetShortNumberForm(std::string text);

    static std::string Shorten(std::string_view text, int letterCount);

    // From UTF-8 to one number for each letter, and back.
    static std::u32string ToLetters(std::string_view text);
    static std::string FromLetters(std::u32string_view letters);

    static std::string RemoveChars(std::string text, char removed);
    static std::string RemoveCharsNewline(std::string text) { return RemoveChars(std::move(text), ASCII_NL); }
    static std::string RemoveCharsWhiteSpace(std::string text) {
        return RemoveChars(std::move(text), ASCII_WS);
    }
    /// Removes control characters except line breaks.
    static std::string RemoveCharsControl(std::string text);

    static std::string ReplaceLastOccurrence(std::string text, std::string_view find,
                                             std::string_view replace);

    // The index of the first or last character for which the predicate is true, or -1.
    static int IndexOf(std::string_view text, const std::function<bool(char)>& predicate);
    static int LastIndexOf(std::string_view text, const std::function<bool(char)>& predicate);

    /// Starts each word with a capital, and writes the rest small: "mister BOOM" becomes "Mister Boom".
    static std::string ToTitleCase(std::string_view text);

    static std::string ToLower(std::string_view text);  ///< Only changes the letters A to Z.
};

}
