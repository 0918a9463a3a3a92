#pragma once

#include "engine/core/Log.h"

#include <cstdio>
#include <cstdlib>
#include <exception>
#include <string>
#include <vector>

using Words = std::vector<std::string>;

/// Thrown by a tool that can make nothing of its words.
struct WrongWords {};

/// The main() of every tool. It opens no window and answers --help; whatever goes wrong costs one line. Of
/// the game's log only errors are shown, unless --log asks for all.
inline int RunTool(int count, char* arguments[], const char* help, int (*run)(const Words&)) {
    Words words(arguments + 1, arguments + count);
    if (std::erase(words, "--help") > 0)
        return std::fputs(help, stdout) < 0;
    engine::Log::isQuiet = std::erase(words, "--log") == 0;
    setenv("SDL_VIDEODRIVER", "offscreen", 0);
    try {
        return run(words);
    } catch (const WrongWords&) {
        std::fputs(help, stderr);
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
    }
    return 1;
}
