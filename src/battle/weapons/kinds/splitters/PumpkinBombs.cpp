/*
 * Explodes on activation and schedules several inherited activations, which throw the pieces.
 * AfterDivideAction counts the finished throws; that count sets the speed of the next throw and
 * tells when the pumpkin may go.
 */
#include "battle/weapons/kinds/splitters/PumpkinBombs.h"

#include "battle/weapons/base/Emission.h"
#include "battle/weapons/kinds/splitters/PumpkinBombsLevelUpgradeSettings.h"

namespace GameFlow {

COMPONENT(PumpkinBombs)

void PumpkinBombs::ActivationActivity() {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    const auto* settings = GetOwner().Find<PumpkinBombsLevelUpgradeSettings>();
    if (!settings || !GetEmission())
        return;
    _activationTactsCount = settings->GetSettings(GetWeaponLevel()).activationTaсtsCount;
    // Saved once, so that each throw adds to the original ratio and not to an already raised one.
    // The third throw gets 0.08 * 2 = 0.16 more.
    const float velocityRatio = GetEmission()->newVelocityRatio;
    // The first throw has no delay; with the defaults the others follow after 0.5 and 1 second.
    for (int i = 0; i < _activationTactsCount; ++i)
        Later(timeForEmission * float(i), [=, this] { ThrowPieces(velocityRatio); });
}

void PumpkinBombs::ThrowPieces(float velocityRatio) {
    if (Emission* emission = GetEmission())
        emission->newVelocityRatio = velocityRatio + velocityIncreaseDelta * float(_dividedElementsCount);
    WeaponGeneral::ActivationActivity();
}

void PumpkinBombs::AfterDivideAction() {
    // The flag stays false until the last throw, or the pumpkin would vanish before the remaining
    // ones.
    GetEmission()->mustDestroyParentAfterDivide = ++_dividedElementsCount == _activationTactsCount;
}

}
