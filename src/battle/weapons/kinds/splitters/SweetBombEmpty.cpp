#include "battle/weapons/kinds/splitters/SweetBombEmpty.h"

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

COMPONENT(SweetBombEmpty)

void SweetBombEmpty::ExplosionActions() {
    GetWeaponDamage()->Explode();
    if (SceneObject* effect = PlayEffect(WeaponEffectType::OnExplosion)) {
        const float size = 0.4f + float(DivideNumber) / explosionSizeDecreaseCoeff;
        effect->transform.SetScale(effect->transform.GetScale() * size);
    }
    SetNeedDestroy();
}

}
