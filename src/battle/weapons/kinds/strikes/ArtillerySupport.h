#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// Called from far away: what falls comes in slantwise, and near the end of the ground from the other side.
class ArtillerySupport : public Mark {
    FIELDS(ArtillerySupport, Mark, distanceToRightBorderForChangingDirection)

public:
    float distanceToRightBorderForChangingDirection = 3000;  ///< To the left end, if it comes from the right.

    void ChildEmitAction(WeaponGeneral& child) override;

protected:
    bool IsFromRight() const override;
};

}
