/*
 * Gathers facts about the hardware and system from /proc/cpuinfo, SDL, OpenGL and uname into one
 * struct. A text that can't be found is left empty instead of raising an error. The graphics name
 * needs an OpenGL context that is current on the calling thread.
 */
#include "engine/device/DeviceInfo.h"

#include <fstream>
#include <GLES3/gl3.h>
#include <SDL.h>
#include <sys/utsname.h>

namespace engine {

namespace {

/// Returns a value such as "model name" for the first processor in /proc/cpuinfo.
std::string GetProcessorValue(const std::string& name) {
    std::ifstream file("/proc/cpuinfo");
    std::string line;
    // The value starts two characters after the colon, past the space: "cpu MHz : 2400.000" gives
    // "2400.000", which atoi in Get cuts to 2400. If nothing follows the colon, min keeps substr
    // from throwing.
    while (std::getline(file, line))
        if (line.starts_with(name))
            return line.substr(std::min(line.size(), line.find(':') + 2));
    return {};
}

std::string GetGraphicsName() {
    const bool isDrawing = SDL_GL_GetCurrentContext();
    const auto name = reinterpret_cast<const char*>(isDrawing ? glGetString(GL_RENDERER) : nullptr);
    return name ? name : "";
}

std::string GetSystemName() {
    utsname system{};
    uname(&system);
    return std::string(system.sysname) + " " + system.release;
}

}

DeviceInfo DeviceInfo::Get() {
    SDL_DisplayMode mode{};
    SDL_GetCurrentDisplayMode(0, &mode);
    DeviceInfo info = {
        .processor = GetProcessorValue("model name"),
        .processorCount = SDL_GetCPUCount(),
        .processorMHz = std::atoi(GetProcessorValue("cpu MHz").c_str()),
        .memoryMB = SDL_GetSystemRAM(),
        .graphics = GetGraphicsName(),
        .resolution = std::to_string(mode.w) + " x " + std::to_string(mode.h) + " @ " +
                      std::to_string(mode.refresh_rate) + "Hz",
        .system = GetSystemName(),
    };
    // The first result is the diagonal density; the null pointers skip the horizontal and vertical
    // ones.
    SDL_GetDisplayDPI(0, &info.dotsPerInch, nullptr, nullptr);
    return info;
}

}
