#include "battle/weapons/kinds/rays/IrradiationEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponSoundType.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(IrradiationEmpty)

void IrradiationEmpty::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    rayDirection->transform.SetPosition({AtLevel(levelSettings).rayLength, 0, 0});
}

void IrradiationEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    PlayEffectOn(GetOwner(), AtLevel(levelSettings).laserEffect);
    PlayEffectOn(GetOwner(), WeaponEffectType::SecondIdleEffect);
    CollectPoints();
    Run(Fall());
}

void IrradiationEmpty::CollectPoints() {
    constexpr float Distance = 160;
    const float side = DivideNumber % 2 == 0 ? -1 : 1;
    for (float x = Distance; x < AtLevel(levelSettings).rayLength; x += Distance)
        _points.push_back(GetSurfacePosition(GetPosition().x + side * x));
}

Task<> IrradiationEmpty::Fall() {
    co_await Wait(startRotationDelay);
    PlayAudio(WeaponSoundType::IdleSound);
    const LevelSettings settings = AtLevel(levelSettings);
    co_await Turn(90, DivideNumber % 2 == 0 ? 90 + settings.angle : 90 - settings.angle,
                  settings.speedPerAngle * settings.angle);
    co_await Wait(destroyDelay);
    SetNeedDestroy();
}

void IrradiationEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (IsNeedDestroy())
        return;
    LayRadiation();
    const Vec2 way = (rayDirection->transform.GetWorldPosition() - GetPosition()).GetFlat();
    for (const Ref<Tank>& tank : FindTanksOnRay(way, way.GetLength()))
        if (!std::ranges::count(tanksWithPeriodicDamage, tank))
            HitAgain(tank, damagePeriod);
}

// Where it has passed already, it is closer to the ground than the point.
void IrradiationEmpty::LayRadiation() {
    const float fallen = std::abs(std::remainder(GetWeaponAngle() - 90, 360.0f));
    std::erase_if(_points, [&](const Vec3& point) {
        const float angle = (point - GetPosition()).GetFlat().GetAngle();
        const bool isPassed = std::abs(std::remainder(angle - 90, 360.0f)) <= fallen;
        if (isPassed)
            LayOnTerrain(point);
        return isPassed;
    });
}

void IrradiationEmpty::BeforeDestroyActions() {
    if (IsLastInSequence && ParentWeapon)
        ParentWeapon->SetNeedDestroy();
}

}
