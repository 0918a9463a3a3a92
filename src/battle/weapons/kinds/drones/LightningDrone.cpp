/*
 * Works as a chain of callbacks. PhysicActivity() starts the way down, the end of that starts
 * EmissionRoutine(), and after the last pair the way back begins, whose end destroys the drone.
 * WeaponLevelActivity() has to run before the emission, as the number of pairs is 0 until then.
 */
#include "battle/weapons/kinds/drones/LightningDrone.h"

#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

COMPONENT(LightningDrone)

void LightningDrone::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    // Only the first entry of the level's spawn objects sets the number of pairs.
    _spawnObjectsCount =
        GetWeaponLevelUpgradeSettings()->GetSpawnObjects(GetWeaponLevel()).at(0).spawnWeaponCount;
}

void LightningDrone::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    SetTween(false);
}

// Moves the drone down, or up again if isInverse is true.
void LightningDrone::SetTween(bool isInverse) {
    // Length divided by speed gives seconds, 200 / 250 = 0.8 by default. Both tweens share it, so
    // that size and position change in step.
    tweenPosition->duration = tweenScale->duration = droneFlightLength / droneSpeed;
    if (isInverse) {
        tweenPosition->SetBeginState(0, [this](ITweener&) { SetNeedDestroy(); });
        // Starts from the size that the drone has now, so that it doesn't jump.
        tweenScale->beginScale = tweenScale->GetCurrentScale();
        tweenScale->endScale = endDroneScale;
        tweenScale->SwitchOffCurve();
    } else {
        tweenPosition->beginPosition = GetTransform().GetPosition();
        tweenPosition->endPosition = tweenPosition->beginPosition - Vec3{0, droneFlightLength, 0};
        tweenPosition->Restart(0, [this](ITweener&) { Run(EmissionRoutine()); });
    }
    tweenScale->Restart();
}

Task<> LightningDrone::EmissionRoutine() {
    for (int i = 0; i < _spawnObjectsCount; ++i) {
        // With a stepAngle of 10, pair 0 gets -90 twice, pair 1 gets -80 and -100, and pair 2 gets
        // -70 and -110. The left piece leans to the right and the right one to the left.
        CreateWeapon(i, *leftRayRoot, -90 + stepAngle * float(i));
        CreateWeapon(i, *rightRayRoot, -90 - stepAngle * float(i));
        // Waits after the last pair too, so the drone stays down for another delayDivide before it
        // rises.
        co_await Wait(delayDivide);
    }
    SetTween(true);
}

void LightningDrone::CreateWeapon(int pair, const SceneObject& root, float angle) {
    Emit(*fallWeaponTemplate, root.transform.GetWorldPosition(), pair + 1)
        .SetStartMoveParametrs(angle, 0, 0, 0);
}

}
