#include "battle/tanks/TankShieldBarrier.h"

#include "battle/BattleWindow.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(TankShieldBarrier)

namespace {

constexpr float LargerPerLevel = 0.06f;

}

void TankShieldBarrier::OnEnable() {
    Level::OnRoundChanged.Add(this, &TankShieldBarrier::Level_OnRoundChanged);
}

void TankShieldBarrier::OnDisable() {
    Level::OnRoundChanged.Remove(this, &TankShieldBarrier::Level_OnRoundChanged);
}

void TankShieldBarrier::SetShieldBarrier(Tank& owner, int startRound, int roundsCount, int healthPoints,
                                         float radius, int weaponLevel) {
    OwnerTank = owner;
    StartRound = startRound;
    RoundCount = roundsCount;
    ShieldBarrierHealthPointsProtection = healthPoints;
    ShieldBarrierRadius = radius;
    const float size = 1 + LargerPerLevel * float(weaponLevel);
    GetTransform().SetScale({size, size, 1});
}

void TankShieldBarrier::ApplyDamage(int damage) {
    ShieldBarrierHealthPointsProtection -= damage;
    if (hitEffect && OwnerTank)
        Instantiate(*hitEffect, *OwnerTank->GetOwner().GetParent(), GetTransform().GetWorldPosition());
    if (ShieldBarrierHealthPointsProtection <= 0)
        Remove();
}

void TankShieldBarrier::Level_OnRoundChanged(int round) {
    if (StartRound + RoundCount >= round || !OwnerTank)
        return;
    Tank& owner = *OwnerTank;
    Remove();
    owner.UnFreeze(FreezeType::DecreaseSpeed);
    owner.UnFreeze(FreezeType::CantMove);
    if (BattleWindow* window = owner.IsPlayerTank() ? BattleWindow::Find() : nullptr)
        window->SetActiveHudShieldBarrier(false);
}

void TankShieldBarrier::Remove() {
    if (OwnerTank)
        OwnerTank->tankShieldBarrier = nullptr;
    EffectsOnTerrainManager::Instance().RemoveShieldBarrier(*this);
}

}
