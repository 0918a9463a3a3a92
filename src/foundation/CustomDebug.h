#pragma once

#include <functional>
#include <string>
#include <vector>

namespace engine {
class Object;
}

namespace GameFlow {

/// Log messages for developers. They are written only if the game was built with DEBUG_TARGET.
class CustomDebug {
public:
    static constexpr const char* DEFINE_DEBUG = "DEBUG_TARGET";

    using Context = const engine::Object*;  ///< The object that a log message is about.
    static void Log(const std::string& message, Context context = nullptr);
    static void LogWarning(const std::string& message, Context context = nullptr);
    static void LogError(const std::string& message, Context context = nullptr);

    // The arguments take the place of "{0}", "{1}" and so on.
    using Arguments = std::vector<std::string>;
    static void LogFormat(const std::string& format, const Arguments& arguments);
    static void LogWarningFormat(const std::string& format, const Arguments& arguments);
    static void LogErrorFormat(const std::string& format, const Arguments& arguments);

    static bool IsEnabled();

    /// A function that is called with the kind ("", "Warning: " or "Error: ") and the text of each log
    /// message, in all builds. Used by tools and tests. May be empty.
    inline static std::function<void(const std::string&, const std::string&)> onMessage;
};

}
