/*
 * Adds the length of each pause to the time from Time::RealNow. SetPaused notes when a pause
 * begins and passes its length to Skip at the end, so a call with false needs one with true before
 * it.
 */
#include "engine/device/SteadyClock.h"

#include "engine/core/Time.h"

#include <ctime>

namespace engine {

namespace {

double secondsOutOfSight = 0;
double pauseBegin = 0;

double GetSeconds(clockid_t clock) {
    timespec time{};
    clock_gettime(clock, &time);
    return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
}

// Not std::chrono::steady_clock, because that stands still while the device sleeps.
double GetSecondsSinceBoot() {
    return GetSeconds(CLOCK_BOOTTIME);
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

double SteadyClock::GetSecondsAsleep() {
    // CLOCK_MONOTONIC stands still during sleep: 100 seconds after the start, 30 of them asleep,
    // this is 100 - 70 = 30.
    return GetSecondsSinceBoot() - GetSeconds(CLOCK_MONOTONIC);
}

void SteadyClock::Skip(double seconds) {
    secondsOutOfSight += seconds;
}

}
