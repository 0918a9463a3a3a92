/*
 * Replaces the timed part of CorosiveShot. Each explosion here comes before its wait, so the first
 * one does not lag behind the landing.
 */
#include "battle/weapons/kinds/ground/Rupture.h"

#include "foundation/extensions/ArrayExtension.h"

namespace GameFlow {

COMPONENT(Rupture)

Task<> Rupture::CorrosiveAction() {
    ClearEffects();
    Vanish();
    for (int i = 0; i < damageApplyCounter; ++i) {
        ExplosionActions();
        PlayEffect(ArrayExtension::RandomObject(weaponEffectTypes));
        co_await Wait(coroosionDelay);
    }
    co_await Wait(destroyDelay);
    SetNeedDestroy();
    AddAdditionalEffectOnTerrain();
}

}
