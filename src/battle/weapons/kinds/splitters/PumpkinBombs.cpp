#include "battle/weapons/kinds/splitters/PumpkinBombs.h"

#include "battle/weapons/base/Emission.h"

namespace GameFlow {

COMPONENT(PumpkinBombs)

void PumpkinBombs::ActivationActivity() {
    if (std::exchange(IsDisablePhysic, true))
        return;
    IncreaseDecreaseTerrain();
    ExplosionActions();
    Run(Hiccup());
}

Task<> PumpkinBombs::Hiccup() {
    for (int i = 0; i < AtLevel(splits); ++i) {
        WeaponGeneral::ActivationActivity();
        GetEmission()->newVelocityRatio += velocityIncreaseDelta;
        co_await Wait(timeForEmission);
    }
    SetNeedDestroy();
}

}
