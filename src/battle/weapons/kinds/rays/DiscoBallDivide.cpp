/*
 * Counts the rays that have ended and, once the count equals the number of emitted objects, lets
 * the ball rise and destroys it after beforeDeathDelay.
 */
#include "battle/weapons/kinds/rays/DiscoBallDivide.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/kinds/rays/DiscoBallEmpty.h"

namespace GameFlow {

COMPONENT(DiscoBallDivide)

void DiscoBallDivide::OnEnable() {
    Listen(DiscoBallEmpty::OnDeathOccurred, &DiscoBallDivide::DiscoBallEmpty_OnDeathOccurred);
}

void DiscoBallDivide::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    PlayEffectOn(propellerRoot ? *propellerRoot : GetOwner(), WeaponEffectType::AdditionalEffect);
}

void DiscoBallDivide::DivideExplosionActivity() {
    WeaponGeneral::DivideExplosionActivity();
    PlayAudio(WeaponSoundType::OnDivide);
}

void DiscoBallDivide::DiscoBallEmpty_OnDeathOccurred() {
    // With three emitted rays, the first two events only raise the count, and the third one starts
    // the rise.
    if (++_disabledChildsCount != int(GetEmittedObjects().size()))
        return;
    // Starts from rest and accelerates straight up, for which physics has to be on.
    ChangeMoveParametrs(90, 0, 0, riseSpeed);
    IsDisablePhysic = false;
    if (shell)
        shell->transform.SetRotation(shell->transform.GetRotation() + 180);
    StopAudio(WeaponSoundType::OnDivide);
    Later(beforeDeathDelay, [this] { SetNeedDestroy(); });
}

}
