/*
 * Reads JSON by recursive descent into a tree of Yaml nodes. ReadValue looks at the next character
 * and hands over to the reader for a record, list, string or word. They all take characters from
 * the front of _rest, so each one starts where the last stopped. Inside brackets and strings,
 * running out of text throws, which also ends their loops.
 */
#include "engine/core/JSONParser.h"

#include "engine/core/JSONSerializer.h"

#include <algorithm>
#include <charconv>
#include <stdexcept>

namespace engine {

namespace {

void AppendUtf8(std::string& text, unsigned character) {
    // The number of bytes after the first. 0x20AC needs two: the first byte is 0xE0 | 0x2, then
    // six bits each give 0x82 and 0xAC.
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
            return ReadRecord();
        case '[':
            return ReadList();
        case '"':
            return Yaml::FromText(ReadString());
        default:
            return ReadWord();
    }
}

Yaml JSONParser::ReadList() {
    Yaml list{.kind = Yaml::Kind::List};
    Enter();
    // The skipped characters can't start a value. ReadWord would take nothing at them, and the
    // loop would add nulls without end.
    while (SkipTo(",:}") != ']')
        list.items.push_back(ReadValue());
    Leave();
    return list;
}

// If the colon after a name is missing, the rest is still read to find the end of the record.
Yaml JSONParser::ReadRecord() {
    Yaml record{.kind = Yaml::Kind::Map};
    bool isWhole = true;
    Enter();
    while (SkipTo(",{]") != '}') {
        Yaml name = ReadValue();
        if (SkipTo() != ':') {
            isWhole = false;
            continue;
        }
        Take();
        // Names and values alternate in items, so a name always has an even index and its value
        // the next one.
        record.items.push_back(std::move(name));
        record.items.push_back(ReadValue());
    }
    Leave();
    return isWhole ? record : Yaml();
}

// Reads a number, true or false. Anything else is read as null, even a missing value.
Yaml JSONParser::ReadWord() {
    const std::string_view word = _rest.substr(0, _rest.find_first_of(WORD_BREAK));
    _rest.remove_prefix(word.size());
    // The first character alone decides that a word is a number. The word is kept as written, and
    // isPlain tells it from a quoted string, so true and "true" stay different.
    const bool isNumber =
        !word.empty() && (word.front() == '-' || (word.front() >= '0' && word.front() <= '9'));
    if (!isNumber && word != "true" && word != "false")
        return {};
    return {.kind = Yaml::Kind::Text, .isPlain = true, .text = std::string(word)};
}

std::string JSONParser::ReadString() {
    std::string text;
    Take();
    // An escaped quote doesn't end the string, because AddEscaped takes the character after the
    // backslash before the loop can see it.
    for (char next = Take(); next != '"'; next = Take())
        if (next == '\\')
            AddEscaped(text);
        else
            text += next;
    return text;
}

char JSONParser::SkipTo(std::string_view useless) {
    const auto isUseless = [useless](char next) {
        return std::string_view(" \t\r\n").find(next) != std::string_view::npos ||
               useless.find(next) != std::string_view::npos;
    };
    while (!_rest.empty() && isUseless(_rest.front()))
        _rest.remove_prefix(1);
    if (_rest.empty())
        throw std::invalid_argument("A JSON text is incomplete");
    return _rest.front();
}

char JSONParser::Take() {
    if (_rest.empty())
        throw std::invalid_argument("A JSON text is incomplete");
    const char first = _rest.front();
    _rest.remove_prefix(1);
    return first;
}

void JSONParser::Enter() {
    // Leave lowers the depth again, so this limits nesting and not the number of brackets: 100
    // levels pass and the 101st throws.
    if (++_depth > MaxDepth)
        throw std::invalid_argument("A JSON text has too many brackets");
    Take();
}

void JSONParser::Leave() {
    Take();
    --_depth;
}

// Reads a character after a backslash. An unknown escape like \x is skipped.
void JSONParser::AddEscaped(std::string& text) {
    const char name = Take();
    // The serializer writes with the same two tables, in which a name and its character share an
    // index.
    const std::size_t index = JSONSerializer::SpecialNames.find(name);
    if (name == 'u')
        AddUnicode(text, ReadUnit());
    else if (name == '/')
        text += name;
    else if (index != std::string_view::npos)
        text += JSONSerializer::SpecialCharacters[index];
}

void JSONParser::AddUnicode(std::string& text, unsigned character) {
    const std::string_view rest = _rest;
    // A first half from 0xD800 on carries the upper ten bits and a second half from 0xDC00 on the
    // lower ten. D83D and DE00 give 0x10000 + (0x3D << 10) + 0x200 = 0x1F600.
    if (character >= 0xD800 && character < 0xDC00 && _rest.starts_with("\\u")) {
        _rest.remove_prefix(2);
        const unsigned second = ReadUnit();
        if (second >= 0xDC00 && second < 0xE000)
            character = 0x10000 + ((character & 0x3FF) << 10) + (second & 0x3FF);
        else
            _rest = rest;  // The second escape is a character of its own.
    }
    AppendUtf8(text, character);
}

unsigned JSONParser::ReadUnit() {
    unsigned unit = 0;
    const std::string_view digits = _rest.substr(0, 4);
    const auto end = std::from_chars(digits.data(), digits.data() + digits.size(), unit, 16).ptr;
    // Reading stops at the first character that isn't a hexadecimal digit, so 12G4 fails the
    // second test. A text that ends too early fails the first.
    if (digits.size() < 4 || end != digits.data() + 4)
        throw std::invalid_argument("Four hexadecimal digits must follow \\u in a JSON text");
    _rest.remove_prefix(4);
    return unit;
}

}
