/*
 * Explodes, then picks one of two effects by whether DivideNumber is even, and scales it by that
 * number before the piece is removed.
 */
#include "battle/weapons/kinds/splitters/SweetBombEmpty.h"

#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(SweetBombEmpty)

void SweetBombEmpty::ExplosionActions() {
    Explode();
    const bool isEven = DivideNumber % 2 == 0;
    if (SceneObject* effect = PlayEffect(isEven ? WeaponEffectType::AdditionalEffect
                                                : WeaponEffectType::SecondAdditionalEffect)) {
        // With the default coefficient of 10, piece 5 shows its effect at half scale and piece 20
        // at double scale.
        const float size = float(DivideNumber) / explosionSizeDecreaseCoeff;
        effect->transform.SetScale(effect->transform.GetScale() * size);
    }
    SetNeedDestroy();
}

}
