#include "battle/weapons/kinds/ground/Rupture.h"

#include "battle/weapons/base/WeaponDamage.h"
#include "foundation/extensions/ArrayExtension.h"

namespace GameFlow {

COMPONENT(Rupture)

Task<> Rupture::CorrosiveAction() {
    Vanish();
    for (int i = 0; i < AtLevel(levelSetting); ++i) {
        co_await Wait(coroosionDelay);
        GetWeaponDamage()->Explode();
        PlayEffect(ArrayExtension::RandomObject(weaponEffectTypes));
    }
    co_await End();
}

}
