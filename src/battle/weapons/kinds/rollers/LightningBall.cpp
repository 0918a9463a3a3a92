/*
 * Takes the ball's rolling distance from the settings of the weapon's level, and adds two effects
 * to its trail root when it starts to move.
 */
#include "battle/weapons/kinds/rollers/LightningBall.h"

#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/rollers/LightningBallUpgradeSettings.h"

namespace GameFlow {

COMPONENT(LightningBall)

namespace {

constexpr float EFFECT_Z_OFFSET = -20;

}

void LightningBall::WeaponLevelActivity() {
    HeavyRoller::WeaponLevelActivity();
    // Set after the base call, so that the distance from the upgrade settings is the one that
    // remains.
    movingDistance =
        GetOwner().Get<LightningBallUpgradeSettings>().GetSettings(GetWeaponLevel()).movingDistance;
}

void LightningBall::StartMovingAction() {
    HeavyRoller::StartMovingAction();
    SetPosition(GetPosition() + Vec3{0, 0, EFFECT_Z_OFFSET});
    PlayEffectOn(GetTrailRoot(), WeaponEffectType::AdditionalEffect);
    PlayEffectOn(GetTrailRoot(), WeaponEffectType::SecondAdditionalEffect);
}

}
