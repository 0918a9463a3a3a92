#pragma once

#include <string>

namespace engine {

/// The hardware and system of the device, for analytics.
struct DeviceInfo {
    std::string processor;
    int processorCount = 0;
    int processorMHz = 0;  ///< Clock rate; 0 if unknown.
    int memoryMB = 0;
    std::string graphics;
    std::string resolution;  ///< Like "1920 x 1080 @ 60Hz".
    float dotsPerInch = 0;
    std::string system;

    static DeviceInfo Get();
};

}
