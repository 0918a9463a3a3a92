#pragma once

#include <functional>
#include <string>

namespace engine {

/// Prints errors and other messages of the game.
class Log {
public:
    static void Error(const std::string& text) { onError(text); }

    static void Info(const std::string& text) { onInfo(text); }

    /// Reports the exception that is being handled; call it inside a catch block.
    static void CurrentException(const std::string& where);

    // Functions that are called with each message. By default they print it to the console.
    static std::function<void(const std::string& text)> onError;
    static std::function<void(const std::string& text)> onInfo;

    inline static bool isQuiet = false;  ///< If true, the console shows only errors.
};

}
