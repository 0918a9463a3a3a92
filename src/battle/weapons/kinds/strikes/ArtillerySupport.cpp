#include "battle/weapons/kinds/strikes/ArtillerySupport.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/Emission.h"

namespace GameFlow {

COMPONENT(ArtillerySupport)

bool ArtillerySupport::IsFromRight() const {
    const float x = GetPosition().x;
    const float rest = IsMirrored() ? x - GetGround().leftBorder : GetGround().rightBorder - x;
    return IsMirrored() != (rest < distanceToRightBorderForChangingDirection);
}

void ArtillerySupport::ChildEmitAction(WeaponGeneral& child) {
    if (Emission* emission = child.GetEmission(); emission && IsFromRight())
        emission->angle = Mirror(emission->angle);
}

}
