#pragma once

#include "foundation/GameFlow.h"

#include <set>

namespace GameFlow {

/// Log messages that begin with a class: "[Tank]: no wheels". The developer panel can filter them by class.
class LoggerExtension {
public:
    inline static Event<const std::string&> UniqueLoggerNameAdded;

    static void Log(const Component& object, const std::string& message);
    static void LogWarn(const Component& object, const std::string& message);
    static void LogError(const Component& object, const std::string& message);

    /// Returns the classes that have logged something.
    static const std::set<std::string>& GetLoggerNames() { return _loggerNames; }

private:
    static std::string AddName(const Component& object, const std::string& message);

    inline static std::set<std::string> _loggerNames;
};

}
