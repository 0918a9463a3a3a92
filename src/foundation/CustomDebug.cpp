#include "foundation/CustomDebug.h"

#include "engine/core/Object.h"

#include <cstdio>

namespace GameFlow {

namespace {

void Write(const char* kind, const std::string& message, CustomDebug::Context context) {
    if (CustomDebug::IsEnabled())
        std::fprintf(stderr, "%s%s%s%s\n", kind, message.c_str(), context ? ", " : "",
                     context ? context->GetDescription().c_str() : "");
}

std::string Fill(std::string format, const CustomDebug::Arguments& arguments) {
    for (std::size_t i = 0; i < arguments.size(); ++i) {
        const std::string place = "{" + std::to_string(i) + "}";
        for (std::size_t found = 0; (found = format.find(place, found)) != std::string::npos;
             found += arguments[i].size())
            format.replace(found, place.size(), arguments[i]);
    }
    return format;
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
