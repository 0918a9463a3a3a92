/*
 * Takes the projectile through standing up, hovering and diving, each as a coroutine.
 * DivideExplosionActivity only freezes the projectile and starts StandUp, which calls the base
 * class to divide once the turn is done. Hover runs beside the division until Dive clears
 * _isHovering. AfterDivideAction decides by level whether Dive follows or the emission may destroy
 * the projectile.
 */
#include "battle/weapons/kinds/homing/WildfireBase.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponFlyType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "engine/core/Angle.h"

#include <cmath>

namespace GameFlow {

COMPONENT(WildfireBase)

void WildfireBase::StartMovingAction() {
    if (SceneObject* screw =
            PlayEffectOn(idleEffectRoot ? *idleEffectRoot : GetOwner(), WeaponEffectType::AdditionalEffect))
        screw->transform.SetPosition(screwIdleLocalPosition);
    WeaponGeneralCollision::StartMovingAction();
}

void WildfireBase::DivideExplosionActivity() {
    IsDisablePhysic = true;
    ShowTrail(false);
    Run(StandUp());
}

void WildfireBase::ShowTrail(bool isShown) const {
    const WeaponEffect* effect = GetWeaponEffect();
    if (const Ref<SceneObject> trail = effect ? effect->GetTrail() : nullptr)
        trail->SetActive(isShown);
}

Task<> WildfireBase::StandUp() {
    // Brings the angle into -180 to 180 to avoid needless full turns: 350 becomes -10, so the turn
    // to 90 covers 100 degrees and takes 2 seconds at the default speed.
    const float start = std::remainder(GetWeaponAngle(), 360.0f);
    co_await Turn(start, 90, std::abs(90 - start) / rotationSpeed);
    PlayAudioEverywhere(WeaponSoundType::IdleSound);
    // Not awaited, because Hover loops until Dive ends it, and the division below would never be
    // reached.
    Run(Hover());
    WeaponGeneralCollision::DivideExplosionActivity();
    GetTransform().SetScale({1, 1, 1});
}

Task<> WildfireBase::Hover() {
    constexpr float Height = 50;
    // 50 physics steps are a full circle, so the projectile moves up and down once a second.
    constexpr float DegreesEachStep = 7.2f;
    const Vec3 lowest = GetPosition();
    _isHovering = true;
    for (float phase = 0; _isHovering; phase += DegreesEachStep) {
        // The height above the lowest point is 0 at phase 0 and 50 * (1 + 1) / 2 = 50 at phase
        // 180, so the motion starts without a jump.
        SetPosition(lowest + Vec3{0, Height * (1 - Cos(ToRadians(phase))) / 2, 0});
        co_await Wait(0);
    }
}

void WildfireBase::AfterDivideAction() {
    StopAudio(WeaponSoundType::IdleSound);
    const bool isDiving = GetWeaponLevel() >= 4;
    // A projectile that is to dive has to outlive its emission.
    if (Emission* emission = GetEmission())
        emission->mustDestroyParentAfterDivide = !isDiving;
    if (isDiving)
        Run(Dive());
}

// Makes the projectile dive at an enemy, or in a random direction if no enemy is near.
Task<> WildfireBase::Dive() {
    constexpr float TurnSeconds = 1;
    constexpr float VelocityRatio = 0.5f;
    // Ends the loop in Hover, which would otherwise go on setting the position against the physics
    // of the dive.
    _isHovering = false;
    const Tank* enemy = ChooseEnemyAround(GetPosition().x, radius);
    // Without an enemy, the angle lies within 30 degrees of straight down.
    const float angle =
        enemy ? GetAngleTo(enemy->GetTransform().GetWorldPosition()) : GetLevel().RandomFloat(-120, -60);
    if (enemy)
        SetWeaponFlyType(WeaponFlyType::Direct);
    co_await Turn(90, angle, TurnSeconds);
    IsDisablePhysic = false;
    ChangeMoveParametrs(angle, 0, VelocityRatio);
    ShowTrail(true);
}

void WildfireBase::BeforeDestroyActions() {
    PlayEffect(WeaponEffectType::OnExplosion);
}

}
