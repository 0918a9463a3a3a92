#pragma once

namespace engine {

/// Seconds since the start of the game, including the time when the game was out of sight. Players can't set
/// this clock, so it never goes back. Use it for waiting times and time limits.
class SteadyClock {
public:
    static double Now();

    /// Called by Device when the game goes out of sight, and when it returns.
    static void SetPaused(bool isPaused);

    /// Seconds that the device has slept since it was switched on, such as with its lid closed.
    static double GetSecondsAsleep();

    /// Moves the clock forward. Tests use this instead of waiting.
    static void Skip(double seconds);
};

}
