#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A drone that stops above the ground, turns its arm from one side to the other and throws out its pieces.
class CannonDrone : public WeaponGeneralCollision {
    FIELDS(CannonDrone, WeaponGeneralCollision, distanceForActivation, barrel, barrelTweenDuration,
           idleEffectRoot, barrelEffectRoot)

public:
    float distanceForActivation = 700;  ///< Height above the ground at which the drone stops.
    Ref<SceneObject> barrel;            ///< The drone's arm. Thrown pieces start at its far end.
    float barrelTweenDuration = 0.2f;
    Ref<SceneObject> idleEffectRoot;
    Ref<SceneObject> barrelEffectRoot;

    void StartMovingAction() override;
    void DivideExplosionActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;
    void AfterDivideAction() override;
    void BeforeDestroyActions() override;

private:
    // Length of the arm, measured before it turns, so that both devices get exactly the same number.
    float _armLength = 0;
};

}
