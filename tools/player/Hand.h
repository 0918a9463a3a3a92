#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// Aims like a person: at the angle nearest to 45 degrees that passes over all hills, and a little beside.
/// FindAngle and GetAim also turn the barrel.
class Hand {
public:
    struct Aim {
        float angle = 45;  ///< The angle of the barrel in degrees.
        float power = 1;   ///< Share of the full power, from 0 to 1.
    };

    Hand(Tank& tank, const Tank& opponent) : _tank(tank), _opponent(opponent) {}

    /// Returns a factor for the error of a shot: 1.25 for the first shot of a match, and less after each
    /// shot, but at least 0.7.
    static double GetMissFactor(int shots);

    bool IsOpponentRight() const;

    /// Returns the angle for a shot, or nothing if the loaded weapon can't reach the opponent from here.
    std::optional<float> FindAngle() const;

    /// Returns the aim that lands "miss" units to the right of the opponent or, if the weapon flies straight,
    /// passes as far beside. Without an angle, aims at 60 degrees.
    Aim GetAim(std::optional<float> angle, float miss) const;

private:
    bool IsDirect() const;
    bool Reaches(float angle) const;
    float GetHighestSpeed() const;

    Tank& _tank;
    const Tank& _opponent;
};

}
