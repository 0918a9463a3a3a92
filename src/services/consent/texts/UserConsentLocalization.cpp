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

const UserConsentLanguage& UserConsentLocalization::GetLocalization(const std::string& languageIso) const {
    if (const UserConsentLanguage* language = Find(languageIso))
        return *language;
    engine::Log::Error("[Belmar User Consent Manager] Can't find language with iso " + languageIso + "!");
    if (const UserConsentLanguage* english = Find(EnglishIso))
        return *english;
    throw std::invalid_argument("UserConsentLocalization.yaml has no English text");
}

const UserConsentLanguage* UserConsentLocalization::Find(const std::string& languageIso) const {
    const auto isExact = [&](const UserConsentLanguage& language) {
        return StringExtension::ToLower(language.languageIso) == StringExtension::ToLower(languageIso);
    };
    auto found = std::ranges::find_if(localizations, isExact);
    if (found == localizations.end())
        found = std::ranges::find_if(localizations, [&](const UserConsentLanguage& language) {
            return language.FallbackIso(languageIso);
        });
    return found == localizations.end() ? nullptr : &*found;
}

}
