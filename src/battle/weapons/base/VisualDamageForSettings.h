#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Two circles that show a designer how far an explosion reaches, and up to where its damage is full. The
/// tool "shots" draws the circles with --reach 1.
class VisualDamageForSettings : public Component {
    FIELDS(VisualDamageForSettings, Component, damageCircle, damageCircleCritical)

public:
    Ref<SceneObject> damageCircle;
    Ref<SceneObject> damageCircleCritical;

    /// Multiplies the sizes of the two circles.
    void SetDamageCircles(float damageCircleScale, float damageCircleCriticalScale) const;
};

}
