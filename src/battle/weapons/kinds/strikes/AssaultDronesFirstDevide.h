#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Hangs above the mark and sweeps its weapon. Then it leaves, or dives at whoever is below at higher levels.
class AssaultDronesFirstDevide : public WeaponGeneralCollision {
    FIELDS(AssaultDronesFirstDevide, WeaponGeneralCollision, leaveSeconds)

public:
    float leaveSeconds = 0.6f;

    void AfterDivideAction() override;
};

}
