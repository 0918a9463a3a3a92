#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class AssaultDronesFirstDevide;

/// The weapon in the barrel of a drone. It turns with the barrel and fires bullets.
class AssaultDronesInBarrel : public WeaponGeneral {
    FIELDS(AssaultDronesInBarrel, WeaponGeneral)

public:
    Ref<AssaultDronesFirstDevide> ParentAssaultDrone;

    void StartMovingAction() override;
    void AfterDivideAction() override;
};

}
