#pragma once

#include "engine/core/Yaml.h"

namespace engine {

/// Accepts missing and extra commas, and reads a record that lacks a colon as null. Game code uses Json.
class JSONParser {
public:
    /// Reads the first value of a text and ignores everything after it. Throws if the text ends too early, is
    /// nested too deeply, or has a wrong \u escape.
    static Yaml Parse(std::string_view jsonString) { return JSONParser(jsonString).ReadValue(); }

private:
    explicit JSONParser(std::string_view text) : _rest(text) {}

    Yaml ReadValue();
    Yaml ReadList();
    Yaml ReadRecord();
    Yaml ReadWord();
    std::string ReadString();

    /// Skips white space and the given characters. Returns the next character without removing it.
    char SkipTo(std::string_view useless = {});
    char Take();
    void Enter();  ///< Reads past an opening bracket. Throws if brackets are nested too deeply.
    void Leave();  ///< Reads past a closing bracket.

    void AddEscaped(std::string& text);
    void AddUnicode(std::string& text, unsigned character);

    /// Reads the four digits of a \u escape. Characters from 0x10000 on consist of two such escapes.
    unsigned ReadUnit();

    static constexpr std::string_view WORD_BREAK = " \t\r\n{}[],:\"";
    static constexpr int MaxDepth = 100;  // Protects the stack against messages made to crash the game.

    std::string_view _rest;
    int _depth = 0;
};

}
