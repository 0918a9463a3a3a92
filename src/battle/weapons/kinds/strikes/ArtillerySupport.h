#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// Called from far away: what falls comes in slantwise, and from the other side near the right end of the
/// ground.
class ArtillerySupport : public Mark {
    FIELDS(ArtillerySupport, Mark, distanceToRightBorderForChangingDirection)

public:
    float distanceToRightBorderForChangingDirection = 3000;

    void AirStrikeActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    bool _isNeedChangeChildEmitAngle = false;
};

}
