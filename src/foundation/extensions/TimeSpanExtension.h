#pragma once

#include <string>

namespace GameFlow {

/// Writes a time in seconds for players.
class TimeSpanExtension {
public:
    // Only what is left of the last full day, hour or minute; zeros if there is no time left.
    static std::string ToHHMMSS(double seconds);
    static std::string ToHHMM(double seconds);
    static std::string ToMMSS(double seconds);

    static std::string ToTimerString(double seconds);      ///< "90:05": up to 24 hours in minutes.
    static std::string ToShortTimeString(double seconds);  ///< "25:01:05": all hours, however many.
};

}
