/*
 * Finds the entry of localizations whose texts are shown. SetLanguage and, if no language is
 * chosen yet, GetLocalization go through Choose, which stores the requested code and the index of
 * the entry found. Both fields are mutable, so these const methods can change the choice on the
 * shared settings.
 */
#include "services/consent/texts/UserConsentLocalization.h"

#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "foundation/extensions/StringExtension.h"

#include <algorithm>
#include <stdexcept>

namespace GameFlow {

std::string UserConsentLocalization::GetLanguageIso() {
    const std::string language = engine::Device::Get().GetLanguage();
    engine::Log::Info("[Belmar User Consent Manager] Android lang: " + language);
    const std::string code = StringExtension::ToLower(language);
    engine::Log::Info("[Belmar User Consent Manager] Lang ISO " + code);
    return code;
}

void UserConsentLocalization::SetLanguage(const std::string& code) const {
    if (Choose(StringExtension::ToLower(code)))
        return;
    // An unknown code is logged and replaced by English; the exception comes only if English is
    // missing too.
    engine::Log::Error("[Belmar User Consent Manager] Can't find language with iso " + code + "!");
    if (!Choose(EnglishIso))
        throw std::invalid_argument("UserConsentLocalization.yaml has no English text");
}

const UserConsentLanguage& UserConsentLocalization::GetLocalization() const {
    if (currentLanguage.empty())
        SetLanguage(GetLanguageIso());
    return localizations.at(std::size_t(currentLanguageIndex));
}

bool UserConsentLocalization::Choose(const std::string& languageIso) const {
    const auto isExact = [&](const UserConsentLanguage& language) {
        return StringExtension::ToLower(language.languageIso) == StringExtension::ToLower(languageIso);
    };
    // An exact match goes first: "pt-BR" must not end at a "pt-PT" that stands earlier in the
    // list.
    auto found = std::ranges::find_if(localizations, isExact);
    if (found == localizations.end())
        found = std::ranges::find_if(localizations, [&](const UserConsentLanguage& language) {
            return language.FallbackIso(languageIso);
        });
    if (found == localizations.end())
        return false;
    // Keeps the requested code, not that of the entry: "de-at" may point to the texts of "de-DE".
    currentLanguage = languageIso;
    currentLanguageIndex = int(found - localizations.begin());
    return true;
}

}
