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
    if (const auto* settings = GetOwner().Find<DiscoBallUpgradeSettings>())
        turnsCount = settings->GetSettings(GetWeaponLevel()).turnsCount;
}

void DiscoBallEmpty::PhysicActivity() {
    Run(Dance());
}

Task<> DiscoBallEmpty::Dance() {
    const bool isFromLeft = DivideNumber % 2 != 0;
    float start = isFromLeft ? startAngleOffset - 180 : -startAngleOffset;
    float end = isFromLeft ? -startAngleOffset : startAngleOffset - 180;
    SetWeaponAngle(start);
    PlayEffectOn(GetOwner(), WeaponEffectType::AdditionalEffect);
    _onTerrainHitEffect = PlayEffectOn(GetOwner(), WeaponEffectType::SecondAdditionalEffect);
    co_await Wait(laserEnableDelay);
    _isActive = true;
    for (int sweep = 0; sweep <= turnsCount; ++sweep) {
        co_await Turn(start, end, sweepSeconds);
        std::swap(start, end);
    }
    _isActive = false;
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
    for (const Ref<Tank>& tank : FindTanksOnRay(Vec2{1, 0}.GetRotated(GetWeaponAngle()), rayLength))
        HitAgain(tank, damagePeriod);
    if (const auto end =
            _onTerrainHitEffect ? GetCollidePosition(CollideObjectType::All, rayLength) : std::nullopt)
        _onTerrainHitEffect->transform.SetWorldPosition(*end);
}

void DiscoBallEmpty::BeforeDestroyActions() {
    if (_onTerrainHitEffect)
        WeaponEffect::MoveEffectAndDestroy(*_onTerrainHitEffect);
}

}
