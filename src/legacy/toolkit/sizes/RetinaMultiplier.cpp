/*
 * Multiplies the position, the scale or both of its object in OnCreate by the result of GetFactor,
 * which a subclass can override.
 */
#include "legacy/toolkit/sizes/RetinaMultiplier.h"

#include "foundation/Retina.h"

namespace GameFlow {

COMPONENT(RetinaMultiplier)

void RetinaMultiplier::OnCreate() {
    if (isNeedScaleLocalPosition)
        GetTransform().SetPosition(GetTransform().GetPosition() * GetFactor());
    if (isNeedScaleLocalScale)
        GetTransform().SetScale(GetTransform().GetScale() * GetFactor());
}

float RetinaMultiplier::GetFactor() const {
    return Retina::GetMultiplier();
}

}
