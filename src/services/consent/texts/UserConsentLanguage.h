#pragma once

#include "engine/core/Type.h"

#include <string>
#include <string_view>

namespace GameFlow {

/// The consent text in one language. Long names of documents are broken into two lines.
struct UserConsentLanguage {
    FIELDS(UserConsentLanguage, void, languageIso, GDPRHeader, GDPRDescription, GDPRTermsButton,
           GDPRPrivacyButton, GDPRAcceptButton)

    static constexpr std::string_view PlaceholderCompany = "<companyname>";
    static constexpr auto ArabicIso = "ar";
    static constexpr auto ThaiIso = "th";
    static constexpr auto HebrewIso = "iw-IL";
    static constexpr auto HindiIso = "hi";

    std::string languageIso = {};  ///< Code of a language, perhaps with a country: "en-US", "ar".
    std::string GDPRHeader = {};
    /// The text about consent. Contains "<companyname>" where the name of the company belongs.
    std::string GDPRDescription = {};
    std::string GDPRTermsButton = {};
    std::string GDPRPrivacyButton = {};
    std::string GDPRAcceptButton = {};

    std::string GetHeader() const;
    std::string GetDescription(const std::string& companyName) const;
    std::string GetTerms() const { return BreakLongName(GDPRTermsButton); }
    std::string GetPrivacy() const { return BreakLongName(GDPRPrivacyButton); }
    std::string GetAccept() const;

    bool IsArabic() const { return languageIso == ArabicIso; }
    bool IsHebrew() const { return languageIso == HebrewIso; }
    bool IsHindi() const { return languageIso == HindiIso; }
    bool IsThai() const { return languageIso == ThaiIso; }

    /// Whether the language is written from right to left.
    bool GoesOverflow() const { return IsArabic() || IsHebrew(); }

    /// Whether the code is of the same language as this text, perhaps of another country.
    bool FallbackIso(std::string_view code) const;

private:
    static std::string BreakLongName(const std::string& name);
};

}
