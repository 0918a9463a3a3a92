/*
 * Puts the class name of a component in front of a message and hands both to CustomDebug. All
 * three levels go through AddName, which also collects the names.
 */
#include "foundation/extensions/LoggerExtension.h"

#include "foundation/CustomDebug.h"

namespace GameFlow {

std::string LoggerExtension::AddName(const Component& object, const std::string& message) {
    const std::string name(object.GetType().GetName());
    // insert reports true only for a new name, so the event is raised once per class.
    if (_loggerNames.insert(name).second)
        UniqueLoggerNameAdded(name);
    return "[" + name + "]: " + message;
}

void LoggerExtension::Log(const Component& object, const std::string& message) {
    CustomDebug::Log(AddName(object, message), &object);
}

void LoggerExtension::LogWarn(const Component& object, const std::string& message) {
    CustomDebug::LogWarning(AddName(object, message), &object);
}

void LoggerExtension::LogError(const Component& object, const std::string& message) {
    CustomDebug::LogError(AddName(object, message), &object);
}

}
