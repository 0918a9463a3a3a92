#include "battle/tanks/TankDefensiveProtocol.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(TankDefensiveProtocol)

void TankDefensiveProtocol::OnEnable() {
    Level::OnRoundChanged.Add(this, &TankDefensiveProtocol::Level_OnRoundChanged);
}

void TankDefensiveProtocol::OnDisable() {
    Level::OnRoundChanged.Remove(this, &TankDefensiveProtocol::Level_OnRoundChanged);
}

void TankDefensiveProtocol::SetTankDefensiveProtocolOn(Tank& owner, int startRound, int roundCount,
                                                       float damageDecreasePercent) {
    OwnerTank = owner;
    StartRound = startRound;
    RoundCount = roundCount;
    DamageDecreasePercent = damageDecreasePercent;
}

void TankDefensiveProtocol::Level_OnRoundChanged(int round) {
    if (StartRound + RoundCount >= round)
        return;
    if (OwnerTank)
        OwnerTank->tankDefensiveProtocol = nullptr;
    GetOwner().Destroy();
}

void TankDefensiveProtocol::OnAfterFrame() {
    GetTransform().SetWorldRotation(0);
}

}
