/*
 * Runs the base class's division and the sweep of the barrel side by side. Each
 * AssaultDronesInBarrel that it emits gets a pointer back to this drone, follows the barrel
 * through it, and calls WeaponInBarrelOnDivideFinish when its own division is over. That call ends
 * the hovering and sends the drone up or down.
 */
#include "battle/weapons/kinds/strikes/AssaultDronesFirstDevide.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/kinds/strikes/AssaultDronesInBarrel.h"

#include <cmath>

namespace GameFlow {

COMPONENT(AssaultDronesFirstDevide)

void AssaultDronesFirstDevide::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    PlayAudio(WeaponSoundType::IdleSound);
}

void AssaultDronesFirstDevide::UpdateWeapon(float deltaTime) {
    WeaponGeneralCollision::UpdateWeapon(deltaTime);
    if (GetPosition().y >= _leaveHeight)
        SetNeedDestroy();
}

void AssaultDronesFirstDevide::DivideExplosionActivity() {
    WeaponGeneralCollision::DivideExplosionActivity();
    Run(Sweep());
}

void AssaultDronesFirstDevide::ChildEmitAction(WeaponGeneral& child) {
    if (auto* weapon = child.As<AssaultDronesInBarrel>())
        weapon->ParentAssaultDrone = this;
}

Task<> AssaultDronesFirstDevide::Sweep() {
    return Animate(
        actionDuration,
        [this](float share) {
            // Rises from 0 to 1 at half time and falls back to 0. With the defaults, the barrel
            // turns from -102 to -78 degrees and back to -102.
            const float there = 1 - std::abs(2 * share - 1);
            const float angle = startAngle + spreadAngle * (there - 0.5f);
            // For a mirrored drone, 180 - angle swaps left and right: -102 becomes 282, which is
            // the same direction as -78.
            barrel->transform.SetWorldRotation(IsMirrored() ? 180 - angle : angle);
        });
}

void AssaultDronesFirstDevide::WeaponInBarrelOnDivideFinish() {
    IsDisablePhysic = false;
    // From level 4 on the drone flies straight down, at lower levels straight up.
    if (GetWeaponLevel() >= 4)
        return ChangeMoveParametrs(-90, 0, 0.3f);
    ChangeMoveParametrs(90, 0, 0.4f);
    _leaveHeight = GetPosition().y + activateHeight;
}

}
