#pragma once

#include <string>
#include <string_view>

namespace GameFlow {

class StringExtension {
public:
    /// "OneVsOneLevel" becomes "one_vs_one_level"; every capital begins a word, so "VsAILevel" is
    /// "vs_a_i_level".
    static std::string PascalToSnakeCase(std::string_view text);

    /// 12480 becomes "12,480".
    static std::string FormatAmount(int amount);

    /// As short as possible: "450", "0.5".
    static std::string FormatNumber(float number);

    // The number that a text is, or another one if it is none.
    static int ParseInt(std::string_view text, int defaultValue);
    static float ParseFloat(std::string text, float defaultValue);  ///< "0.5", and "0,5" too.

    /// The text, or its beginning if it has more letters than that.
    static std::string Shorten(std::string_view text, int letterCount);

    static std::string RemoveCharsWhiteSpace(std::string text);

    /// Only changes the letters A to Z.
    static std::string ToLower(std::string_view text);
};

}
