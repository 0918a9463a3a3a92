#include "foundation/LocalizationManager.h"

#include "engine/core/Texts.h"
#include "engine/device/Device.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/extensions/StringExtension.h"

namespace GameFlow {

COMPONENT(LocalizationManager)

std::string LocalizationManager::LocalizedStringOrSource(std::string_view key) {
    return Texts::Exists() ? Texts::Get().GetText(key) : std::string(key);
}

std::string LocalizationManager::LocalizedFormat(std::string_view key,
                                                 const std::vector<std::string>& values) {
    return StringExtension::Format(LocalizedStringOrSource(key), values);
}

void LocalizationManager::ChangeLocale(int localeIndex) {
    Texts::Get().SetLanguage(Texts::Get().GetLanguages().at(std::size_t(localeIndex)));
}

void LocalizationManager::ChangeLanguage(int index) {
    CustomPlayerPrefs::SetInt(LocalePrefsKey, index);
    Device::Get().CloseGame();
}

}
