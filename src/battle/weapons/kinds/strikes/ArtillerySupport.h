#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that marks a place. Other projectiles then fall there at a slant, usually from the left.
class ArtillerySupport : public Mark {
    FIELDS(ArtillerySupport, Mark, distanceToRightBorderForChangingDirection)

public:
    /// If the mark is closer than this to the right end of the ground, the projectiles fall from the right.
    float distanceToRightBorderForChangingDirection = 3000;

    void AirStrikeActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    bool _isNeedChangeChildEmitAngle = false;  // Whether the projectiles fall from the right.
};

}
