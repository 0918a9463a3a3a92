#include "battle/weapons/kinds/shells/ColorStrike.h"

#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

COMPONENT(ColorStrike)

void ColorStrike::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    Tween(*this).Scale(largestScale, Duration(scaleDuration)).Ease(OutSine);
    Run(Grow());
}

Task<> ColorStrike::Grow() {
    WeaponDamage& damage = *GetWeaponDamage();
    const float most = AtLevel(levelSettings);
    float seconds = 0;
    while (seconds < scaleDuration && damage.damageInfo.explosionDamage * damage.multiplier < most) {
        co_await Wait(damageMultiplyingDelta);
        seconds += damageMultiplyingDelta;
        damage.multiplier *= timeDamageMultiplier;
    }
}

}
