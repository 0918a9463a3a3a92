#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A photo camera that lands, shows a red light and flashes several times. Each flash is an explosion.
class Flash : public Mark {
    FIELDS(Flash, Mark, delayBeforeFocusRay, focusRayEffectType, onEndDivedeEffectType, idleEffectRoot)

public:
    Flash() { actionType = WeaponActionType::Divided; }

    /// Seconds from the landing to the red light. The first flash comes 0.4 * (delayBeforeFocusRay + 1)
    /// seconds after the landing.
    float delayBeforeFocusRay = 2;
    WeaponEffectType focusRayEffectType = WeaponEffectType::AdditionalEffect;
    WeaponEffectType onEndDivedeEffectType = WeaponEffectType::SecondAdditionalEffect;
    Ref<SceneObject> idleEffectRoot;

    void CollisionActivity(const CollisionInfo& collision) override;
    void AfterDivideAction() override;
};

}
