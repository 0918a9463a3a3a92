/*
 * Glides in by coroutine, leaves the bombing to the base class, and glides out once the division
 * is over. Physics is off during both glides, because Glide sets the position itself.
 */
#include "battle/weapons/kinds/strikes/AirshipDivide.h"

namespace GameFlow {

COMPONENT(AirshipDivide)

void AirshipDivide::SetStartParameters() {
    PlaneBombingDivide::SetStartParameters();
    IsDisablePhysic = true;
    mustNotCameraFollow = true;
    Run(Arrive());
}

Task<> AirshipDivide::Arrive() {
    co_await Glide(planningAngle);
    mustNotCameraFollow = false;
    IsDisablePhysic = false;
}

void AirshipDivide::AfterDivideAction() {
    Run(FlyAway());
}

Task<> AirshipDivide::FlyAway() {
    co_await Wait(beforeFlyAwayDelay);
    IsDisablePhysic = true;
    co_await Glide(-planningAngle);
    SetNeedDestroy();
}

Task<> AirshipDivide::Glide(float angle) {
    const Vec3 start = GetPosition();
    // With the defaults, -30 degrees and 900 units lead about 779 to the right and 450 down.
    // FlyAway passes 30 degrees, and so climbs to the right.
    const Vec2 way = Vec2{planningFlightPathLength, 0}.GetRotated(TurnAngle(angle));
    // The lambda copies start and way, because it still runs after Glide has returned.
    return Animate(planningSeconds,
                   [=, this](float share) { SetPosition(start + Vec3::From(way * Ease(InOutSine, share))); });
}

}
