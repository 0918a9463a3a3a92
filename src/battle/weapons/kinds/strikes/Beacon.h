#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// Stands up where it lands and sends out what is in it. From level 3 on one more flies straight up in the
/// end.
class Beacon : public Mark {
    FIELDS(Beacon, Mark, newSpriteName, thirdLevelAdditionalWeapon,
           thirdLevelAdditionalWeaponVelocityRatioOnStart)

public:
    Beacon() { actionType = WeaponActionType::Divided; }

    std::string newSpriteName;  ///< Its look when it works; empty keeps the old one.
    Template<WeaponGeneral> thirdLevelAdditionalWeapon;
    float thirdLevelAdditionalWeaponVelocityRatioOnStart = 1;

    void CollisionActivity(const CollisionInfo& collision) override;
    void DivideExplosionActivity() override;
    void AfterDivideAction() override;
};

}
