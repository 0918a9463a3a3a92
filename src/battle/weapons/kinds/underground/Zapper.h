#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

class ZapperBorder;

/// Two posts grow out of the ground beside it, and what it emits is played to and fro between them.
class Zapper : public GeyserStrike {
    FIELDS(Zapper, GeyserStrike, zapperBorderTemplate, movingCount)

public:
    Zapper() { actionType = WeaponActionType::Divided; }

    Template<ZapperBorder> zapperBorderTemplate;
    int movingCount = 2;  ///< How often each thing reaches a post.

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
