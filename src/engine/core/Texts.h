#pragma once

#include "engine/core/Current.h"

#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// What the game says, in all its languages. The files in content/texts/de/ hold the German texts by their
/// keys:
///
///     ui.popup.settings.header: Einstellungen
class Texts : public Current<Texts> {
public:
    using Table = std::map<std::string, std::string, std::less<>>;

    explicit Texts(std::string folder) : _folder(std::move(folder)) {}

    /// The text in the language of the player, or else in English. Without any text it is the key itself.
    std::string GetText(std::string_view key);

    /// Takes "de" as well as "de_AT". What the game does not speak is answered in English.
    void SetLanguage(std::string_view locale) { _language = locale.substr(0, locale.find_first_of("_-.")); }

    /// All languages that the game speaks, like "de", in order of the alphabet.
    std::vector<std::string> GetLanguages() const;

    /// All texts of a language. Its files are read when somebody needs them.
    const Table& GetTable(const std::string& language);

private:
    std::string _folder;
    std::map<std::string, Table> _tables;
    std::string _language = "en";
};

}
