#include "engine/device/Journal.h"

#include <charconv>
#include <cmath>
#include <fstream>

namespace engine {

namespace {

constexpr std::size_t MostLines = 2000;

std::vector<std::string> journalLines;
std::ofstream journalFile;

void Append(std::string& line, const std::string& text) {
    constexpr char Digits[] = "0123456789abcdef";
    line += '"';
    for (const char letter : text)
        if (letter == '"' || letter == '\\')
            line += {'\\', letter};
        else if (std::uint8_t(letter) < 0x20)
            line += {'\\', 'u', '0', '0', Digits[letter >> 4], Digits[letter & 15]};
        else
            line += letter;
    line += '"';
}

void Append(std::string& line, auto number) {
    if (!std::isfinite(double(number)))
        return Append(line, std::to_string(number));
    char digits[32];
    line.append(digits, std::to_chars(digits, std::end(digits), number).ptr);
}

}

void Journal::Write(std::string_view service, std::string_view call, const Arguments& arguments) {
    std::string line = "{\"service\":";
    Append(line, std::string(service));
    line += ",\"call\":";
    Append(line, std::string(call));
    for (const auto& [name, value] : arguments) {
        line += ',';
        Append(line, name);
        line += ':';
        std::visit([&](const auto& value) { Append(line, value); }, value);
    }
    line += '}';
    if (journalFile.is_open())
        journalFile << line << std::endl;
    if (journalLines.size() == MostLines)
        journalLines.erase(journalLines.begin(), journalLines.begin() + MostLines / 2);
    journalLines.push_back(std::move(line));
}

const std::vector<std::string>& Journal::GetLines() {
    return journalLines;
}

void Journal::Clear() {
    journalLines.clear();
}

void Journal::KeepIn(const std::string& path) {
    journalFile.close();
    journalFile.open(path, std::ios::trunc);
}

}
