/*
 * Divides a factor of 2, 0.5 or 1, chosen by scaleType, by the GUI scale.
 */
#include "ui/legacy/widgets/RetinaMultiplierExtended.h"

#include "foundation/Retina.h"
#include "gameflow/GUIManager.h"

namespace GameFlow {

COMPONENT(RetinaMultiplierExtended)

float RetinaMultiplierExtended::GetRetinaMultiplier() const {
    using enum ObjectScaleType;
    // Only the types for the current mode count: with Retina on, NonRetinaUpScale falls through to
    // 1.
    if (scaleType == (Retina::isOn ? RetinaUpScale : NonRetinaUpScale))
        return 2;
    return scaleType == (Retina::isOn ? RetinaDownScale : NonRetinaDownScale) ? 0.5f : 1;
}

float RetinaMultiplierExtended::GetFactor() const {
    return GetRetinaMultiplier() / GUIManager::GetGuiScale();
}

}
