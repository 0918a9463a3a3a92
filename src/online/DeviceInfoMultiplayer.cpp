/*
 * Estimates the processor's speed from system files and the number of cores, and turns this score
 * into the name of a device.
 */
#include "online/DeviceInfoMultiplayer.h"

#include <fstream>
#include <thread>

namespace GameFlow {

namespace {

/// Returns the speed of the processor, or 0 if the system doesn't know it.
int GetProcessorMegahertz() {
    long long kilohertz = 0;
    std::ifstream("/sys/devices/system/cpu/cpu0/cpufreq/cpuinfo_max_freq") >> kilohertz;
    // The number stays 0 if the file can't be read; then the search goes on in /proc/cpuinfo.
    if (kilohertz > 0)
        return int(kilohertz / 1000);
    std::ifstream processors("/proc/cpuinfo");
    for (std::string line; std::getline(processors, line);)
        if (line.starts_with("cpu MHz"))
            return std::atoi(line.c_str() + line.find(':') + 1);
    return 0;
}

}

float DeviceInfoMultiplayer::AndroidComputeCPUSpeed(int mHZ, int numberOfCores) {
    const float cores = float(numberOfCores);
    // With 2000 MHz and 8 cores, the factor is (1 - 8) * 0.5 + 8 = 4.5 and the score 9000, which
    // GetDeviceKey names iPhone7.
    return float(mHZ) * ((1 - cores) * CPU_PARALLELIZATION + cores);
}

std::string DeviceInfoMultiplayer::GetDeviceKey(float score) {
    return score >= CPU_REFERENCE_IPHONE8    ? "iPhone8"
           : score >= CPU_REFERENCE_IPHONE7  ? "iPhone7"
           : score >= CPU_REFERENCE_IPHONE6S ? "iPhone6s"
           : score >= CPU_REFERENCE_IPHONE6  ? "iPhone6"
                                             : "iPhone5s";
}

std::string DeviceInfoMultiplayer::GetDeviceKey() {
    return GetDeviceKey(
        AndroidComputeCPUSpeed(GetProcessorMegahertz(), int(std::thread::hardware_concurrency())));
}

}
