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

    /// What the phone speaks, like "de-de".
    static std::string GetLanguageIso();

    /// The texts for a phone that speaks this language. English serves all others.
    const UserConsentLanguage& GetLocalization(const std::string& languageIso) const;

private:
    const UserConsentLanguage* Find(const std::string& languageIso) const;
};

}
