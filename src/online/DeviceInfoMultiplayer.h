#pragma once

#include <string>

namespace GameFlow {

/// Tells the match server how fast the device is: by the name of a well-known device that is as fast.
class DeviceInfoMultiplayer {
public:
    /// Each core of the processor after the first one counts only with this share of its speed.
    static constexpr float CPU_PARALLELIZATION = 0.5;
    // Speeds, summed over all cores in megahertz, from which on a device counts as one of these.
    static constexpr float CPU_REFERENCE_IPHONE8 = 9900;
    static constexpr float CPU_REFERENCE_IPHONE7 = 6000;
    static constexpr float CPU_REFERENCE_IPHONE6S = 4000;
    static constexpr float CPU_REFERENCE_IPHONE6 = 3300;

    static std::string GetDeviceKey();
    static std::string GetDeviceKey(float score);
    static float AndroidComputeCPUSpeed(int mHZ, int numberOfCores);
};

}
