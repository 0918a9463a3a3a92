#pragma once

#include "battle/weapons/kinds/strikes/PlaneBombingDivide.h"

namespace GameFlow {

/// Glides down out of the sky, crosses the mark, drops what it carries, and glides away again.
class AirshipDivide : public PlaneBombingDivide {
    FIELDS(AirshipDivide, PlaneBombingDivide, planningAngle, planningFlightPathLength, planningSeconds,
           beforeFlyAwayDelay)

public:
    float planningAngle = -30;             ///< Of its way down, if it flies to the right.
    float planningFlightPathLength = 900;  ///< It glides so far,
    float planningSeconds = 0.7f;          ///< in such a time.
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
