#include "battle/weapons/kinds/underground/LandExploder.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/kinds/underground/LandExploderBorder.h"
#include "battle/weapons/kinds/underground/LandExploderEmpty.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(LandExploder)

// A little inside of the ground.
LandExploderBorder& LandExploder::CreateBorder(float side) const {
    const TerrainBase& ground = GetGround();
    const float margin = 5 * ground.GetSpacing();
    const float x = GetPosition().x + side * float(AtLevel(borderOffsetByLevel)) * ground.GetSpacing();
    const Vec3 place =
        GetSurfacePosition(std::clamp(x, ground.leftBorder + margin, ground.rightBorder - margin));
    return Instantiate(*exploderBorderTemplate, ground.GetOwner(), place);
}

void LandExploder::DivideExplosionActivity() {
    _leftExploderBorder = CreateBorder(-1);
    _rightExploderBorder = CreateBorder(1);
    const float way = _rightExploderBorder->GetTransform().GetWorldPosition().x -
                      _leftExploderBorder->GetTransform().GetWorldPosition().x;
    _distanceBetweenExplosions = way / float(GetEmittedObjects().size() + 1) / 2;
    WeaponGeneral::DivideExplosionActivity();
}

// Those with odd numbers stand on the left.
void LandExploder::ChildEmitAction(WeaponGeneral& child) {
    const bool isLeft = child.DivideNumber % 2 != 0;
    const Ref<LandExploderBorder>& border = isLeft ? _leftExploderBorder : _rightExploderBorder;
    const float way = float(child.DivideNumber + isLeft) * _distanceBetweenExplosions;
    child.IsDisablePhysic = true;
    child.SetPosition(
        GetSurfacePosition(border->GetTransform().GetWorldPosition().x + (isLeft ? way : -way)));
    if (auto* tooth = child.As<LandExploderEmpty>())
        tooth->SetExploderBorder(*border);
}

}
