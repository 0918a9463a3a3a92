#pragma once

namespace engine {

/// Seconds since the game has started, with those in which it was out of sight. Unlike the calendar nobody
/// can set it, so it never goes back: pauses and time limits are measured with it.
class SteadyClock {
public:
    static double Now();

    /// No frames count the time meanwhile. The device tells it.
    static void SetPaused(bool isPaused);

    /// For tests that don't want to wait.
    static void Skip(double seconds);
};

}
