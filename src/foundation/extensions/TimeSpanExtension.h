#pragma once

#include <string>

namespace GameFlow {

/// Functions that turn a time in seconds into a text for players.
class TimeSpanExtension {
public:
    // Full days are left out, and in ToMMSS also full hours. Times below 0 count as 0.
    static std::string ToHHMMSS(double seconds);
    static std::string ToHHMM(double seconds);
    static std::string ToMMSS(double seconds);

    /// Minutes and seconds: "90:05". Leaves out full days.
    static std::string ToTimerString(double seconds);
    static std::string ToShortTimeString(double seconds);  ///< Hours, minutes and seconds: "25:01:05".
};

}
