#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// Aims like a person: finds the angle next to 45 degrees that passes over all hills, and then misses to one
/// side.
class Hand {
public:
    struct Aim {
        float angle = 45;  ///< Degrees.
        float power = 1;   ///< Of the full power.
    };

    Hand(Tank& tank, const Tank& opponent) : _tank(tank), _opponent(opponent) {}

    /// The first shot of a match misses by more than the average, and each further one by less.
    static double GetShareOfMiss(int shots);

    bool IsOpponentRight() const;

    /// None if the loaded weapon cannot reach the opponent from here.
    std::optional<float> FindAngle() const;

    /// The aim that lands so far behind the opponent, or before it. Without an angle it fires over the hills.
    Aim GetAim(std::optional<float> angle, float miss) const;

private:
    bool IsDirect() const;
    bool Reaches(float angle) const;
    float GetHighestSpeed() const;

    Tank& _tank;
    const Tank& _opponent;
};

}
