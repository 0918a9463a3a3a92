#include "legacy/toolkit/sizes/SizeSetters.h"

#include "engine/ui/Rectangle.h"

namespace GameFlow {

COMPONENT(SizeSetter)
COMPONENT(PositionSetter)
COMPONENT(ScaleSetter)
COMPONENT(SpriteSetter)
COMPONENT(ColliderSetter)
COMPONENT(MaskSetter)

void SizeSetter::Init() {
    if (!_start)
        ForceInit();
}

void SizeSetter::ForceInit() {
    _start = true;
    UpdateSize();
    if (destroyAfterInit)
        Destroy();
}

void PositionSetter::UpdateSize() {
    SizeHelper::RecalculatePosition(&GetOwner(), positionFactorType, roundFloatPreference);
}

void ScaleSetter::UpdateSize() {
    SizeHelper::RecalculateScale(&GetOwner(), scaleFactorType, roundFloatPreference);
}

void SpriteSetter::UpdateSize() {
    SizeHelper::RecalculateScale(&GetOwner(), spriteFactorType, roundFloatPreference);
    PositionSetter::UpdateSize();
}

void ColliderSetter::UpdateSize() {
    SizeHelper::RecalculateCollider(GetOwner().Find<Rectangle>(), colliderFactorType, roundFloatPreference,
                                    colliderFitType);
    PositionSetter::UpdateSize();
}

void MaskSetter::UpdateSize() {
    SizeHelper::RecalculateCollider(GetOwner().Find<Rectangle>(), maskFactorType, roundFloatPreference);
    PositionSetter::UpdateSize();
}

}
