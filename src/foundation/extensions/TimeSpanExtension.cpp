/*
 * Splits a time in seconds into days, hours, minutes and seconds, and prints some of these in a
 * fixed pattern. Each function builds a Parts and passes the fields it needs to Write. Fractions
 * of a second are cut, not rounded.
 */
#include "foundation/extensions/TimeSpanExtension.h"

#include <algorithm>
#include <cmath>
#include <cstdio>

namespace GameFlow {

namespace {

struct Parts {
    // Each field holds what the larger units leave over: 90061.5 gives 1 day, 1 hour, 1 minute and
    // 1 second.
    explicit Parts(double time)
        : days(int(time / 86400)),
          hours(int(std::fmod(time, 86400) / 3600)),
          minutes(int(std::fmod(time, 3600) / 60)),
          seconds(int(std::fmod(time, 60))) {}
    int days;
    int hours;
    int minutes;
    int seconds;
};

template<typename... Numbers>
std::string Write(const char* format, Numbers... numbers) {
    char text[48];
    std::snprintf(text, sizeof text, format, numbers...);
    return text;
}

}

std::string TimeSpanExtension::ToHHMMSS(double seconds) {
    // Without max, each negative part would get its own minus sign.
    const Parts time(std::max(seconds, 0.0));
    return Write("%02d:%02d:%02d", time.hours, time.minutes, time.seconds);
}

std::string TimeSpanExtension::ToHHMM(double seconds) {
    const Parts time(std::max(seconds, 0.0));
    return Write("%02d:%02d", time.hours, time.minutes);
}

std::string TimeSpanExtension::ToMMSS(double seconds) {
    const Parts time(std::max(seconds, 0.0));
    return Write("%02d:%02d", time.minutes, time.seconds);
}

std::string TimeSpanExtension::ToTimerString(double seconds) {
    const Parts time(seconds);
    // Hours are added to the minutes: 5405 gives "90:05".
    return Write("%02d:%02d", time.hours * 60 + time.minutes, time.seconds);
}

std::string TimeSpanExtension::ToShortTimeString(double seconds) {
    const Parts time(seconds);
    return Write("%d:%02d:%02d", time.days * 24 + time.hours, time.minutes, time.seconds);
}

}
