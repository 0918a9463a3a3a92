#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that marks a place. Other projectiles then fall there at a slant, usually from the owner's
/// side.
class ArtillerySupport : public Mark {
    FIELDS(ArtillerySupport, Mark, distanceToRightBorderForChangingDirection)

public:
    /// If the marked place is closer than this to the far end of the ground, seen from the owner, the
    /// projectiles fall from that end.
    float distanceToRightBorderForChangingDirection = 3000;

    void ChildEmitAction(WeaponGeneral& child) override;

protected:
    bool IsFromRight() const override;
};

}
