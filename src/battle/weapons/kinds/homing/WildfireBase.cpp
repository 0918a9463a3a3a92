#include "battle/weapons/kinds/homing/WildfireBase.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponFlyType.h"
#include "battle/weapons/base/WeaponSoundType.h"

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
    if (WeaponEffect* effect = GetWeaponEffect())
        effect->ClearTrail();
    Run(StandUp());
}

Task<> WildfireBase::StandUp() {
    constexpr float HoverHeight = 50;
    co_await TurnTo(90, std::abs(std::remainder(90 - GetWeaponAngle(), 360.0f)) / rotationSpeed);
    PlayAudio(WeaponSoundType::IdleSound);
    if (SceneObject* shell = GetOwner().FindChild("Shell"))
        Tween(*shell).Position(shell->transform.GetPosition() + Vec3{HoverHeight, 0, 0}, 0.5s).Yoyo();
    WeaponGeneralCollision::DivideExplosionActivity();
}

Task<> WildfireBase::TurnTo(float angle, float seconds) {
    const float start = GetWeaponAngle();
    co_await Turn(start, start + std::remainder(angle - start, 360.0f), seconds);
}

void WildfireBase::AfterDivideAction() {
    StopAudio(WeaponSoundType::IdleSound);
    const bool isDiving = GetWeaponLevel() >= 4;
    if (Emission* emission = GetEmission())
        emission->mustDestroyParentAfterDivide = !isDiving;
    if (isDiving)
        Run(Dive());
}

// Without anybody below it falls somewhere.
Task<> WildfireBase::Dive() {
    constexpr float TurnSeconds = 0.5f;
    constexpr float VelocityRatio = 0.5f;
    const Tank* enemy = ChooseEnemyAround(GetPosition().x, radius);
    const float angle = enemy ? GetAngleTo(enemy->GetCenterPoint()) : GetLevel().RandomFloat(-120, -60);
    if (enemy)
        SetWeaponFlyType(WeaponFlyType::Direct);
    co_await TurnTo(angle, TurnSeconds);
    actionType = WeaponActionType::None;  // From now on it is a shell like others.
    IsDisablePhysic = false;
    ChangeMoveParametrs(angle, 0, VelocityRatio);
}

void WildfireBase::BeforeDestroyActions() {
    PlayEffect(WeaponEffectType::OnExplosion);
}

}
