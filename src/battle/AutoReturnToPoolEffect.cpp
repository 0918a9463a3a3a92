#include "battle/AutoReturnToPoolEffect.h"

#include "battle/terrain/GroundSlope.h"
#include "engine/physics/Physics.h"
#include "foundation/extensions/SceneObjectAnimationExtension.h"
#include "foundation/pool/ObjectPoolHelper.h"

namespace GameFlow {

COMPONENT(AutoReturnToPoolEffect)

void AutoReturnToPoolEffect::OnEnable() {
    if (isMustConsiderTerrainNormalForHitEffect)
        StandOnGround();
    if (isOnStart)
        StartMoveToPool();
}

// It has flown into the ground along its x axis.
void AutoReturnToPoolEffect::StandOnGround() {
    constexpr float Back = 100;
    constexpr float Length = 10000;
    const Matrix place = GetTransform().GetWorldMatrix();
    const Vec2 direction = place.right * (1 / place.right.GetLength());
    const auto hit = Physics::Get().CastRay(place.origin - direction * Back, direction, Length);
    GetTransform().SetRotation(GetGroundSlope(hit));
}

void AutoReturnToPoolEffect::StartMoveToPool() {
    if (IsActive())
        Run(MoveToPool());
    else
        ObjectPoolHelper::ReturnToPool(GetOwner());
}

Task<> AutoReturnToPoolEffect::MoveToPool() {
    co_await Seconds(lifeTime);
    SceneObjectAnimationExtension::StopFX(
        GetOwner(), particleSystemStopBehavior == ParticleSystemStopBehavior::StopEmittingAndClear);
    co_await Seconds(beforeMoveToPoolDelay);
    ObjectPoolHelper::ReturnToPool(GetOwner());
}

}
