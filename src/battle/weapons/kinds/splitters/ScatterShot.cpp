/*
 * Repeats the inherited split from a coroutine and ends the projectile after the last pause.
 */
#include "battle/weapons/kinds/splitters/ScatterShot.h"

#include "battle/weapons/base/Emission.h"

namespace GameFlow {

COMPONENT(ScatterShot)

void ScatterShot::DivideExplosionActivity() {
    ShakeCamera();
    Run(ActivationRoutine());
}

Task<> ScatterShot::ActivationRoutine() {
    for (int i = 0; i < ForLevel(1, secondLevelActivationCount, fourthLevelActivationCount); ++i) {
        WeaponGeneral::DivideExplosionActivity();
        // With the default this waits 0.4 * 0.5 = 0.2 seconds.
        co_await Wait(0.4f * delayBetweenActivations);
        // Raised after each split, so the second one gets 0.05 more and the third 0.1.
        if (Emission* emission = GetEmission())
            emission->newVelocityRatio += 0.05f;
    }
    SetNeedDestroy();
}

}
