/*
 * Brings log messages of three kinds to one place. The public methods only choose the prefix or
 * fill in a format, then Write passes the message to onMessage and, if allowed, to the error
 * stream.
 */
#include "foundation/CustomDebug.h"

#include "engine/core/Log.h"
#include "engine/core/Object.h"
#include "foundation/extensions/StringExtension.h"

#include <cstdio>

namespace GameFlow {

namespace {

void Write(const char* kind, const std::string& message, CustomDebug::Context context) {
    // The handler gets messages even if printing is off, but without the context.
    if (CustomDebug::onMessage)
        CustomDebug::onMessage(kind, message);
    // A null context is fine: it leaves out both the comma and the description.
    if (CustomDebug::IsEnabled() && !engine::Log::isQuiet)
        std::fprintf(stderr, "Debug: %s%s%s%s\n", kind, message.c_str(), context ? ", " : "",
                     context ? context->GetDescription().c_str() : "");
}

}

void CustomDebug::Log(const std::string& message, Context context) {
    Write("", message, context);
}

void CustomDebug::LogWarning(const std::string& message, Context context) {
    Write("Warning: ", message, context);
}

void CustomDebug::LogError(const std::string& message, Context context) {
    Write("Error: ", message, context);
}

void CustomDebug::LogFormat(const std::string& format, const Arguments& arguments) {
    // The text is put together before Write decides about printing, so it costs time in builds
    // that print nothing too.
    Log(StringExtension::Format(format, arguments));
}

void CustomDebug::LogWarningFormat(const std::string& format, const Arguments& arguments) {
    LogWarning(StringExtension::Format(format, arguments));
}

void CustomDebug::LogErrorFormat(const std::string& format, const Arguments& arguments) {
    LogError(StringExtension::Format(format, arguments));
}

bool CustomDebug::IsEnabled() {
#ifdef DEBUG_TARGET
    // Decided when compiling, so it can't change while the game runs.
    return true;
#else
    return false;
#endif
}

}
