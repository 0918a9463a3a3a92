#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// Aims like a person: finds the angle nearest to 45 degrees that passes over all hills, and then misses to
/// one side.
class Hand {
public:
    struct Aim {
        float angle = 45;  ///< The angle of the barrel in degrees.
        float power = 1;   ///< Share of the full power, from 0 to 1.
    };

    Hand(Tank& tank, const Tank& opponent) : _tank(tank), _opponent(opponent) {}

    /// Returns a factor for the error of a shot: above 1 for the first shot of a match, and smaller for each
    /// further shot.
    static double GetMissFactor(int shots);

    bool IsOpponentRight() const;

    /// Returns the angle at which the player would fire, or nothing if the loaded weapon can't reach the
    /// opponent from here.
    std::optional<float> FindAngle() const;

    /// Returns the aim for a shot that lands "miss" units to the right of the opponent, or to the left if
    /// "miss" is negative. If no angle is given, aims at 60 degrees.
    Aim GetAim(std::optional<float> angle, float miss) const;

private:
    bool IsDirect() const;
    bool Reaches(float angle) const;
    float GetHighestSpeed() const;

    Tank& _tank;
    const Tank& _opponent;
};

}
