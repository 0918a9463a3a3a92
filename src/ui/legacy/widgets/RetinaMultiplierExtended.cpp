#include "ui/legacy/widgets/RetinaMultiplierExtended.h"

#include "gameflow/GUIManager.h"

namespace GameFlow {

COMPONENT(RetinaMultiplierExtended)

float RetinaMultiplierExtended::GetRetinaMultiplier() const {
    return scaleType == ObjectScaleType::NonRetinaUpScale     ? 2
           : scaleType == ObjectScaleType::NonRetinaDownScale ? 0.5f
                                                              : 1;
}

void RetinaMultiplierExtended::OnCreate() {
    const float factor = GetRetinaMultiplier() / GUIManager::GetGuiScale();
    if (isNeedScaleLocalPosition)
        GetTransform().SetPosition(GetTransform().GetPosition() * factor);
    if (isNeedScaleLocalScale)
        GetTransform().SetScale(GetTransform().GetScale() * factor);
}

}
