#include "services/consent/texts/UserConsentLanguage.h"

#include "foundation/extensions/StringExtension.h"

namespace GameFlow {

namespace {

// Document names with this many letters or more are broken into two lines.
constexpr std::size_t LongPaperName = 18;

std::string Trim(const std::string& text) {
    constexpr const char* Blanks = " \t\r\n";
    const std::size_t begin = text.find_first_not_of(Blanks);
    return begin == text.npos ? "" : text.substr(begin, text.find_last_not_of(Blanks) - begin + 1);
}

// Shortens a code like "en-US" or "en_US" to "en". Hebrew has an old code, "iw", and on some devices a new
// one, "he".
std::string ToCode(std::string_view code) {
    const std::string language = StringExtension::ToLower(code.substr(0, code.find_first_of("-_")));
    return language == "he" ? "iw" : language;
}

}

std::string UserConsentLanguage::GetHeader() const {
    return Trim(GDPRHeader);
}

std::string UserConsentLanguage::GetAccept() const {
    return Trim(GDPRAcceptButton);
}

std::string UserConsentLanguage::GetDescription(const std::string& companyName) const {
    std::string text = GDPRDescription;
    for (std::size_t place = 0; (place = text.find(PlaceholderCompany, place)) != text.npos;
         place += companyName.size())
        text.replace(place, PlaceholderCompany.size(), companyName);
    return Trim(text);
}

std::string UserConsentLanguage::BreakLongName(const std::string& name) {
    std::string text = Trim(name);
    const std::size_t blank = text.rfind(' ');
    if (blank != text.npos && StringExtension::ToLetters(text).size() >= LongPaperName)
        text[blank] = '\n';
    return text;
}

bool UserConsentLanguage::FallbackIso(std::string_view code) const {
    return ToCode(code) == ToCode(languageIso);
}

}
