#pragma once

#include <functional>
#include <string>
#include <vector>

namespace engine {
class Object;
}

namespace GameFlow {

/// What developers want to know about a running game. Says nothing unless the game was built with
/// DEBUG_TARGET. What players or testers must hear of goes to engine::Log.
class CustomDebug {
public:
    static constexpr const char* DEFINE_DEBUG = "DEBUG_TARGET";

    using Context = const engine::Object*;  ///< Whom it is about.
    static void Log(const std::string& message, Context context = nullptr);
    static void LogWarning(const std::string& message, Context context = nullptr);
    static void LogError(const std::string& message, Context context = nullptr);

    /// The same with texts in place of "{0}", "{1}" and so on.
    using Arguments = std::vector<std::string>;
    static void LogFormat(const std::string& format, const Arguments& arguments);
    static void LogWarningFormat(const std::string& format, const Arguments& arguments);
    static void LogErrorFormat(const std::string& format, const Arguments& arguments);

    static bool IsEnabled();

    /// Hears everything too: its kind, like "Warning: ", and the message. Empty unless a tool listens.
    inline static std::function<void(const std::string&, const std::string&)> onMessage;
};

}
