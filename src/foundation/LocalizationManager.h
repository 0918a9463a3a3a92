#pragma once

#include "foundation/SingletonComponent.h"

#include <string>
#include <string_view>
#include <vector>

namespace GameFlow {

/// Returns texts in the player's language, from content/texts/.
class LocalizationManager : public SingletonComponent<LocalizationManager> {
    FIELDS(LocalizationManager, SingletonComponent<LocalizationManager>)

public:
    static constexpr const char* LocalePrefsKey = "locale";

    /// Returns the text for a key, or the key itself if there is no text.
    static std::string LocalizedStringOrSource(std::string_view key);

    /// Returns the text for a key, with the values in place of "{0}", "{1}" and so on.
    static std::string LocalizedFormat(std::string_view key, const std::vector<std::string>& values);

    /// Returns a number with separators between thousands: "12,480", or "12.480" in German.
    static std::string FormatAmount(int amount);

    // Not called: the game uses the language of the device. An index is one of Texts::GetLanguages.
    void ChangeLocale(int localeIndex);  ///< Changes the language at once.
    void ChangeLanguage(int index);      ///< Saves the index, which nothing reads, and closes the game.
};

}
