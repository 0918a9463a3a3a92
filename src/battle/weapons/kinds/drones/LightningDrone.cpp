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

// Down, or up again.
Task<> LightningDrone::SetTween(bool isInverse) {
    tweenScale->duration = droneFlightLength / droneSpeed;
    if (isInverse) {
        tweenScale->beginScale = tweenScale->GetCurrentScale();
        tweenScale->endScale = endDroneScale;
        tweenScale->SwitchOffCurve();
    }
    tweenScale->Restart();
    return MoveBy({0, isInverse ? droneFlightLength : -droneFlightLength, 0}, tweenScale->duration);
}

Task<> LightningDrone::EmissionRoutine() {
    co_await SetTween(false);
    for (int i = 0; i < _spawnObjectsCount; ++i) {
        CreateWeapon(i, *leftRayRoot, -90 + stepAngle * float(i));
        CreateWeapon(i, *rightRayRoot, -90 - stepAngle * float(i));
        co_await Wait(delayDivide);
    }
    co_await SetTween(true);
    SetNeedDestroy();
}

void LightningDrone::CreateWeapon(int pair, const SceneObject& root, float angle) {
    Emit(*fallWeaponTemplate, root.transform.GetWorldPosition(), pair + 1)
        .SetStartMoveParametrs(angle, 0, 0, 0);
}

}
