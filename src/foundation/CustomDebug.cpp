#include "foundation/CustomDebug.h"

#include <cstdio>

namespace GameFlow {

namespace {

void Write([[maybe_unused]] const char* kind, [[maybe_unused]] const std::string& message) {
#ifdef DEBUG_TARGET
    std::fprintf(stderr, "%s%s\n", kind, message.c_str());
#endif
}

}

void CustomDebug::Log(const std::string& message) {
    Write("", message);
}

void CustomDebug::LogWarning(const std::string& message) {
    Write("Warning: ", message);
}

void CustomDebug::LogError(const std::string& message) {
    Write("Error: ", message);
}

bool CustomDebug::IsEnabled() {
#ifdef DEBUG_TARGET
    return true;
#else
    return false;
#endif
}

}
