#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shows a designer how far a blast reaches, and up to where it hurts in full: shots --reach 1 does.
class VisualDamageForSettings : public Component {
    FIELDS(VisualDamageForSettings, Component, damageCircle, damageCircleCritical)

public:
    Ref<SceneObject> damageCircle;
    Ref<SceneObject> damageCircleCritical;

    /// Makes both circles so many times as large.
    void SetDamageCircles(float damageCircleScale, float damageCircleCriticalScale) const;
};

}
