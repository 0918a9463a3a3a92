#include "services/consent/texts/UserConsentLanguage.h"

#include "foundation/extensions/StringExtension.h"
#include "services/consent/texts/TextRtlConverter.h"
#include "services/consent/texts/UnicodeToKruti.h"

#include <algorithm>

namespace GameFlow {

namespace {

constexpr std::size_t LongCompanyName = 12;  // Letters.
constexpr std::size_t LongPaperName = 18;

std::string Trim(const std::string& text) {
    constexpr const char* Blanks = " \t\r\n";
    const std::size_t begin = text.find_first_not_of(Blanks);
    return begin == text.npos ? "" : text.substr(begin, text.find_last_not_of(Blanks) - begin + 1);
}

std::string ToCode(std::string_view code) {
    return StringExtension::ToLower(code.substr(0, code.find('-')));
}

bool IsTah(char32_t letter) {
    return letter == 0x637 || (letter >= 0xFEC1 && letter <= 0xFEC4);
}

// Drawn from left to right, the last words of a sentence come first: its lines have to change places too.
// They end around our name and before the letter that begins the sentence about our papers.
std::string BreakArabicDescription(std::u32string text, const std::u32string& companyName) {
    const auto breakBefore = [&](std::size_t place) {
        if (place != text.npos && place > 0)
            text.insert(place - 1, 1, U'\n');
    };
    breakBefore(text.find(companyName.front()));
    if (companyName.size() >= LongCompanyName)
        text.insert(text.rfind(companyName.back()) + 1, 1, U'\n');
    const auto tah = std::ranges::find_if(text, IsTah);
    if (tah != text.end())
        breakBefore(std::size_t(tah - text.begin()));

    std::u32string lines;
    for (std::size_t end = text.size(); end != text.npos;) {
        const std::size_t begin = end == 0 ? text.npos : text.rfind(U'\n', end - 1);
        lines += text.substr(begin + 1, end - begin - 1) + U'\n';
        end = begin;
    }
    return StringExtension::FromLetters(lines);
}

}

std::string UserConsentLanguage::Prepare(const std::string& text) const {
    if (IsHindi())
        return Trim(UnicodeToKruti::Convert(text));
    return Trim(GoesOverflow() ? StringExtension::FromLetters(SwitchRTL(text)) : text);
}

std::u32string UserConsentLanguage::SwitchRTL(const std::string& text) const {
    std::u32string letters = StringExtension::ToLetters(text);
    return TextRtlConverter::SwitchRTL(IsArabic() ? TextRtlConverter::JoinArabicLetters(std::move(letters))
                                                  : std::move(letters));
}

std::string UserConsentLanguage::GetDescription(const std::string& companyName) const {
    std::string text = GDPRDescription;
    if (const std::size_t place = text.find(PlaceholderCompany); place != text.npos)
        text.replace(place, PlaceholderCompany.size(), companyName);
    if (!IsArabic() || companyName.empty())
        return Prepare(text);
    return BreakArabicDescription(SwitchRTL(text), StringExtension::ToLetters(companyName));
}

std::string UserConsentLanguage::BreakLongName(std::string text) {
    const std::size_t blank = text.rfind(' ');
    if (blank != text.npos && StringExtension::ToLetters(text).size() >= LongPaperName)
        text[blank] = '\n';
    return text;
}

bool UserConsentLanguage::FallbackIso(std::string_view code) const {
    return ToCode(code) == ToCode(languageIso);
}

}
