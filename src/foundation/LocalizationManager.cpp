/*
 * Looks texts up in engine::Texts and fills in values or thousands separators. Lookups work
 * without Texts by returning the key, but ChangeLocale needs it.
 */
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

std::string LocalizationManager::FormatAmount(int amount) {
    std::string text = std::to_string(amount);
    const std::size_t firstDigit = amount < 0 ? 1 : 0;
    const std::string separator = LocalizedStringOrSource("ui.number.thousands");
    // Works from the right, so that inserting doesn't move the places still to come: 1234567
    // becomes "1234,567", then "1,234,567". Counting from firstDigit keeps -123 from becoming
    // "-,123".
    for (std::size_t place = text.size(); place > firstDigit + 3;)
        text.insert(place -= 3, separator);
    return text;
}

void LocalizationManager::ChangeLocale(int localeIndex) {
    Texts::Get().SetLanguage(Texts::Get().GetLanguages().at(std::size_t(localeIndex)));
}

void LocalizationManager::ChangeLanguage(int index) {
    CustomPlayerPrefs::SetInt(LocalePrefsKey, index);
    Device::Get().CloseGame();
}

}
