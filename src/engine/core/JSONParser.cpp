#include "engine/core/JSONParser.h"

#include "engine/core/JSONSerializer.h"

#include <algorithm>
#include <charconv>
#include <stdexcept>

namespace engine {

namespace {

void AppendUtf8(std::string& text, unsigned character) {
    const int more = character < 0x80 ? 0 : character < 0x800 ? 1 : character < 0x10000 ? 2 : 3;
    static constexpr unsigned char Starts[] = {0, 0xC0, 0xE0, 0xF0};
    text += char(Starts[more] | character >> 6 * more);
    for (int i = more - 1; i >= 0; --i)
        text += char(0x80 | (character >> 6 * i & 0x3F));
}

}

Yaml JSONParser::ReadValue() {
    switch (SkipTo()) {
        case '{':
            return ReadItems(Yaml::Kind::Map, '}');
        case '[':
            return ReadItems(Yaml::Kind::List, ']');
        case '"':
            return Yaml::FromText(ReadString());
        default:
            return ReadWord();
    }
}

Yaml JSONParser::ReadItems(Yaml::Kind kind, char end) {
    if (++_depth > MaxDepth)
        throw std::invalid_argument("A JSON text has too many brackets");
    Yaml value{.kind = kind};
    for (Take(); SkipTo() != end;)
        if (_rest.front() == ',' || _rest.front() == ':')
            Take();
        else
            value.items.push_back(ReadValue());
    Take();
    --_depth;
    if (kind == Yaml::Kind::Map && value.items.size() % 2)
        throw std::invalid_argument("A name in a JSON text has no value");
    return value;
}

Yaml JSONParser::ReadWord() {
    const std::string_view word = _rest.substr(0, _rest.find_first_of(WORD_BREAK));
    if (word.empty())
        throw std::invalid_argument(std::string("Unexpected ") + _rest.front() + " in a JSON text");
    _rest.remove_prefix(word.size());
    if (word == "null")
        return {};
    return {.kind = Yaml::Kind::Text, .isPlain = true, .text = std::string(word)};
}

std::string JSONParser::ReadString() {
    std::string text;
    Take();
    for (char next = Take(); next != '"'; next = Take())
        if (next == '\\')
            AddEscaped(text);
        else
            text += next;
    return text;
}

char JSONParser::SkipTo() {
    _rest.remove_prefix(std::min(_rest.find_first_not_of(" \t\r\n"), _rest.size()));
    if (_rest.empty())
        throw std::invalid_argument("A JSON text breaks off");
    return _rest.front();
}

char JSONParser::Take() {
    if (_rest.empty())
        throw std::invalid_argument("A JSON text breaks off");
    const char first = _rest.front();
    _rest.remove_prefix(1);
    return first;
}

// An unknown letter behind a backslash is left out together with it.
void JSONParser::AddEscaped(std::string& text) {
    const char name = Take();
    const std::size_t index = JSONSerializer::SpecialNames.find(name);
    if (name == 'u')
        AddUnicode(text, ReadUnit());
    else if (name == '/')
        text += name;
    else if (index != std::string_view::npos)
        text += JSONSerializer::SpecialCharacters[index];
}

void JSONParser::AddUnicode(std::string& text, unsigned character) {
    if (character >= 0xD800 && character < 0xDC00 && _rest.starts_with("\\u")) {
        _rest.remove_prefix(2);
        character = 0x10000 + ((character & 0x3FF) << 10) + (ReadUnit() & 0x3FF);
    }
    AppendUtf8(text, character);
}

unsigned JSONParser::ReadUnit() {
    unsigned unit = 0;
    const std::string_view digits = _rest.substr(0, 4);
    const auto end = std::from_chars(digits.data(), digits.data() + digits.size(), unit, 16).ptr;
    if (digits.size() < 4 || end != digits.data() + 4)
        throw std::invalid_argument("Four hexadecimal digits must follow \\u in a JSON text");
    _rest.remove_prefix(4);
    return unit;
}

}
