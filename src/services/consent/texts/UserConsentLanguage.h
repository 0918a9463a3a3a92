#pragma once

#include "engine/core/Type.h"

#include <string>
#include <string_view>

namespace GameFlow {

/// What players agree to, in one language. All texts come as the window has to show them: some scripts need
/// to be put in order for it, and long names of our papers take two lines.
struct UserConsentLanguage {
    FIELDS(UserConsentLanguage, void, languageIso, GDPRHeader, GDPRDescription, GDPRTermsButton,
           GDPRPrivacyButton, GDPRAcceptButton)

    static constexpr std::string_view PlaceholderCompany = "<companyname>";
    static constexpr auto ArabicIso = "ar";
    static constexpr auto ThaiIso = "th";
    static constexpr auto HebrewIso = "iw-IL";
    static constexpr auto HindiIso = "hi";

    std::string languageIso = {};  ///< A language, and perhaps a country: "en-US", "ar".
    std::string GDPRHeader = {};
    std::string GDPRDescription = {};  ///< Says "<companyname>" where our name belongs.
    std::string GDPRTermsButton = {};
    std::string GDPRPrivacyButton = {};
    std::string GDPRAcceptButton = {};

    std::string GetHeader() const { return Prepare(GDPRHeader); }
    std::string GetDescription(const std::string& companyName) const;
    std::string GetTerms() const { return BreakLongName(Prepare(GDPRTermsButton)); }
    std::string GetPrivacy() const { return BreakLongName(Prepare(GDPRPrivacyButton)); }
    std::string GetAccept() const { return Prepare(GDPRAcceptButton); }

    bool IsArabic() const { return languageIso == ArabicIso; }
    bool IsHebrew() const { return languageIso == HebrewIso; }
    bool IsHindi() const { return languageIso == HindiIso; }
    bool IsThai() const { return languageIso == ThaiIso; }

    /// Its lines are broken already and must not be broken again.
    bool GoesOverflow() const { return IsArabic() || IsHebrew(); }

    /// Whether it is the same language, though perhaps that of another country.
    bool FallbackIso(std::string_view code) const;

private:
    std::string Prepare(const std::string& text) const;
    std::u32string SwitchRTL(const std::string& text) const;
    static std::string BreakLongName(std::string text);
};

}
