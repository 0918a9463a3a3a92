#include "battle/weapons/kinds/drones/LightningDrone.h"

#include "battle/weapons/base/WeaponSoundType.h"
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

COMPONENT(LightningDrone)

void LightningDrone::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    SetWeaponAngle(0);
    Run(EmissionRoutine());
}

Task<> LightningDrone::EmissionRoutine() {
    const float seconds = droneFlightLength / droneSpeed;
    tweenScale->duration = seconds;
    tweenScale->Restart();
    co_await MoveBy({0, -droneFlightLength, 0}, seconds);
    for (int i = 0; i < int(GetEmittedObjects().size()); ++i) {
        CreateWeapon(i, *leftRayRoot, -90 - stepAngle * float(i));
        CreateWeapon(i, *rightRayRoot, -90 + stepAngle * float(i));
        PlayAudio(WeaponSoundType::AdditionalSound);
        co_await Wait(delayDivide);
    }
    Tween(*this).Scale(endDroneScale, Duration(seconds));
    co_await MoveBy({0, droneFlightLength, 0}, seconds);
    SetNeedDestroy();
}

void LightningDrone::CreateWeapon(int pair, const SceneObject& root, float angle) {
    Emit(*GetEmittedObjects()[std::size_t(pair)], root.transform.GetWorldPosition(), pair + 1)
        .SetStartMoveParametrs(angle, 0, 0, 0.35f);
}

}
