#pragma once

#include "engine/core/Yaml.h"

namespace engine {

/// Takes a JSON text apart. Messages may lack commas or have too many, and a record with a name that has no
/// colon reads as nothing. Game code uses Json.
class JSONParser {
public:
    /// What stands behind the first value does not count. Throws if the text breaks off.
    static Yaml Parse(std::string_view jsonString) { return JSONParser(jsonString).ReadValue(); }

private:
    explicit JSONParser(std::string_view text) : _rest(text) {}

    Yaml ReadValue();
    Yaml ReadList();
    Yaml ReadRecord();
    Yaml ReadWord();
    std::string ReadString();

    /// The next character that means something, without those that mean nothing here. It stays there.
    char SkipTo(std::string_view useless = {});
    char Take();
    void Enter();  ///< An opening bracket.
    void Leave();

    void AddEscaped(std::string& text);
    void AddUnicode(std::string& text, unsigned character);

    /// One half of what may be a pair: characters beyond the first 65,536 need two.
    unsigned ReadUnit();

    static constexpr std::string_view WORD_BREAK = " \t\r\n{}[],:\"";
    static constexpr int MaxDepth = 100;  // Whoever sends more wants the game to crash.

    std::string_view _rest;
    int _depth = 0;
};

}
