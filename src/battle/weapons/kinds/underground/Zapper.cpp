/*
 * Sets up the two posts and sends the pieces rolling between them. Both posts must exist before
 * the base class divides the projectile, because ChildEmitAction reads them for each piece.
 */
#include "battle/weapons/kinds/underground/Zapper.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/kinds/underground/ZapperBorder.h"
#include "battle/weapons/kinds/underground/ZapperEmpty.h"

namespace GameFlow {

COMPONENT(Zapper)

void Zapper::CollisionActivity(const CollisionInfo& collision) {
    GeyserStrike::CollisionActivity(collision);
    ShakeCamera();
}

ZapperBorder& Zapper::CreateBorder(int index) const {
    return Instantiate(*zapperBorderTemplate, GetGround().GetOwner(), GetPositionForTerrainIndex(index));
}

void Zapper::DivideExplosionActivity() {
    // The sign of the multiplier selects the side of the projectile on which the border is
    // searched.
    _leftBorderIndex = GetBorderIndex(-indexMultiplier);
    _rightBorderIndex = GetBorderIndex(indexMultiplier);
    _leftZapperBorder = CreateBorder(_leftBorderIndex);
    _rightZapperBorder = CreateBorder(_rightBorderIndex);
    GeyserStrike::DivideExplosionActivity();
}

// The pieces start at both posts in turn, the first one at the right post.
void Zapper::ChildEmitAction(WeaponGeneral& child) {
    constexpr float Distance = 100;
    auto* roller = child.As<ZapperEmpty>();
    if (!roller)
        return;
    // DivideNumber 1 starts at the right post and rolls left, 2 starts at the left post and rolls
    // right. The offset of 100 units points towards the other post.
    const bool isFromRight = child.DivideNumber % 2 != 0;
    const ZapperBorder& start = isFromRight ? *_rightZapperBorder : *_leftZapperBorder;
    roller->SetMoveLeft(isFromRight);
    roller->SetPosition(start.GetTransform().GetWorldPosition() +
                        Vec3{isFromRight ? -Distance : Distance, 0, 0});
    roller->zapperBorders = {_leftZapperBorder, _rightZapperBorder};
    roller->MovingCount = movingCount;
    roller->LeftBorderIndex = _leftBorderIndex;
    roller->RightBorderIndex = _rightBorderIndex;
    // Both posts list the piece, so neither disappears while it still rolls.
    // ZapperEmpty::OnDisable takes it out of both lists.
    _leftZapperBorder->activeWeapons.push_back(*roller);
    _rightZapperBorder->activeWeapons.push_back(*roller);
}

}
