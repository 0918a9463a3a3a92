/*
 * Sets up a zip between two sliders. DivideExplosionActivity creates the sliders and works out the
 * spacing, and ChildEmitAction then places each tooth by its DivideNumber, working inwards from
 * both sides.
 */
#include "battle/weapons/kinds/underground/LandExploder.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/kinds/underground/LandExploderBorder.h"
#include "battle/weapons/kinds/underground/LandExploderEmpty.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(LandExploder)

// The sliders never stand close to the ends of the ground.
LandExploderBorder& LandExploder::CreateBorder(int side) const {
    constexpr int Margin = 5;
    const TerrainBase& ground = GetGround();
    const int index = std::clamp(ground.GetRoutIndex(GetPosition()) + side * AtLevel(borderOffsetByLevel),
                                 Margin, ground.GetSurfaceCount() - Margin);
    return Instantiate(*exploderBorderTemplate, ground.GetOwner(), GetPositionForTerrainIndex(index));
}

void LandExploder::DivideExplosionActivity() {
    // ChildEmitAction reads both sliders and the spacing, so they have to be ready before the
    // inherited division runs.
    _leftExploderBorder = CreateBorder(-1);
    _rightExploderBorder = CreateBorder(1);
    const float way = _rightExploderBorder->GetTransform().GetWorldPosition().x -
                      _leftExploderBorder->GetTransform().GetWorldPosition().x;
    // This is half the gap between neighbouring teeth, because each side uses every second number.
    // The added 1 leaves a gap at both sliders and keeps the divisor above zero.
    _distanceBetweenExplosions = way / float(GetEmittedObjects().size() + 1) / 2;
    WeaponGeneral::DivideExplosionActivity();
}

// Places a tooth of the zip. Teeth with odd numbers are on the left.
void LandExploder::ChildEmitAction(WeaponGeneral& child) {
    const bool isLeft = child.DivideNumber % 2 != 0;
    const Ref<LandExploderBorder>& border = isLeft ? _leftExploderBorder : _rightExploderBorder;
    // With sliders 1000 apart and 4 teeth, the unit is 100. Teeth 1 and 3 stand 200 and 400 from
    // the left, teeth 2 and 4 stand 200 and 400 from the right.
    const float way = float(child.DivideNumber + isLeft) * _distanceBetweenExplosions;
    const float x = border->GetTransform().GetWorldPosition().x + (isLeft ? way : -way);
    child.SetPosition(GetPositionForTerrainIndex(GetGround().GetRoutIndex(x)));
    child.IsDisablePhysic = true;
    if (auto* tooth = child.As<LandExploderEmpty>()) {
        tooth->AddExploderBorder(*_leftExploderBorder);
        tooth->AddExploderBorder(*_rightExploderBorder);
    }
}

}
