#include "foundation/CustomDebug.h"

#include "engine/core/Object.h"

#include <charconv>
#include <cstdio>

namespace GameFlow {

namespace {

void Write(const char* kind, const std::string& message, CustomDebug::Context context) {
    if (CustomDebug::onMessage)
        CustomDebug::onMessage(kind, message);
    if (CustomDebug::IsEnabled())
        std::fprintf(stderr, "%s%s%s%s\n", kind, message.c_str(), context ? ", " : "",
                     context ? context->GetDescription().c_str() : "");
}

std::string Fill(const std::string& format, const CustomDebug::Arguments& arguments) {
    std::string text;
    for (std::size_t i = 0; i < format.size(); ++i) {
        const std::size_t end = format[i] == '{' ? format.find('}', i) : std::string::npos;
        if (end == std::string::npos) {
            text += format[i];
            continue;
        }
        std::size_t index = arguments.size();
        std::from_chars(&format[i + 1], &format[end], index);
        text += index < arguments.size() ? arguments[index] : "";
        i = end;
    }
    return text;
}

}

void CustomDebug::Log(const std::string& message, Context context) {
    Write("Debug: ", message, context);
}

void CustomDebug::LogWarning(const std::string& message, Context context) {
    Write("Debug warning: ", message, context);
}

void CustomDebug::LogError(const std::string& message, Context context) {
    Write("Debug error: ", message, context);
}

void CustomDebug::LogFormat(const std::string& format, const Arguments& arguments) {
    Log(Fill(format, arguments));
}

void CustomDebug::LogWarningFormat(const std::string& format, const Arguments& arguments) {
    LogWarning(Fill(format, arguments));
}

void CustomDebug::LogErrorFormat(const std::string& format, const Arguments& arguments) {
    LogError(Fill(format, arguments));
}

bool CustomDebug::IsEnabled() {
#ifdef DEBUG_TARGET
    return true;
#else
    return false;
#endif
}

}
