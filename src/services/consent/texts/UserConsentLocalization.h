#pragma once

#include "foundation/AssetSingleton.h"
#include "services/consent/texts/UserConsentLanguage.h"

#include <vector>

namespace GameFlow {

/// settings/UserConsentLocalization.yaml: what players agree to, in all languages that our fonts can write.
struct UserConsentLocalization : AssetSingleton<UserConsentLocalization> {
    FIELDS(UserConsentLocalization, void, localizations)

    static constexpr auto EnglishIso = "en-US";

    std::vector<UserConsentLanguage> localizations;

    // The chosen language, like "de-de", and its place in the list. Empty until somebody needs it.
    mutable std::string currentLanguage;
    mutable int currentLanguageIndex = 0;

    /// The language of the device, like "de-de".
    static std::string GetLanguageIso();
    static std::string GetCurrentLanguage() { return GetLanguageIso(); }

    /// Chooses the language, or one that is nearly the same, or else English.
    void SetLanguage(const std::string& code) const;

    /// The texts in the chosen language. Unless SetLanguage was called, that is the language of the device.
    const UserConsentLanguage& GetLocalization() const;

    std::string GetGDPRHeaderLocalized() const { return GetLocalization().GetHeader(); }
    std::string GetGDPRDescriptionLocalized(const std::string& companyName) const {
        return GetLocalization().GetDescription(companyName);
    }
    std::string GetGDPRTermsButtonTextLocalized() const { return GetLocalization().GetTerms(); }
    std::string GetGDPRPrivacyButtonTextLocalized() const { return GetLocalization().GetPrivacy(); }
    std::string GetAcceptText() const { return GetLocalization().GetAccept(); }
    bool GetIsHindi() const { return GetLocalization().IsHindi(); }
    bool GetIsThai() const { return GetLocalization().IsThai(); }
    bool IsOverflowRequired() const { return GetLocalization().GoesOverflow(); }

private:
    bool Choose(const std::string& languageIso) const;  ///< False if there is no such language.
};

}
