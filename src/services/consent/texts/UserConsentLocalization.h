#pragma once

#include "foundation/AssetSingleton.h"
#include "services/consent/texts/UserConsentLanguage.h"

#include <vector>

namespace GameFlow {

/// The consent text in all languages that the game's fonts can write, read from
/// settings/UserConsentLocalization.yaml.
struct UserConsentLocalization : AssetSingleton<UserConsentLocalization> {
    FIELDS(UserConsentLocalization, void, localizations)

    static constexpr auto EnglishIso = "en-US";

    std::vector<UserConsentLanguage> localizations;

    // The chosen language, like "de-de", and its index in localizations. Empty until a text is needed.
    mutable std::string currentLanguage;
    mutable int currentLanguageIndex = 0;

    /// Returns the language of the device, like "de-de".
    static std::string GetLanguageIso();
    static std::string GetCurrentLanguage() { return GetLanguageIso(); }

    /// Chooses the language with this code, else the same language of another country, else English.
    void SetLanguage(const std::string& code) const;

    /// The texts in the language of SetLanguage, else in that of the device.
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
    /// Chooses a language. Returns false if there is no text in this language.
    bool Choose(const std::string& languageIso) const;
};

}
