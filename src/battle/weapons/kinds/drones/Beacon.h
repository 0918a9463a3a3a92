#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that stays where it lands and sends out its pieces. From level 3 on an additional piece
/// follows them, straight up.
class Beacon : public Mark {
    FIELDS(Beacon, Mark, newSpriteName, thirdLevelAdditionalWeapon,
           thirdLevelAdditionalWeaponVelocityRatioOnStart)

public:
    Beacon() { actionType = WeaponActionType::Divided; }

    std::string newSpriteName;  ///< The picture after the landing. If empty, the picture doesn't change.
    Template<WeaponGeneral> thirdLevelAdditionalWeapon;
    float thirdLevelAdditionalWeaponVelocityRatioOnStart = 1;

    void CollisionActivity(const CollisionInfo& collision) override;
    void DivideExplosionActivity() override;
    void AfterDivideAction() override;
};

}
