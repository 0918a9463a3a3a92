/*
 * At each step, works out from the slope and the driving direction where the body's x should be,
 * and starts a tween to there from its present place. Until the body arrives, every further step
 * starts the tween afresh, so a new slope or direction counts at once.
 */
#include "battle/tanks/TankOffset.h"

#include "battle/tanks/Tank.h"
#include "foundation/tweens/TweenPosition.h"

#include <cmath>

namespace GameFlow {

COMPONENT(TankOffset)

namespace {

constexpr float NearlyLevel = 5;  // On slopes of fewer degrees, the body doesn't hang back.
constexpr float SecondsPerUnit = 0.002f;

}

void TankOffset::OnStep() {
    if (!isNeedUpdateTankPoint)
        return;
    const Tank& tank = GetOwner().Get<Tank>();
    const MovingState state = tank.GetMovingState();
    const float tilt = std::abs(tank.GetRealTankZAngle());
    const bool isLevel = tilt < NearlyLevel;
    const Vec3 position = tankOffsetPoint->transform.GetPosition();
    // Without driving left or right on a slope, the target stays the present place and no tween
    // starts. At a tilt of 45 degrees, a driving tank's body goes 45 / 90 = half of the way to the
    // farthest point.
    Vec3 target = position;
    if (isLevel)
        target.x = 0;
    else if (state == MovingState::MoveRight)
        target.x = tilt / 90 * maxLeftOffsetPoint->transform.GetPosition().x;
    else if (state == MovingState::MoveLeft)
        target.x = tilt / 90 * maxRightOffsetPoint->transform.GetPosition().x;
    // The duration grows with the distance: 50 units take 50 * 0.002 = 0.1 seconds.
    if (target.x != position.x)
        UpdateMovingPosition(position, target, std::abs(target.x - position.x) * SecondsPerUnit);
}

void TankOffset::UpdateMovingPosition(const Vec3& begin, const Vec3& end, float duration) const {
    offsetTweenPosition->beginPosition = begin;
    offsetTweenPosition->endPosition = end;
    offsetTweenPosition->duration = duration;
    offsetTweenPosition->ResetTween();
    offsetTweenPosition->Play();
}

}
