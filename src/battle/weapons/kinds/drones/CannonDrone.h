#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Stops at the height of a roof, turns its arm from one side to the other and throws what it carries.
class CannonDrone : public WeaponGeneralCollision {
    FIELDS(CannonDrone, WeaponGeneralCollision, distanceForActivation, barrel, barrelTweenDuration,
           idleEffectRoot, barrelEffectRoot)

public:
    float distanceForActivation = 700;  ///< Above the ground; for a rule that waits for a position.
    Ref<SceneObject> barrel;            ///< Its arm. What it throws starts at its end.
    float barrelTweenDuration = 0.2f;
    Ref<SceneObject> idleEffectRoot;
    Ref<SceneObject> barrelEffectRoot;

    void StartMovingAction() override;
    void DivideExplosionActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;
    void AfterDivideAction() override;
    void BeforeDestroyActions() override;

private:
    float _armLength =
        0;  // Measured before it turns: then it is the same on both devices, to the last digit.
};

}
