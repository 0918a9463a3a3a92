#include "battle/weapons/kinds/support/DefensiveProtocol.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(DefensiveProtocol)

void DefensiveProtocol::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    SetNeedDestroy();
    if (!tankOwner->tankDefensiveProtocol)
        tankOwner->tankDefensiveProtocol =
            Instantiate(*tankDefensiveProtocolTemplate, tankOwner->GetOwner(), tankOwner->GetCenterPoint());
    tankOwner->tankDefensiveProtocol->SetTankDefensiveProtocolOn(*tankOwner, GetLevel().GetRoundNumber(),
                                                                 AtLevel(roundCount), damageDecreasePercent);
}

}
