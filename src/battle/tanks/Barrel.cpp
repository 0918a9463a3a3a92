/*
 * Starts a tween towards the wanted angle and, while it runs, passes the barrel's world angle to
 * the tank in each step.
 */
#include "battle/tanks/Barrel.h"

#include "battle/tanks/Tank.h"
#include "foundation/tweens/TweenRotation.h"

#include <cmath>

namespace GameFlow {

COMPONENT(Barrel)

namespace {

constexpr float SecondsPerDegree = 0.01f;

}

// Turns the barrel to an angle, the shorter way round.
void Barrel::Rotate(float angle) {
    AngleForTargeting = angle;
    const float start = GetTransform().GetRotation();
    // From 350 to 10 degrees this gives 20 rather than -340, which takes 0.2 seconds.
    const float turn = std::remainder(angle - GetTransform().GetWorldRotation(), 360.0f);
    tweenRotation->beginRotation = start;
    tweenRotation->endRotation = start + turn;
    tweenRotation->duration = std::abs(turn) * SecondsPerDegree;
    tweenRotation->ResetTween();
    tweenRotation->Play();
}

void Barrel::OnStep() {
    if (tweenRotation->IsRun())
        GetOwner().GetInParents<Tank>().SetBarrelAngle(GetTransform().GetWorldRotation());
}

}
