/*
 * Turns each call into a line of JSON, which goes to a list in memory and, once KeepIn has named
 * one, to a file. Both belong to the whole program and are limited in size: the file starts again
 * from empty, while the list drops its older half.
 */
#include "engine/device/Journal.h"

#include "engine/core/Json.h"

#include <fstream>

namespace engine {

namespace {

constexpr std::size_t MostEntries = 2000;
// Bytes. The limit leaves disk space for the player's progress.
constexpr std::streamoff LongestFile = 200'000;

std::vector<std::string> journalLines;
std::ofstream journalFile;
std::string journalPath;

}

void Journal::Write(std::string_view service, std::string_view call, const Arguments& arguments) {
    Yaml map{.kind = Yaml::Kind::Map};
    const auto add = [&](std::string_view name, const auto& value) {
        map.items.push_back(Yaml::FromText(std::string(name)));
        map.items.push_back(engine::Write(value));
    };
    add("service", std::string(service));
    add("call", std::string(call));
    for (const auto& [name, value] : arguments)
        std::visit([&](const auto& argument) { add(name, argument); }, value);
    std::string line = Json::ToText(map);
    if (journalFile.is_open() && journalFile.tellp() > LongestFile)
        KeepIn(journalPath);
    if (journalFile.is_open())
        journalFile << line << std::endl;
    // With 2000 lines, the oldest 1000 go at once, which leaves 1001 after this call. Dropping one
    // line per call would move all the others each time.
    if (journalLines.size() == MostEntries)
        journalLines.erase(journalLines.begin(), journalLines.begin() + MostEntries / 2);
    journalLines.push_back(std::move(line));
}

const std::vector<std::string>& Journal::GetLines() {
    return journalLines;
}

void Journal::Clear() {
    journalLines.clear();
}

void Journal::KeepIn(const std::string& path) {
    journalPath = path;
    // An open stream can't open another file, so it is closed first.
    journalFile.close();
    journalFile.open(path, std::ios::trunc);
}

}
