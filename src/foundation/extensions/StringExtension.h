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

    /// Only changes the letters A to Z.
    static std::string ToLower(std::string_view text);
};

}
