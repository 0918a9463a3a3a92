/*
 * Turns JSON text into a tree of Yaml values, and such a tree back into text. Parsing picks a
 * method by the next character, and each method cuts what it has read off the front of one shared
 * view, so the order of calls decides what is read. Writing recurses through the tree and appends
 * to one string. In both directions a map is a flat list in which names and values take turns, and
 * numbers stay the text they were written as.
 */
#include "engine/core/Json.h"

#include <charconv>
#include <cstdio>
#include <stdexcept>

namespace engine {

namespace {

// Both strings must keep the same order, because an index found in one is used in the other: n is
// at index 2, and so is the line feed.
constexpr std::string_view SpecialCharacters = "\b\f\n\r\t\"\\";
constexpr std::string_view SpecialNames = "bfnrt\"\\";

/// Takes a text apart. Messages may lack commas or have too many.
class JsonReader {
public:
    // Only views the text, so the caller's characters must outlive the reader. The values it
    // returns hold copies.
    explicit JsonReader(std::string_view text) : _rest(text) {}

    Yaml ReadValue() {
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

private:
    /// The next character that means something. It stays there.
    char SkipTo() {
        // If nothing but spaces is left, the search returns npos. The minimum turns that into the
        // remaining length, as remove_prefix mustn't go beyond the end.
        _rest.remove_prefix(std::min(_rest.find_first_not_of(" \t\r\n"), _rest.size()));
        if (_rest.empty())
            throw std::invalid_argument("A JSON text breaks off");
        return _rest.front();
    }

    char Take() {
        if (_rest.empty())
            throw std::invalid_argument("A JSON text breaks off");
        const char first = _rest.front();
        _rest.remove_prefix(1);
        return first;
    }

    Yaml ReadItems(Yaml::Kind kind, char end) {
        // Bounds the recursion between ReadValue and ReadItems, so that deep nesting ends in an
        // exception and not in a stack overflow.
        if (++_depth > MaxDepth)
            throw std::invalid_argument("A JSON text has too many brackets");
        Yaml value{.kind = kind};
        // Commas and colons are skipped wherever they stand, so [1 2,,3] gives three items. A
        // closing bracket of the wrong kind ends up in ReadWord, which throws.
        for (Take(); SkipTo() != end;)
            if (_rest.front() == ',' || _rest.front() == ':')
                Take();
            else
                value.items.push_back(ReadValue());
        Take();
        --_depth;
        // Code that walks a map in steps of two relies on an even count. {"a":1,"b"} has three
        // items and is refused.
        if (kind == Yaml::Kind::Map && value.items.size() % 2)
            throw std::invalid_argument("A name in a JSON text has no value");
        return value;
    }

    Yaml ReadWord() {
        const std::size_t length = std::min(_rest.find_first_of(" \t\r\n{}[],:\""), _rest.size());
        // A length of 0 means that a bracket or separator stands where a value should be. Without
        // this check nothing would be consumed.
        if (!length)
            throw std::invalid_argument(std::string("Unexpected ") + _rest.front() + " in a JSON text");
        const std::string_view word = _rest.substr(0, length);
        _rest.remove_prefix(length);
        if (word == "null")
            return {};
        // Numbers, true and false aren't converted: 1.50 stays 1.50. The mark isPlain tells them
        // from quoted texts.
        return {.kind = Yaml::Kind::Text, .isPlain = true, .text = std::string(word)};
    }

    std::string ReadString() {
        std::string text;
        Take();
        for (char next = Take(); next != '"'; next = Take())
            if (next == '\\')
                AddEscaped(text);
            else
                text += next;
        return text;
    }

    void AddEscaped(std::string& text) {
        const char name = Take();
        if (name == 'u')
            AddUnicode(text, ReadUnit());
        else if (const std::size_t index = SpecialNames.find(name); index != SpecialNames.npos)
            text += SpecialCharacters[index];
        else
            text += name;
    }

    /// One half of what may be a pair: characters beyond the first 65,536 need two.
    unsigned ReadUnit() {
        unsigned unit = 0;
        const std::string_view digits = _rest.substr(0, 4);
        const auto end = std::from_chars(digits.data(), digits.data() + digits.size(), unit, 16).ptr;
        // The parser stops at the first character that isn't a hexadecimal digit, so its end shows
        // whether all four were digits.
        if (digits.size() < 4 || end != digits.data() + 4)
            throw std::invalid_argument("Four hexadecimal digits must follow \\u in a JSON text");
        _rest.remove_prefix(4);
        return unit;
    }

    void AddUnicode(std::string& text, unsigned character) {
        if (character >= 0xD800 && character < 0xDC00 && _rest.starts_with("\\u")) {
            _rest.remove_prefix(2);
            // Each half carries ten bits. D83D gives 3D and DE00 gives 200, so the sum is 10000 +
            // F400 + 200 = 1F600, all hexadecimal.
            character = 0x10000 + ((character & 0x3FF) << 10) + (ReadUnit() & 0x3FF);
        }
        AppendUtf8(text, character);
    }

    static void AppendUtf8(std::string& text, unsigned character) {
        // The number of bytes after the first. E9 needs one: the first byte is C0 | 3 = C3, and
        // the loop adds 80 | 29 = A9.
        const int more = character < 0x80 ? 0 : character < 0x800 ? 1 : character < 0x10000 ? 2 : 3;
        static constexpr unsigned char Starts[] = {0, 0xC0, 0xE0, 0xF0};
        text += char(Starts[more] | character >> 6 * more);
        for (int i = more - 1; i >= 0; --i)
            text += char(0x80 | (character >> 6 * i & 0x3F));
    }

    static constexpr int MaxDepth = 100;  // Whoever sends more wants the game to crash.

    std::string_view _rest;
    int _depth = 0;
};

void AppendUnit(std::string& result, unsigned unit) {
    char text[16];
    std::snprintf(text, sizeof text, "\\u%04x", unit);
    result += text;
}

/// Everything beyond ASCII becomes one or two halves of a pair.
void AppendCharacter(std::string& result, std::string_view& rest) {
    const unsigned char first = rest.front();
    const int more = first < 0x80 ? 0 : first < 0xE0 ? 1 : first < 0xF0 ? 2 : 3;
    // The shift binds tighter than the mask, so two, three and four bytes keep the low 5, 4 and 3
    // bits of the first. C3 A9 gives 3, then 3 << 6 | 29 = E9.
    unsigned character = more ? first & 0x3F >> more : first;
    rest.remove_prefix(1);
    for (int i = 0; i < more && !rest.empty(); ++i, rest.remove_prefix(1))
        character = character << 6 | (rest.front() & 0x3F);
    if (character >= 0x10000) {
        // The reverse of AddUnicode: 1F600 becomes D83D and DE00. The low half needs no
        // subtraction, because the low ten bits of 10000 are zero.
        AppendUnit(result, 0xD800 + ((character - 0x10000) >> 10));
        AppendUnit(result, 0xDC00 + (character & 0x3FF));
    } else {
        AppendUnit(result, character);
    }
}

void AppendString(std::string& result, std::string_view text) {
    result += '"';
    while (!text.empty()) {
        // Printable ASCII is copied. Other control characters and bytes beyond ASCII go to
        // AppendCharacter, which removes what it reads from the text.
        const char first = text.front();
        const std::size_t special = SpecialCharacters.find(first);
        if (special != SpecialCharacters.npos) {
            result += {'\\', SpecialNames[special]};
            text.remove_prefix(1);
        } else if (first >= ' ' && first <= '~') {
            result += first;
            text.remove_prefix(1);
        } else {
            AppendCharacter(result, text);
        }
    }
    result += '"';
}

void AppendValue(std::string& result, const Yaml& value) {
    const bool isMap = value.kind == Yaml::Kind::Map;
    switch (value.kind) {
        case Yaml::Kind::Nothing:
            result += "null";
            break;
        case Yaml::Kind::Text:
            value.isPlain ? void(result += value.text) : AppendString(result, value.text);
            break;
        case Yaml::Kind::List:
        case Yaml::Kind::Map:
            result += isMap ? '{' : '[';
            for (std::size_t i = 0; i < value.items.size(); ++i) {
                // In a map, odd indexes are values and follow a colon: a, 1, b, 2 becomes
                // "a":1,"b":2.
                if (i > 0)
                    result += isMap && i % 2 ? ':' : ',';
                AppendValue(result, value.items[i]);
            }
            result += isMap ? '}' : ']';
    }
}

}

std::string Json::ToText(const Yaml& value) {
    std::string result;
    AppendValue(result, value);
    return result;
}

Yaml Json::Parse(std::string_view text) {
    return JsonReader(text).ReadValue();
}

}
