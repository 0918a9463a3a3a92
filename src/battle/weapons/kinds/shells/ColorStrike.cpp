/*
 * Enlarges the projectile, its trail and its explosion damage side by side during the first
 * seconds of flight. The level only sets the limit for the damage. The trail and the damage are
 * optional: without a ribbon or a damage component, that part is left out.
 */
#include "battle/weapons/kinds/shells/ColorStrike.h"

#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "engine/render/Ribbon.h"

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
    const Ref<SceneObject> trail = effect ? effect->GetTrail() : nullptr;
    if (Ribbon* ribbon = trail ? trail->FindInChildren<Ribbon>() : nullptr)
        Run(Animate(scaleDuration, [this, ribbon = Ref<Ribbon>(*ribbon)](float share) {
            // The ribbon can disappear before the animation ends, so it is checked at each step.
            if (ribbon)
                ribbon->widthMultiplier = maxTrailScale * share;
        }));
    if (GetWeaponDamage())
        Run(Grow());
}

// The last increase may exceed the highest damage.
Task<> ColorStrike::Grow() {
    const Ref<WeaponDamage> damage = GetWeaponDamage();
    for (float seconds = 0; seconds < scaleDuration; seconds += damageMultiplyingDelta) {
        // Checked before each increase: with a limit of 30, a damage of 29 still grows to 31.9,
        // and then the task ends.
        if (damage->GetDamageInfo().explosionDamage >= _maxDamageValue)
            co_return;
        co_await Wait(damageMultiplyingDelta);
        // The component may have gone during the wait.
        if (!damage)
            co_return;
        DamageInfo info = damage->GetDamageInfo();
        info.explosionDamage *= timeDamageMultiplier;
        damage->SetDamageInfo(info);
    }
}

}
