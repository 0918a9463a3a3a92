/*
 * Resizes two optional circles relative to their current scale, so calls compound: a factor of 2
 * followed by 3 leaves a circle six times as large.
 */
#include "battle/weapons/base/VisualDamageForSettings.h"

namespace GameFlow {

COMPONENT(VisualDamageForSettings)

void VisualDamageForSettings::SetDamageCircles(float damageCircleScale,
                                               float damageCircleCriticalScale) const {
    for (const auto& [circle, scale] :
         {std::pair{damageCircle, damageCircleScale}, {damageCircleCritical, damageCircleCriticalScale}})
        if (circle)
            circle->transform.SetScale(circle->transform.GetScale() * scale);
}

}
