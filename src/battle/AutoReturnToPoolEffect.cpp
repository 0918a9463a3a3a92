/*
 * Takes a pooled visual effect from its appearance to its return. Switching it on can first turn
 * it to the ground and then start the task that waits, stops the particles, lets them fade and
 * hands the object back. As this hangs on OnEnable, it runs again for each reuse, while the
 * emitter sizes are read once in OnCreate.
 */
#include "battle/AutoReturnToPoolEffect.h"

#include "battle/terrain/GroundSlope.h"
#include "engine/physics/Physics.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/extensions/SceneObjectAnimationExtension.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(AutoReturnToPoolEffect)

void AutoReturnToPoolEffect::OnCreate() {
    for (const ParticleEffect* particles : GetOwner().FindAllInChildren<ParticleEffect>(Inactive::Include))
        _shapeRadiusOnStart[particles->GetOwner().name] = particles->area;
}

void AutoReturnToPoolEffect::ResetShapeRadius() {
    for (ParticleEffect* particles : GetOwner().FindAllInChildren<ParticleEffect>(Inactive::Include))
        particles->area = _shapeRadiusOnStart[particles->GetOwner().name];
}

void AutoReturnToPoolEffect::OnEnable() {
    // The slope comes first, while the rotation still holds the direction of the flight that the
    // ray needs.
    if (isMustConsiderTerrainNormalForHitEffect)
        StandOnGround();
    if (isOnStart)
        StartMoveToPool();
}

// Turns the visual effect to the slope that the projectile has hit. A ray in the direction of the flight,
// which is the x axis of the effect, finds this slope.
void AutoReturnToPoolEffect::StandOnGround() {
    constexpr float Back = 100;
    constexpr float Length = 10000;
    const Matrix place = GetTransform().GetWorldMatrix();
    // The axis also carries the scale of the object, so it is divided by its length to make Back
    // and Length true distances.
    const Vec2 direction = place.right * (1 / place.right.GetLength());
    // Starts 100 units behind the effect, because the effect may already touch or lie inside the
    // ground.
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
    constexpr int BattlesWithoutDelay = 2;
    co_await Seconds(lifeTime);
    SceneObjectAnimationExtension::StopFX(
        GetOwner(), particleSystemStopBehavior == ParticleSystemStopBehavior::StopEmittingAndClear);
    // With lifeTime 1 and a delay of 2, the object returns after 3 seconds, but after 1 second if
    // the battle count is 0 or 1.
    const bool isNewPlayer = ProgressManager::Instance().GetBattleCount() < BattlesWithoutDelay;
    co_await Seconds(isNewPlayer ? 0 : beforeMoveToPoolDelay);
    ObjectPoolHelper::ReturnToPool(GetOwner());
}

}
