#include "battle/weapons/kinds/ground/Rupture.h"

#include "battle/weapons/base/WeaponDamage.h"
#include "foundation/extensions/ArrayExtension.h"

namespace GameFlow {

COMPONENT(Rupture)

Task<> Rupture::CorrosiveAction() {
    Vanish();
    for (int i = 0; i < damageApplyCounter; ++i) {
        Explode();
        PlayEffect(ArrayExtension::RandomObject(weaponEffectTypes));
        co_await Wait(coroosionDelay);
    }
    AddAdditionalEffectOnTerrain();
    co_await Wait(destroyDelay);
    SetNeedDestroy();
}

}
