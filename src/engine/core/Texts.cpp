/*
 * Finds texts by key in one table for each language, which is filled from the files of the
 * language's folder at its first use and then kept. GetText asks the player's language, then
 * English. Check doesn't touch these tables: it reads all files anew, compares each language with
 * English and lets every DataFile collect its own mistakes, which are gathered at the end.
 */
#include "engine/core/Texts.h"

#include "engine/core/DataFile.h"
#include "engine/core/DescribeUnknown.h"

#include <algorithm>
#include <filesystem>
#include <iterator>
#include <set>

namespace engine {

namespace {

/// A text, and the line in which its key stands.
struct Entry {
    std::string text;
    // Points into the DataFiles from which the entry was read, so these must outlive it.
    DataFile* file;
    int line;

    void Report(const std::string& problem) const { file->Report(line, problem); }
};
using Entries = std::map<std::string, Entry>;

Entries ReadEntries(DataFiles& files) {
    Entries entries;
    for (auto& [name, file] : files) {
        const std::vector<Yaml>& items = file.GetContent().items;
        // Keys and values alternate in the items of a map: the key at i, its text at i + 1. If a
        // key occurs twice, even in different files, the first text stays and the second is
        // reported.
        for (std::size_t i = 0; i + 1 < items.size(); i += 2)
            if (items[i + 1].kind != Yaml::Kind::Text)
                file.Report(items[i].line, items[i].text + " needs a text");
            else if (!entries.emplace(items[i].text, Entry{items[i + 1].text, &file, items[i].line}).second)
                file.Report(items[i].line, items[i].text + " has a text already");
    }
    return entries;
}

/// Returns the placeholders of a text, like "{0}".
std::set<std::string> FindPlaceholders(const std::string& text) {
    // A set, because a translation may use placeholders in another order or repeat them. "{1} of
    // {0}" and "{0}: {1}" both give {0} and {1}.
    std::set<std::string> placeholders;
    for (std::size_t begin = text.find('{'); begin != text.npos; begin = text.find('{', begin + 1))
        placeholders.insert(text.substr(begin, text.find('}', begin) - begin + 1));
    return placeholders;
}

// SetLanguage finds only folders with such a name, like "pt".
bool IsCode(const std::string& name) {
    return name.size() <= 3 && name.find_first_not_of("abcdefghijklmnopqrstuvwxyz") == name.npos;
}

// Whether all files can be read. If not, their texts would seem to be missing.
bool CanRead(DataFiles& files) {
    // A file without items is taken as unreadable only if it has mistakes too. One that is merely
    // empty passes.
    return std::ranges::none_of(
        files,
        [](auto& file) {
            return file.second.GetContent().items.empty() && !file.second.GetMistakes().empty();
        });
}

void CompareWithEnglish(const Entries& entries, const Entries& english, const std::string& language) {
    std::vector<std::string> keys;
    for (const auto& [key, entry] : english) {
        keys.push_back(key);
        const auto found = entries.find(key);
        // A missing text is reported in the English file, where its key stands; the other mistakes
        // are reported in the file of the translation.
        if (found == entries.end())
            entry.Report(key + " has no text in the language \"" + language + '"');
        else if (FindPlaceholders(found->second.text) != FindPlaceholders(entry.text))
            found->second.Report(key + " needs the same placeholders as in English: " + entry.text);
    }
    for (const auto& [key, entry] : entries)
        if (!english.contains(key))
            entry.Report(DescribeUnknown("text", key, "", keys));
}

}

std::string Texts::GetText(std::string_view key) {
    // If the player's language is English, the same table is asked twice, with the same result.
    for (const std::string& language : {_language, std::string("en")}) {
        const Table& table = GetTable(language);
        if (const auto text = table.find(key); text != table.end())
            return text->second;
    }
    return std::string(key);
}

std::vector<std::string> Texts::GetLanguages() const {
    std::vector<std::string> languages;
    for (const auto& entry : std::filesystem::directory_iterator(_folder))
        if (entry.is_directory())
            languages.push_back(entry.path().filename().string());
    // A directory_iterator gives the folders in no particular order.
    std::ranges::sort(languages);
    return languages;
}

const Texts::Table& Texts::GetTable(const std::string& language) {
    // The entry is made even if the language has no folder, so later calls return the empty table
    // without looking at the disk. References to tables stay valid when others are added, because
    // a map doesn't move its elements.
    const auto [found, isNew] = _tables.try_emplace(language);
    Table& table = found->second;
    if (!isNew || !std::filesystem::exists(_folder + "/" + language))
        return table;
    DataFiles files = FindDataFiles(_folder + "/" + language);
    for (const auto& [key, entry] : ReadEntries(files))
        table.emplace(key, entry.text);
    return table;
}

std::vector<std::string> Texts::Check() const {
    std::map<std::string, DataFiles> files;
    for (const std::string& language : GetLanguages())
        files.emplace(language, FindDataFiles(_folder + "/" + language));
    // Makes an empty entry if there is no English folder. This happens before the loop, so that
    // the loop doesn't add to the map it goes through.
    const Entries english = ReadEntries(files["en"]);
    for (auto& [language, ownFiles] : files) {
        const Entries entries = ReadEntries(ownFiles);
        if (language != "en" && CanRead(files["en"]) && CanRead(ownFiles))
            CompareWithEnglish(entries, english, language);
    }
    // A folder has no line of its own, so its first file takes the report. Folders without files
    // are passed over.
    for (auto& [language, ownFiles] : files)
        if (!IsCode(language) && !ownFiles.empty())
            ownFiles.begin()->second.Report(
                1, "the folder needs the code of a language without a country, like \"fr\"");
    std::vector<std::string> mistakes;
    // Comes last, because comparing any language can still add mistakes to the English files.
    for (const auto& [language, ownFiles] : files)
        for (const auto& [name, file] : ownFiles)
            std::ranges::copy(file.GetMistakes(), std::back_inserter(mistakes));
    return mistakes;
}

}
