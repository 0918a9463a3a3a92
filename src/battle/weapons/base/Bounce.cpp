#include "battle/weapons/base/Bounce.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/flight/CollisionInfo.h"

#include <cmath>

namespace GameFlow {

COMPONENT(Bounce)

// Handles each landing. StartCollision would miss every second one: a bounce starts outside the ground, so
// the next landing counts as leaving the ground.
void Bounce::HandleCollision(const CollisionInfo& collision) {
    SetCollidePosition(collision.IntersectionPoint);
    SetPosition(collision.IntersectionPoint);
    if (!isTankBouncingAvailable && collision.Type == CollideObjectType::Tank)
        bounceCount = currentBounce;
    CollisionActivity(collision);
}

void Bounce::BounceActivity() {
    if (CanBounce())
        Leave(GetStartVelocityAngle() - 180, GetVelocity() * bounceDamping * bounceDamping);
    if (!CanBounce())
        SetNeedDestroy();
}

void Bounce::Reflect() {
    Reflect(GetCollideNormalAngle(CollideObjectType::All, GroundRayLength, GetPointAboveTanks()));
}

void Bounce::Reflect(float normalAngle) {
    Leave(2 * normalAngle - GetVelocityAngle() - 180, GetVelocity() * bounceDamping);
}

void Bounce::Leave(float angle, float velocity, float velocityRatio) {
    const float turned = std::remainder(angle, 360.0f);
    ChangeMoveParametrs(turned == 0 ? 360 : turned, velocity, velocityRatio);
    ++currentBounce;
}

}
