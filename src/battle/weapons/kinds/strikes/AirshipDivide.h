#pragma once

#include "battle/weapons/kinds/strikes/PlaneBombingDivide.h"

namespace GameFlow {

/// An airship that glides down out of the sky, drops its bombs over the place that the Airship projectile has
/// marked, and glides away again.
class AirshipDivide : public PlaneBombingDivide {
    FIELDS(AirshipDivide, PlaneBombingDivide, planningAngle, planningFlightPathLength, planningSeconds,
           beforeFlyAwayDelay)

public:
    /// Direction in which the airship glides down, in degrees, if it flies to the right.
    float planningAngle = -30;
    float planningFlightPathLength = 900;  ///< Length of the airship's way down, and of its way up again.
    float planningSeconds = 0.7f;          ///< Seconds of the airship's way down, and of its way up again.
    float beforeFlyAwayDelay = 0.2f;

    void AfterDivideAction() override;

protected:
    void SetStartParameters() override;

private:
    Task<> Arrive();
    Task<> FlyAway();
    Task<> Glide(float angle);
};

}
