#pragma once

#include "engine/core/DescribeUnknown.h"
#include "engine/core/FromChars.h"
#include "engine/core/Log.h"
#include "engine/core/TypeName.h"

#include <cstdio>
#include <cstdlib>
#include <optional>
#include <stdexcept>
#include <string>
#include <type_traits>
#include <vector>

using Words = std::vector<std::string>;

/// Thrown by a tool that doesn't understand its arguments. The tool then prints its help.
struct WrongWords {};

/// Returns the number in a text, or nothing if the text isn't exactly a number.
template<typename Number>
std::optional<Number> ToNumber(const std::string& word) {
    Number number{};
    const char* const end = word.data() + word.size();
    const auto [stop, error] = engine::FromChars(word.data(), end, number);
    return error == std::errc() && stop == end ? std::optional(number) : std::nullopt;
}

/// Returns the value with this name. If there is none, throws an error that names the nearest one.
template<engine::NamedEnum Enum>
Enum ToValue(const std::string& name) {
    if (const std::optional<Enum> value = engine::ValueOf<Enum>(name))
        return *value;
    throw std::invalid_argument(
        engine::DescribeUnknown(engine::ShortName(engine::FullNameOf<Enum>()), name, "", NamesOf(Enum{})));
}

/// Moves i from an option to the word behind it, and returns that word as a text, a number or an
/// enumeration's value. Throws if the word is missing or invalid.
template<typename Value>
Value ReadValue(const Words& words, std::size_t& i) {
    const std::string& option = words[i];
    if (++i == words.size())
        throw std::invalid_argument(option + " needs a value");
    const std::string& word = words[i];
    if constexpr (engine::NamedEnum<Value>) {
        return ToValue<Value>(word);
    } else if constexpr (std::is_arithmetic_v<Value>) {
        if (const std::optional<Value> number = ToNumber<Value>(word))
            return *number;
        const char* const kind = std::is_integral_v<Value> ? "a whole number" : "a number";
        throw std::invalid_argument(option + " needs " + kind + ", not \"" + word + '"');
    } else {
        return word;
    }
}

/// The main() of every tool. Opens no window, and prints the help for --help. Errors end the tool with one
/// line. Of the game's log only errors are shown, unless the option --log is given.
inline int RunTool(int count, char* arguments[], const char* help, int (*run)(const Words&)) {
    Words words(arguments + 1, arguments + count);
    if (std::erase(words, "--help") > 0)
        return std::fputs(help, stdout) < 0;
    engine::Log::isQuiet = std::erase(words, "--log") == 0;
    setenv("SDL_VIDEODRIVER", "offscreen", 0);
    // Without this line, SDL would keep Ctrl+C from ending the tool.
    setenv("SDL_NO_SIGNAL_HANDLERS", "1", 0);
    try {
        return run(words);
    } catch (const WrongWords&) {
        std::fputs(help, stderr);
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
    }
    return 1;
}
