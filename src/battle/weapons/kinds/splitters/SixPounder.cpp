#include "battle/weapons/kinds/splitters/SixPounder.h"

namespace GameFlow {

COMPONENT(SixPounder)

void SixPounder::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    Run(Fire());
}

Task<> SixPounder::Fire() {
    for (int i = 0; i < AtLevel(levelSettings); ++i) {
        co_await Wait(timeBetweenQueues);
        BurstFireActivity();
    }
}

}
