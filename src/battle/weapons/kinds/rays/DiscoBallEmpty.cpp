/*
 * Replaces the single shot of RailGun with a ray that sweeps. PhysicActivity starts SweepToAndFro,
 * which turns the weapon between two angles, while UpdateWeapon casts the ray at the current angle
 * as long as _isActive is set. SwitchOff ends both the harm and the effects, after the last sweep
 * or before destruction. OnDisable raises the static event that tells DiscoBallDivide that a ray
 * is gone.
 */
#include "battle/weapons/kinds/rays/DiscoBallEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/rays/DiscoBallUpgradeSettings.h"

namespace GameFlow {

COMPONENT(DiscoBallEmpty)

void DiscoBallEmpty::OnDisable() {
    OnDeathOccurred();
}

void DiscoBallEmpty::WeaponLevelActivity() {
    RailGun::WeaponLevelActivity();
    // Without settings on the object, the ray keeps its own turnsCount.
    if (const auto* settings = GetOwner().Find<DiscoBallUpgradeSettings>())
        turnsCount = settings->GetSettings(GetWeaponLevel()).turnsCount;
}

void DiscoBallEmpty::PhysicActivity() {
    IsDisablePhysic = true;
    Run(SweepToAndFro());
}

Task<> DiscoBallEmpty::SweepToAndFro() {
    const float side = DivideNumber % 2 != 0 ? 1 : -1;
    // With an offset of 10, an even ray at angle 0 sweeps from -10 to -170, and an odd one at 180
    // sweeps from 190 to 350.
    float start = GetWeaponAngle() + side * startAngleOffset;
    float end = start + side * (180 - 2 * startAngleOffset);
    SetWeaponAngle(start);
    _rayEffect = PlayEffectOn(GetOwner(), WeaponEffectType::AdditionalEffect);
    _onTerrainHitEffect = PlayEffectOn(GetOwner(), WeaponEffectType::SecondAdditionalEffect);
    co_await Wait(laserEnableDelay);
    _isActive = true;
    // The first sweep comes before any turning back, so 2 turns make 3 sweeps, and 0 turns still
    // make one.
    for (int sweep = 0; sweep <= turnsCount; ++sweep) {
        co_await Turn(start, end, sweepSeconds);
        std::swap(start, end);
    }
    SwitchOff();
    PlayEffectOn(GetOwner(), WeaponEffectType::ThirdAdditionalEffect);
    co_await Wait(laserDisableDelay);
    SetNeedDestroy();
}

void DiscoBallEmpty::UpdateWeapon(float deltaTime) {
    RailGun::UpdateWeapon(deltaTime);
    if (_isActive && !IsNeedDestroy())
        RecalculateRay();
}

void DiscoBallEmpty::RecalculateRay() {
    const Ray ray = CastRay(CollideObjectType::All, GetWeaponAngle());
    for (const Ref<Tank>& tank : ray.tanks)
        Sting(tank, tank->GetTransform().GetWorldPosition());
    if (_onTerrainHitEffect && !ray.points.empty())
        _onTerrainHitEffect->transform.SetWorldPosition(ray.points.front());
}

void DiscoBallEmpty::SwitchOff() {
    _isActive = false;
    // The exchange empties both fields, so when BeforeDestroyActions calls this again after a full
    // run, no effect is handled twice.
    for (const Ref<SceneObject>& effect :
         {std::exchange(_rayEffect, {}), std::exchange(_onTerrainHitEffect, {})})
        if (effect)
            WeaponEffect::MoveEffectAndDestroy(*effect);
}

}
