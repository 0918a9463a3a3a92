#pragma once

#include "foundation/SingletonComponent.h"

#include <string>
#include <string_view>
#include <vector>

namespace GameFlow {

/// Says things in the language of the player. The texts stand in content/texts/.
class LocalizationManager : public SingletonComponent<LocalizationManager> {
    FIELDS(LocalizationManager, SingletonComponent<LocalizationManager>)

public:
    static constexpr const char* LocalePrefsKey = "locale";

    /// A key without a text is returned as it is.
    static std::string LocalizedStringOrSource(std::string_view key);

    /// The same with values in place of "{0}", "{1}" and so on.
    static std::string LocalizedFormat(std::string_view key, const std::vector<std::string>& values);

    /// "12,480", or "12.480" for Germans.
    static std::string FormatAmount(int amount);

    /// Speaks another of the languages in content/texts/ from now on, by its place in the alphabet.
    void ChangeLocale(int localeIndex);

    /// Remembers a choice, and ends the game for it.
    void ChangeLanguage(int index);
};

}
