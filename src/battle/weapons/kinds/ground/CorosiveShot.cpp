#include "battle/weapons/kinds/ground/CorosiveShot.h"

namespace GameFlow {

COMPONENT(CorosiveShot)

void CorosiveShot::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    ExplosionActions();
    Run(CorrosiveAction());
}

Task<> CorosiveShot::CorrosiveAction() {
    Vanish();
    for (int i = 0; i < AtLevel(levelSetting); ++i) {
        co_await Wait(coroosionDelay);
        PlayAudio(WeaponSoundType::AdditionalSound);
        ExplosionActions();
    }
    co_await End();
}

Task<> CorosiveShot::End() {
    LayOnTerrain();
    LayOnTerrainAside(additionalEffectCount, distanceeBetweenAdditionalEffect);
    co_await Wait(destroyDelay);
    SetNeedDestroy();
}

}
