#pragma once

#include <functional>
#include <string>

namespace engine {

/// Where the engine reports what went wrong while the game goes on.
class Log {
public:
    static void Error(const std::string& text) { onError(text); }

    /// Says what happened, without calling it a mistake.
    static void Info(const std::string& text) { onInfo(text); }

    /// Reports the exception that is being handled; call it inside a catch block.
    static void CurrentException(const std::string& where);

    // Receive each line. They print it to the console unless replaced.
    static std::function<void(const std::string& text)> onError;
    static std::function<void(const std::string& text)> onInfo;

    inline static bool isQuiet = false;  ///< The console gets nothing but errors.
};

}
