#pragma once

namespace engine {

/// A clock with the seconds since the start of the game, including the time when the game was out of sight.
/// Players can't set it, so it never goes back. Use it for waiting times and time limits.
class SteadyClock {
public:
    static double Now();

    /// Notes when the game goes out of sight, and adds the length of that pause when it comes back. Called by
    /// Device.
    static void SetPaused(bool isPaused);

    /// Moves the clock forward. Tests use this instead of waiting.
    static void Skip(double seconds);
};

}
