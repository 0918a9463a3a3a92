#include "battle/weapons/kinds/splitters/SixPounder.h"

namespace GameFlow {

COMPONENT(SixPounder)

void SixPounder::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    Run(Fire());
}

// Not at once: the first one would fall on its own tank.
Task<> SixPounder::Fire() {
    for (int i = 0; i < AtLevel(levelSettings).numberOfQueues; ++i) {
        co_await Wait(timeBetweenQueues);
        BurstFireActivity();
    }
    SetNeedDestroy();
}

void SixPounder::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
}

}
