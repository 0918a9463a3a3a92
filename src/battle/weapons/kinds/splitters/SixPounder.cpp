/*
 * Fires the first volley at once and also waits after the last: with the defaults the projectile
 * ends after about 6 * 0.15 = 0.9 seconds.
 */
#include "battle/weapons/kinds/splitters/SixPounder.h"

namespace GameFlow {

COMPONENT(SixPounder)

void SixPounder::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    Run(Fire());
}

Task<> SixPounder::Fire() {
    for (int i = 0; i < AtLevel(levelSettings).numberOfQueues; ++i) {
        BurstFireActivity();
        co_await Wait(timeBetweenQueues);
    }
    SetNeedDestroy();
}

}
