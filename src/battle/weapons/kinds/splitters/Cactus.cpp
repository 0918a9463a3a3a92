/*
 * Checks on each update whether something is close ahead or, after a delay, below, and then
 * splits.
 */
#include "battle/weapons/kinds/splitters/Cactus.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(Cactus)

void Cactus::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    // By default the check below begins after 0.4 seconds.
    Later(0.4f * checkHieghtActivationDelay, [this] { _isNeedCheckHeight = true; });
}

void Cactus::UpdateWeapon(float deltaTime) {
    WeaponGeneralCollision::UpdateWeapon(deltaTime);
    if (IsNeedDestroy())
        return;
    const bool isLow =
        _isNeedCheckHeight && GetCollidePosition(CollideObjectType::All, activationHieght, -90);
    // The check along the trajectory has no delay and works from the start.
    if (!isLow && !GetCollidePosition(CollideObjectType::All, activateDistanceOnFlyingTrajectory))
        return;
    DivideExplosionActivity();
    PlayEffect(WeaponEffectType::OnActivate);
}

}
