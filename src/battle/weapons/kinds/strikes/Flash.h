#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A camera. Its red light looks for you, and then it takes its pictures: its Emission sends them out.
class Flash : public Mark {
    FIELDS(Flash, Mark, delayBeforeFocusRay, focusRayEffectType, onEndDivedeEffectType, idleEffectRoot)

public:
    Flash() { actionType = WeaponActionType::Divided; }

    float delayBeforeFocusRay = 2;  ///< Seconds. The first picture comes 0.4 times one second more than that.
    WeaponEffectType focusRayEffectType = WeaponEffectType::AdditionalEffect;
    WeaponEffectType onEndDivedeEffectType = WeaponEffectType::SecondAdditionalEffect;
    Ref<SceneObject> idleEffectRoot;

    void CollisionActivity(const CollisionInfo& collision) override;
    void AfterDivideAction() override;
};

}
