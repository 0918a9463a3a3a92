/*
 * Chooses the side from which the projectiles fall. The angle is mirrored before Mark uses it, and
 * the flag carries the same choice to the emission of each child.
 */
#include "battle/weapons/kinds/strikes/ArtillerySupport.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/Emission.h"

namespace GameFlow {

COMPONENT(ArtillerySupport)

namespace {

float Mirror(float angle) {
    // Swaps left and right: -85 becomes -95, and a second call gives -85 again.
    return -(angle + 180);
}

}

void ArtillerySupport::AirStrikeActivity() {
    if (GetGround().rightBorder - GetPosition().x < distanceToRightBorderForChangingDirection) {
        velocityAngleForEmitedObject = Mirror(velocityAngleForEmitedObject);
        _isNeedChangeChildEmitAngle = true;
    }
    Mark::AirStrikeActivity();
}

void ArtillerySupport::ChildEmitAction(WeaponGeneral& child) {
    if (Emission* emission = child.GetEmission(); emission && _isNeedChangeChildEmitAngle)
        emission->angle = Mirror(emission->angle);
}

}
