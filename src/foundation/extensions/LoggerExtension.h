#pragma once

#include "foundation/GameFlow.h"

#include <set>

namespace GameFlow {

/// Notes for developers that say from which class they come, like "[Tank]: no wheels". The developer panel
/// can show those of one class alone.
class LoggerExtension {
public:
    inline static Event<const std::string&> UniqueLoggerNameAdded;

    static void Log(const Component& object, const std::string& message);
    static void LogWarn(const Component& object, const std::string& message);
    static void LogError(const Component& object, const std::string& message);

    /// The classes that have said something.
    static const std::set<std::string>& GetLoggerNames() { return _loggerNames; }

private:
    static std::string AddName(const Component& object, const std::string& message);

    inline static std::set<std::string> _loggerNames;
};

}
