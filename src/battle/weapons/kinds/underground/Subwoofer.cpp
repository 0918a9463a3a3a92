#include "battle/weapons/kinds/underground/Subwoofer.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/underground/SubwooferBorder.h"
#include "battle/weapons/kinds/underground/SubwooferEmpty.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Subwoofer)

void Subwoofer::CollisionActivity(const CollisionInfo&) {
    if (!ComeToRest())
        return;
    PlayEffect(WeaponEffectType::OnCollision);
    _leftBorderIndex = GetBorderIndex(-1);
    _rightBorderIndex = GetBorderIndex(1);
    _leftBorder = CreateBorder(_leftBorderIndex, 1);
    _rightBorder = CreateBorder(_rightBorderIndex, 2);
}

// A little inside of the ground.
int Subwoofer::GetBorderIndex(int side) const {
    constexpr int Margin = 5;
    return std::clamp(GetRoutIndex() + side * AtLevel(levelSettings).borderOffset, Margin,
                      GetGround().GetSurfaceCount() - Margin);
}

SubwooferBorder& Subwoofer::CreateBorder(int index, int number) {
    SubwooferBorder& border =
        Emit(*borderTemplate, GetPositionForTerrainIndex(index) + Vec3{0, borderSpawnHeight, 0}, number);
    border.SetStartMoveParametrs(-90, 0, 0, 0);
    border.OnCollision.Add(this, &Subwoofer::SubwooferBorder_OnCollision);
    return border;
}

void Subwoofer::SubwooferBorder_OnCollision() {
    if (++_fallenBordersCount == BORDERS_COUNT)
        Later(
            _leftBorder->tweenScaleTime, [this] { DivideExplosionActivity(); });
}

void Subwoofer::ChildEmitAction(WeaponGeneral& child) {
    constexpr int BesideBorder = 2;
    auto* wave = child.As<SubwooferEmpty>();
    if (!wave)
        return;
    const bool isMovingLeft = (child.DivideNumber % 2 == 0) != IsMirrored();
    const int index = (isMovingLeft ? _rightBorderIndex : _leftBorderIndex) + BesideBorder;
    wave->SetPosition(GetPositionForTerrainIndex(index) + Vec3{0, effectHeight, 0});
    wave->SetBorders(_leftBorder, _rightBorder, isMovingLeft);
}

}
