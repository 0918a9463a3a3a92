/*
 * Writes a tree of Yaml nodes as JSON without spaces. AppendValue calls itself for the items of
 * lists and records, and everything is appended to one string. Quoted texts go through
 * AppendString, which keeps printable ASCII characters and escapes the others.
 */
#include "engine/core/JSONSerializer.h"

#include <cstdio>

namespace engine {

namespace {

void AppendUnit(std::string& result, unsigned unit) {
    char text[16];
    std::snprintf(text, sizeof text, "\\u%04x", unit);
    result += text;
}

/// Escapes a UTF-8 character as \u with four digits, or as two such escapes from 0x10000 on.
void AppendCharacter(std::string& result, std::string_view& rest) {
    const unsigned char first = rest.front();
    const int more = first < 0x80 ? 0 : first < 0xE0 ? 1 : first < 0xF0 ? 2 : 3;
    unsigned character = more ? first & 0x3F >> more : first;
    rest.remove_prefix(1);
    for (int i = 0; i < more && !rest.empty(); ++i, rest.remove_prefix(1))
        character = character << 6 | (rest.front() & 0x3F);
    if (character >= 0x10000) {
        // 0x1F600 becomes D83D and DE00. Subtracting 0x10000 doesn't change the lower ten bits, so
        // the second half does without it.
        AppendUnit(result, 0xD800 + ((character - 0x10000) >> 10));
        AppendUnit(result, 0xDC00 + (character & 0x3FF));
    } else {
        AppendUnit(result, character);
    }
}

void AppendString(std::string& result, std::string_view text) {
    result += '"';
    while (!text.empty()) {
        const char first = text.front();
        const std::size_t special = JSONSerializer::SpecialCharacters.find(first);
        if (special != JSONSerializer::SpecialCharacters.npos) {
            result += {'\\', JSONSerializer::SpecialNames[special]};
            text.remove_prefix(1);
        } else if (first >= ' ' && first <= '~') {
            result += first;
            text.remove_prefix(1);
        } else {
            // Bytes from 0x80 on get here whether char is signed or not, as they are either below
            // the space or above the tilde.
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
                // The items a, 1, b, 2 of a record need a colon before each odd index:
                // {"a":1,"b":2}.
                if (i > 0)
                    result += isMap && i % 2 ? ':' : ',';
                AppendValue(result, value.items[i]);
            }
            result += isMap ? '}' : ']';
    }
}

}

std::string JSONSerializer::Serialize(const Yaml& value) {
    std::string result;
    AppendValue(result, value);
    return result;
}

}
