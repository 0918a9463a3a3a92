#pragma once

#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

/// The flight of a projectile that weaves up and down across its path.
class MovementsPhysicsPereodic : public MovementsPhysics {
    FIELDS(MovementsPhysicsPereodic, MovementsPhysics, amplitude, period, beginPhase, beginPhaseRandomRange,
           pereodicEnableDelay)

public:
    float amplitude = 200;
    float period = 0.5f;   ///< Seconds that a wave takes.
    float beginPhase = 0;  ///< Phase of the first wave, in degrees.
    /// Up to this many random degrees are added to beginPhase, so that pieces weave differently.
    float beginPhaseRandomRange = 0;
    float pereodicEnableDelay = 0.5f;  ///< Seconds of flight before the waves begin.

    void EnablePeriodicMovement(bool isEnabled) { _isPeriodicEnabled = isEnabled; }

    void MovementStart(Vec2 from, Vec2 to) override;
    void UpdatePosition(float deltaTime) override;
    Vec3 PositionAfterStart(float time) const override;

private:
    /// Returns the phase of the wave, in radians, after this many seconds of flight.
    float GetPhase(float time) const;

    bool _isPeriodicEnabled = true;
    float _way = 0;  // Current distance of the projectile from its path.
};

}
