/*
 * After the impact, three things run side by side: a tween moves the drill, UpdateWeapon collects
 * the tanks that its rays meet, and HitAll hurts the collected tanks at fixed intervals.
 * PhysicActivity starts the movement and the hits. The end of the tween brings the explosion and
 * the request for removal. The search and the hits share _affectedTanks, where a tank is entered
 * once and stays even when the drill has passed it.
 */
#include "battle/weapons/kinds/underground/Drill.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/kinds/underground/DrillUpgradeSettings.h"
#include "engine/animation/SkeletonAnimation.h"
#include "foundation/tweens/TweenPosition.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Drill)

void Drill::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    if (collision.Type == CollideObjectType::Terrain)
        PlayAudio(WeaponSoundType::AdditionalSound);
}

void Drill::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    ClearTrail();
    // The task waits before its first round of hits, so it can start while no tank has been found
    // yet.
    Run(HitAll());
    drillAnimation->GetSkeleton().Play(DRILL_ANIMATION_NAME, {.track = animationTrackIndex, .loop = true});
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    _dustEffect = PlayEffect(WeaponEffectType::AdditionalEffect, GetCollidePosition());
    if (_dustEffect)
        _dustEffect->transform.SetWorldRotation(GetWeaponAngle() + 90);
    Bore();
}

void Drill::Bore() {
    const auto* settings = GetOwner().Find<DrillUpgradeSettings>();
    // Without DrillUpgradeSettings the distance is 0, so the drill stays where it is and the
    // duration is 0 too.
    const float distance = settings ? settings->GetSettings(GetWeaponLevel()).movingDistance : 0;
    tween->beginPosition = GetTransform().GetPosition();
    tween->endPosition = tween->beginPosition + Vec3::From(Vec2{distance, 0}.GetRotated(GetWeaponAngle()));
    // The default speed is 4 * 100 = 400 units a second, so a distance of 800 takes 2 seconds.
    tween->duration = distance / (movingSpeed * SPEED_MULTIPLIER);
    tween->Restart(0, [this](ITweener&) {
        ExplosionActions();
        SetNeedDestroy();
    });
}

void Drill::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    // Looks for tanks only when physics is off, so none are collected during the flight.
    if (IsDisablePhysic)
        FindTanks();
}

Task<> Drill::HitAll() {
    // Has no end condition of its own. The list is read anew in each round, so tanks found in the
    // meantime are hit from the next round on.
    while (true) {
        co_await Wait(hitTimeDelta);
        for (const Ref<Tank>& tank : _affectedTanks)
            if (tank) {
                Hit(tank);
                PlayEffect(WeaponEffectType::OnHit, tank->GetCenterPoint());
            }
    }
}

void Drill::ExplosionActions() {
    // A drill without damage ends with neither an explosion nor its effect, but Bore still asks
    // for its removal.
    if (!GetWeaponDamage())
        return;
    Explode();
    PlayEffect(WeaponEffectType::OnExplosion, GetCollidePosition());
}

// Each ray runs from its root towards the center point, which only gives the direction. If the
// center is 50 away, a ray of 200 reaches 150 beyond it.
void Drill::FindTanks() {
    const Vec2 center = rayCastCenterPoint->transform.GetWorldPosition().GetFlat();
    for (const Ref<SceneObject>& root : rayCastRoots) {
        const Vec2 from = root->transform.GetWorldPosition().GetFlat();
        for (const Ref<Tank>& tank : FindTanksOnRay(center - from, rayLength, from))
            if (!std::ranges::count(_affectedTanks, tank))
                _affectedTanks.push_back(tank);
    }
}

void Drill::BeforeDestroyActions() {
    // The dust is a separate object at the entry point, and there may be none.
    if (_dustEffect)
        WeaponEffect::MoveEffectAndDestroy(*_dustEffect);
}

}
