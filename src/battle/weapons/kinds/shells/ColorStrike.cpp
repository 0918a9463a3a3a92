#include "battle/weapons/kinds/shells/ColorStrike.h"

#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffect.h"

namespace GameFlow {

COMPONENT(ColorStrike)

void ColorStrike::WeaponLevelActivity() {
    WeaponGeneralCollision::WeaponLevelActivity();
    _maxDamageValue = AtLevel(levelSettings).maxDamage;
}

void ColorStrike::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    Tween(*this).Scale(largestScale, Duration(scaleDuration)).Ease(OutSine);
    const WeaponEffect* effect = GetWeaponEffect();
    if (const Ref<SceneObject> trail = effect ? effect->GetTrail() : nullptr)
        Tween(*trail).Scale(maxTrailScale, Duration(scaleDuration));
    if (GetWeaponDamage())
        Run(Grow());
}

// The last increase may exceed the highest damage.
Task<> ColorStrike::Grow() {
    const Ref<WeaponDamage> damage = GetWeaponDamage();
    for (float seconds = 0; seconds < scaleDuration; seconds += damageMultiplyingDelta) {
        if (damage->GetDamageInfo().explosionDamage >= _maxDamageValue)
            co_return;
        co_await Wait(damageMultiplyingDelta);
        if (!damage)
            co_return;
        DamageInfo info = damage->GetDamageInfo();
        info.explosionDamage *= timeDamageMultiplier;
        damage->SetDamageInfo(info);
    }
}

}
