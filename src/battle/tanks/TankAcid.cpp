/*
 * Keeps acid on a tank from the moment it is taken until its rounds run out. Take stores the round
 * and the acid; each later round change either ends the effect or sets _mustHurt, and OnFrame
 * deals the damage once the tank's team is aiming.
 */
#include "battle/tanks/TankAcid.h"

#include "battle/BattleWindow.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEffects.h"
#include "battle/WeaponOnTerrainInfo.h"
#include "battle/WeaponOnTerrainType.h"
#include "gameflow/LevelManager.h"

#include <utility>

namespace GameFlow {

COMPONENT(TankAcid)

namespace {

void ShowOnWindow(bool isActive) {
    if (BattleWindow* window = BattleWindow::Find())
        window->SetActiveHudEffectWithType(WeaponOnTerrainType::Acid, isActive);
}

}

void TankAcid::OnEnable() {
    Listen(Level::OnRoundChanged, &TankAcid::Level_OnRoundChanged);
}

Tank& TankAcid::GetTank() const {
    return GetOwner().Get<Tank>();
}

void TankAcid::Take(const std::shared_ptr<const WeaponOnTerrainInfo>& acid) {
    GetOwner().Get<TankEffects>().SetPlaying(TankEffect::Acid, true);
    GetTank().isUnderEffect = true;
    const int round = LevelManager::Instance().GetLevel()->GetRoundNumber();
    // Taking acid again in the round already stored keeps the earlier _acid; in another round the
    // count restarts with the new one.
    if (std::exchange(_startRound, round) != round)
        _acid = acid;
}

void TankAcid::Level_OnRoundChanged(int round) {
    if (!GetTank().isUnderEffect || round <= 1)
        return;
    // With acid taken in round 3 and a count of 2, round 4 still hurts (4 - 3 = 1) and round 5
    // ends it.
    if (!_acid || round - _startRound >= _acid->effectOnTerrainRoundCount)
        return WearOff();
    _mustHurt = true;
    if (GetTank().IsPlayerTank())
        ShowOnWindow(true);
}

void TankAcid::OnFrame() {
    if (_mustHurt && GetTank().IsTargetingTank())
        Hurt();
}

void TankAcid::Hurt() {
    _mustHurt = false;
    LevelManager::Instance().GetLevel()->ApplyHitBeforeTargeting(GetTank(), _acid->weaponOnTankDamageInfo,
                                                                 {.terrainWeaponInfo = _acid});
}

void TankAcid::WearOff() {
    GetTank().isUnderEffect = false;
    GetOwner().Get<TankEffects>().SetPlaying(TankEffect::Acid, false);
    if (GetTank().IsPlayerTank())
        ShowOnWindow(false);
}

}
