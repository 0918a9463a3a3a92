#pragma once

#include "battle/weapons/kinds/strikes/PlaneBombingDivide.h"

namespace GameFlow {

/// An airship that glides down out of the sky, drops its bombs over the marked place, and glides away.
class AirshipDivide : public PlaneBombingDivide {
    FIELDS(AirshipDivide, PlaneBombingDivide, planningAngle, planningFlightPathLength, planningSeconds,
           beforeFlyAwayDelay)

public:
    float planningAngle = -30;  ///< Direction of the glide to the right, in degrees.
    // Length and seconds of the way down, and of the way up again.
    float planningFlightPathLength = 900;
    float planningSeconds = 0.7f;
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
