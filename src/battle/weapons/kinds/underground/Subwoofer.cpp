/*
 * Stops at the impact, drops a border on each side and waits for both to report. It then vanishes
 * and, once the borders have grown, has its waves emitted. ChildEmitAction gives each wave its
 * start and both borders, so the indices and Refs stored at the impact must be there by then.
 */
#include "battle/weapons/kinds/underground/Subwoofer.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/underground/SubwooferBorder.h"
#include "battle/weapons/kinds/underground/SubwooferEmpty.h"

namespace GameFlow {

COMPONENT(Subwoofer)

void Subwoofer::CollisionActivity(const CollisionInfo&) {
    ChangeMoveParametrs(GetCollideNormalAngle() + 90);
    PlayEffect(WeaponEffectType::OnCollision);
    ClearTrail();
    IsDisablePhysic = true;
    const int borderOffset = AtLevel(levelSettings).borderOffset;
    _leftBorderIndex = GetBorderIndex(-borderOffset);
    _rightBorderIndex = GetBorderIndex(borderOffset);
    _leftBorder = CreateBorder(_leftBorderIndex, 1);
    _rightBorder = CreateBorder(_rightBorderIndex, 2);
    // Must be set before the border's StartMovingAction, which reads it for the flip.
    _rightBorder->IsRight = true;
}

SubwooferBorder& Subwoofer::CreateBorder(int index, int number) {
    SubwooferBorder& border =
        Emit(*borderTemplate, GetPositionForTerrainIndex(index) + Vec3{0, borderSpawnHeight, 0}, number);
    border.SetStartMoveParametrs(-90, borderVelocityRatio, 0, 0);
    border.OnCollision.Add(this, &Subwoofer::SubwooferBorder_OnCollision);
    return border;
}

void Subwoofer::SubwooferBorder_OnCollision() {
    // A border that ends without landing reports too, so the count still reaches two.
    if (++_fallenBordersCount != BORDERS_COUNT)
        return;
    Vanish();
    Later(borderTemplate->tweenScaleTime, [this] { DivideExplosionActivity(); });
}

void Subwoofer::ChildEmitAction(WeaponGeneral& child) {
    constexpr int BesideBorder = 2;
    auto* wave = child.As<SubwooferEmpty>();
    if (!wave)
        return;
    const bool isMovingLeft = child.DivideNumber % 2 == 0;
    // With borders at 100 and 126, wave 0 starts at 128 and runs left, wave 1 starts at 102 and
    // runs right.
    const int index = (isMovingLeft ? _rightBorderIndex : _leftBorderIndex) + BesideBorder;
    wave->SetPosition(GetPositionForTerrainIndex(index) + Vec3{0, effectHeight, 0});
    wave->SetBorders(_leftBorder, _rightBorder, isMovingLeft);
}

}
