#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A camera. Its red light looks for you, and then it takes its pictures: its Emission sends them out.
class Flash : public Mark {
    FIELDS(Flash, Mark, delayBeforeFocusRay, focusRayEffectType, onEndDivedeEffectType, idleEffectRoot)

public:
    Flash() { actionType = WeaponActionType::Divided; }

    float delayBeforeFocusRay = 2;  ///< Multiplied by 0.4. The first picture comes a little later.
    WeaponEffectType focusRayEffectType = WeaponEffectType::AdditionalEffect;
    WeaponEffectType onEndDivedeEffectType = WeaponEffectType::SecondAdditionalEffect;
    Ref<SceneObject> idleEffectRoot;

    void CollisionActivity(const CollisionInfo& collision) override;
    void AfterDivideAction() override;
};

}
