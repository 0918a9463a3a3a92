#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

class ZapperBorder;

/// A projectile next to which two posts grow out of the ground. Its pieces (ZapperEmpty) roll between them.
class Zapper : public GeyserStrike {
    FIELDS(Zapper, GeyserStrike, zapperBorderTemplate, movingCount)

public:
    Zapper() { actionType = WeaponActionType::Divided; }

    Template<ZapperBorder> zapperBorderTemplate;
    int movingCount = 2;  ///< Each piece ends when it has reached a post this many times.

    void CollisionActivity(const CollisionInfo& collision) override;
    void DivideExplosionActivity() override;
    void AirStrikeActivity() override { RestUntilEnd(); }
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    ZapperBorder& CreateBorder(int index) const;

    Ref<ZapperBorder> _leftZapperBorder;
    Ref<ZapperBorder> _rightZapperBorder;
    int _leftBorderIndex = 0;
    int _rightBorderIndex = 0;
};

}
