#pragma once

namespace engine {

/// The seconds since the start of the game, including the time when it was out of sight. Unlike the device's
/// clock it can't be set, so it never goes back. Use it for pauses and time limits.
class SteadyClock {
public:
    static double Now();

    /// Called by Device. During a pause there are no frames, so their length is added afterwards.
    static void SetPaused(bool isPaused);

    /// Moves the clock forward. Tests use this instead of waiting.
    static void Skip(double seconds);
};

}
