#include "battle/weapons/kinds/drones/LightningDrone.h"

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

COMPONENT(LightningDrone)

void LightningDrone::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    _spawnObjectsCount =
        GetWeaponLevelUpgradeSettings()->GetSpawnObjects(GetWeaponLevel()).at(0).spawnWeaponCount;
}

void LightningDrone::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    Run(EmissionRoutine());
}

Task<> LightningDrone::EmissionRoutine() {
    const float seconds = droneFlightLength / droneSpeed;
    tweenScale->duration = seconds;
    tweenScale->Restart();
    co_await MoveBy({0, -droneFlightLength, 0}, seconds);
    for (int i = 0; i < _spawnObjectsCount; ++i) {
        CreateWeapon(i, *leftRayRoot, -90 + stepAngle * float(i));
        CreateWeapon(i, *rightRayRoot, -90 - stepAngle * float(i));
        co_await Wait(delayDivide);
    }
    Tween(*this).Scale(endDroneScale, Duration(seconds));
    co_await MoveBy({0, droneFlightLength, 0}, seconds);
    SetNeedDestroy();
}

void LightningDrone::CreateWeapon(int pair, const SceneObject& root, float angle) {
    Emit(*fallWeaponTemplate, root.transform.GetWorldPosition(), pair + 1)
        .SetStartMoveParametrs(angle, 0, 0, 0);
}

}
