#include "battle/weapons/kinds/strikes/AssaultDronesFirstDevide.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(AssaultDronesFirstDevide)

void AssaultDronesFirstDevide::AfterDivideAction() {
    IsDisablePhysic = false;
    if (GetWeaponLevel() >= 4)
        return ChangeMoveParametrs(-90, 0, 0.3f);
    ChangeMoveParametrs(90, 0, 0.4f);
    Later(leaveSeconds, [this] { SetNeedDestroy(); });
}

}
