/*
 * Adapts positions, scales, sprites and areas through SizeHelper. OnCreate calls Init, which runs
 * ForceInit once, and that calls the UpdateSize of the subclass. Polygon2dColliderSetter stands
 * apart from this chain and changes its points directly in OnCreate.
 */
#include "legacy/toolkit/sizes/SizeSetters.h"

#include "engine/physics/PolygonCollider.h"
#include "engine/ui/Rectangle.h"
#include "foundation/Retina.h"

namespace GameFlow {

COMPONENT(SizeSetter)
COMPONENT(PositionSetter)
COMPONENT(ScaleSetter)
COMPONENT(SpriteSetter)
COMPONENT(ColliderSetter)
COMPONENT(MaskSetter)
COMPONENT(Polygon2dColliderSetter)

void SizeSetter::Init() {
    // ForceInit sets this flag too, so after a direct call to it Init does nothing, not even the
    // removal for destroyAfterInit.
    if (_start)
        return;
    ForceInit();
    if (destroyAfterInit)
        Destroy();
}

void SizeSetter::ForceInit() {
    _start = true;
    UpdateSize();
}

void PositionSetter::UpdateSize() {
    SizeHelper::RecalculatePosition(&GetOwner(), positionFactorType, roundFloatPreference);
}

void ScaleSetter::UpdateSize() {
    SizeHelper::RecalculateScale(&GetOwner(), scaleFactorType, roundFloatPreference);
}

void SpriteSetter::UpdateSize() {
    SizeHelper::RecalculateSizeSprite(GetOwner().Find<Sprite>(), spriteFactorType, roundFloatPreference);
    // This override replaces the one of PositionSetter, so the position is only adapted because of
    // this explicit call.
    PositionSetter::UpdateSize();
}

void ColliderSetter::UpdateSize() {
    SizeHelper::RecalculateCollider(GetOwner().Find<Rectangle>(), colliderFactorType, roundFloatPreference,
                                    colliderFitType);
    PositionSetter::UpdateSize();
}

void MaskSetter::UpdateSize() {
    SizeHelper::RecalculateMask(GetOwner().Find<Rectangle>(), maskFactorType, roundFloatPreference);
    PositionSetter::UpdateSize();
}

void Polygon2dColliderSetter::OnCreate() {
    if (!polygonCollider)
        polygonCollider = GetOwner().Find<PolygonCollider>();
    if (!polygonCollider || Retina::isOn)
        return;
    // Works on a list of its own and hands it back as a whole: a point at (10, 4) moves to (5, 2).
    std::vector<Vec2> points = polygonCollider->GetPoints();
    for (Vec2& point : points)
        point = point * 0.5f;
    polygonCollider->SetPoints(std::move(points));
}

}
