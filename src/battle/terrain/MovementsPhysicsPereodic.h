#pragma once

#include "battle/terrain/MovementsPhysics.h"

namespace GameFlow {

/// Weaves up and down across its path.
class MovementsPhysicsPereodic : public MovementsPhysics {
    FIELDS(MovementsPhysicsPereodic, MovementsPhysics, amplitude, period, beginPhase, beginPhaseRandomRange,
           pereodicEnableDelay)

public:
    float amplitude = 200;
    float period = 0.5f;               ///< Seconds.
    float beginPhase = 0;              ///< Degrees.
    float beginPhaseRandomRange = 0;   ///< So that pieces of one shot weave differently.
    float pereodicEnableDelay = 0.5f;  ///< Seconds of flight.

    /// Switches the wave on or off.
    void EnablePeriodicMovement(bool isEnabled) { _isPeriodicEnabled = isEnabled; }

    void MovementStart(Vec2 from, Vec2 to) override;
    void UpdatePosition(float deltaTime) override;
    Vec3 PositionAfterStart(float time) const override;

private:
    /// Radians, after so many seconds of flight.
    float GetPhase(float time) const;

    bool _isPeriodicEnabled = true;
    float _way = 0;  // From its path.
};

}
