#pragma once

#include "engine/core/Current.h"

#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// The texts of the game in all its languages. content/texts/de/ holds the German ones by their keys:
///
///     ui.popup.settings.header: Einstellungen
class Texts : public Current<Texts> {
public:
    using Table = std::map<std::string, std::string, std::less<>>;

    explicit Texts(std::string folder) : _folder(std::move(folder)) {}

    /// Returns a text in the player's language, or else in English. If there is none, returns the key.
    std::string GetText(std::string_view key);

    /// Sets the player's language: "de" or "de_AT". If the game has no such language, English texts are used.
    void SetLanguage(std::string_view locale) { _language = locale.substr(0, locale.find_first_of("_-.")); }

    /// Returns all languages of the game, like "de", in alphabetical order.
    std::vector<std::string> GetLanguages() const;

    /// Returns all texts of a language. Reads its files at the first call.
    const Table& GetTable(const std::string& language);

    /// Reads all files and returns the mistakes in them. Each language needs the same keys as English, and
    /// the same placeholders, like "{0}", and a folder that is named by its code.
    std::vector<std::string> Check() const;

private:
    std::string _folder;
    std::map<std::string, Table> _tables;
    std::string _language = "en";
};

}
