/*
 * Does its whole work at the start of its movement: it puts a protection on the owner's tank and
 * then asks for its own removal. The protection is an object of its own, created under the tank's
 * scene object, so it doesn't depend on the weapon.
 */
#include "battle/weapons/kinds/support/DefensiveProtocol.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankDefensiveProtocol.h"

namespace GameFlow {

COMPONENT(DefensiveProtocol)

int DefensiveProtocol::GetRoundCount() const {
    return AtLevel(std::vector{firstLevelRoundCount, secondLevelRoundCount, thirdLevelRoundCount,
                               fourthLevelRoundCount, fiveLevelRoundCount});
}

void DefensiveProtocol::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    SetDefenseProtocolOnTank();
    SetNeedDestroy();
}

// Needs a tankOwner.
void DefensiveProtocol::SetDefenseProtocolOnTank() const {
    Tank& tank = *tankOwner;
    // A tank that still has a protection gets no second one. The existing object is set again,
    // counted from the current round.
    if (!tank.tankDefensiveProtocol)
        tank.tankDefensiveProtocol =
            Instantiate(*tankDefensiveProtocolTemplate, tank.GetOwner(), tank.GetCenterPoint());
    tank.tankDefensiveProtocol->SetTankDefensiveProtocolOn(tank, GetLevel().GetRoundNumber(), GetRoundCount(),
                                                           damageDecreasePercent);
}

}
