#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that marks a place. Other projectiles then fall there at a slant, from the owner's side. Near
/// the opposite end of the ground they fall from the other side.
class ArtillerySupport : public Mark {
    FIELDS(ArtillerySupport, Mark, distanceToRightBorderForChangingDirection)

public:
    /// If the marked place is closer than this to the ground's end opposite the owner, the projectiles fall
    /// from there.
    float distanceToRightBorderForChangingDirection = 3000;

    void ChildEmitAction(WeaponGeneral& child) override;

protected:
    bool IsFromRight() const override;
};

}
