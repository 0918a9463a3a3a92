#include "engine/device/SteadyClock.h"

#include "engine/core/Time.h"

#include <ctime>

namespace engine {

namespace {

double secondsOutOfSight = 0;
double pauseBegin = 0;

// Not std::chrono::steady_clock, because that stands still while the device sleeps.
double GetSecondsSinceBoot() {
    timespec time{};
    clock_gettime(CLOCK_BOOTTIME, &time);
    return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
}

}

double SteadyClock::Now() {
    return Time::RealNow() + secondsOutOfSight;
}

void SteadyClock::SetPaused(bool isPaused) {
    if (isPaused)
        pauseBegin = GetSecondsSinceBoot();
    else
        Skip(GetSecondsSinceBoot() - pauseBegin);
}

void SteadyClock::Skip(double seconds) {
    secondsOutOfSight += seconds;
}

}
