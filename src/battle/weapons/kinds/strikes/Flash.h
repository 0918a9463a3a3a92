#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile in the shape of a camera. Where it lands, it shows a red light and then takes its pictures,
/// which are the pieces of its Emission.
class Flash : public Mark {
    FIELDS(Flash, Mark, delayBeforeFocusRay, focusRayEffectType, onEndDivedeEffectType, idleEffectRoot)

public:
    Flash() { actionType = WeaponActionType::Divided; }

    /// Seconds until the camera shows its red light. The first picture comes after 0.4 * (delayBeforeFocusRay
    /// + 1) seconds.
    float delayBeforeFocusRay = 2;
    WeaponEffectType focusRayEffectType = WeaponEffectType::AdditionalEffect;
    WeaponEffectType onEndDivedeEffectType = WeaponEffectType::SecondAdditionalEffect;
    Ref<SceneObject> idleEffectRoot;

    void CollisionActivity(const CollisionInfo& collision) override;
    void AfterDivideAction() override;
};

}
