#include "engine/core/Texts.h"

#include "engine/core/DataFile.h"

#include <algorithm>
#include <filesystem>

namespace engine {

std::string Texts::GetText(std::string_view key) {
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
    std::ranges::sort(languages);
    return languages;
}

const Texts::Table& Texts::GetTable(const std::string& language) {
    const auto [found, isNew] = _tables.try_emplace(language);
    Table& table = found->second;
    if (!isNew || !std::filesystem::exists(_folder + "/" + language))
        return table;
    for (auto& [name, file] : FindDataFiles(_folder + "/" + language)) {
        const std::vector<Yaml>& items = file.GetContent().items;
        for (std::size_t i = 0; i + 1 < items.size(); i += 2)
            if (!table.emplace(items[i].text, items[i + 1].text).second)
                file.Report(items[i].line, items[i].text + " has a text already");
    }
    return table;
}

}
