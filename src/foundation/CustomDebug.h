#pragma once

#include <string>

namespace GameFlow {

/// What developers want to know about a running game. Says nothing unless the game was built with
/// DEBUG_TARGET. What players or testers must hear of goes to engine::Log.
class CustomDebug {
public:
    static constexpr const char* DEFINE_DEBUG = "DEBUG_TARGET";

    static void Log(const std::string& message);
    static void LogWarning(const std::string& message);
    static void LogError(const std::string& message);
    static bool IsEnabled();
};

}
