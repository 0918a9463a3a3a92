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
    tweenScale->duration = droneFlightLength / droneSpeed;
    tweenScale->Restart();
    co_await Climb(-droneSpeed);
    for (int i = 0; i < int(GetEmittedObjects().size()); ++i) {
        CreateWeapon(i, *leftRayRoot, -90 - stepAngle * float(i));
        CreateWeapon(i, *rightRayRoot, -90 + stepAngle * float(i));
        PlayAudio(WeaponSoundType::AdditionalSound);
        co_await Wait(delayDivide);
    }
    Tween(*this).Scale(endDroneScale, Duration(droneFlightLength / droneSpeed));
    co_await Climb(droneSpeed);
    SetNeedDestroy();
}

void LightningDrone::CreateWeapon(int pair, const SceneObject& root, float angle) {
    Emit(*GetEmittedObjects()[std::size_t(pair)], root.transform.GetWorldPosition(), pair + 1)
        .SetStartMoveParametrs(angle, 0, 0, 0.35f);
}

Task<> LightningDrone::Climb(float speed) {
    for (float way = 0; way < droneFlightLength; way += droneSpeed * float(Time::Step)) {
        SetPosition(GetPosition() + Vec3{0, speed * float(Time::Step), 0});
        co_await Wait(0);
    }
}

}
