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
    _leftBorder = CreateBorder(-1);
    _rightBorder = CreateBorder(1);
}

// A little inside of the ground.
SubwooferBorder& Subwoofer::CreateBorder(int side) {
    constexpr int Margin = 5;
    const int index = std::clamp(GetRoutIndex() + side * AtLevel(levelSettings).borderOffset, Margin,
                                 GetGround().GetSurfaceCount() - Margin);
    SubwooferBorder& border = Emit(
        *borderTemplate, GetPositionForTerrainIndex(index) + Vec3{0, borderSpawnHeight, 0}, side > 0 ? 2 : 1);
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
    if (auto* wave = child.As<SubwooferEmpty>())
        wave->SetBorders(_leftBorder, _rightBorder, (child.DivideNumber % 2 == 0) != IsMirrored(),
                         effectHeight);
}

}
