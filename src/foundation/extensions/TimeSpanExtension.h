#pragma once

#include <string>

namespace GameFlow {

/// Functions that turn a time in seconds into a text for players.
class TimeSpanExtension {
public:
    // These functions leave out full days: for 25 hours, ToHHMM returns "01:00". ToMMSS also leaves out full
    // hours. Times below 0 count as 0.
    static std::string ToHHMMSS(double seconds);
    static std::string ToHHMM(double seconds);
    static std::string ToMMSS(double seconds);

    /// Returns minutes and seconds, such as "90:05". Leaves out full days.
    static std::string ToTimerString(double seconds);
    /// Returns hours, minutes and seconds, such as "25:01:05".
    static std::string ToShortTimeString(double seconds);
};

}
