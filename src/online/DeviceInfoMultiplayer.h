#pragma once

#include <string>

namespace GameFlow {

/// Tells the match server how fast a device is, by a phone that is about as fast.
class DeviceInfoMultiplayer {
public:
    static constexpr float CPU_PARALLELIZATION = 0.5;  ///< What a second processor adds.
    static constexpr float CPU_REFERENCE_IPHONE8 = 9900;
    static constexpr float CPU_REFERENCE_IPHONE7 = 6000;
    static constexpr float CPU_REFERENCE_IPHONE6S = 4000;
    static constexpr float CPU_REFERENCE_IPHONE6 = 3300;

    static std::string GetDeviceKey();
    static std::string GetDeviceKey(float score);
    static float AndroidComputeCPUSpeed(int mHZ, int numberOfCores);
};

}
