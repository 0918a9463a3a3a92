/*
 * Declares a garage tank with three pairs of effect and position, which its event handler plays
 * independently of each other.
 */
#pragma once

#include "ui/menu/garage/GarageTank.h"

namespace GameFlow {

/// A tank that sparkles in three places.
class GarageTankPinky : public GarageTank {
    FIELDS(GarageTankPinky, GarageTank, fxCrownBlinkType, fxCrownBlinkTransform, fxFrontHornBlinkType,
           fxFrontHornBlinkTransform, fxBackHornBlinkType, fxBackHornBlinkTransform)

public:
    EffectType fxCrownBlinkType = EffectType::TankPinkyStarBig;
    Ref<SceneObject> fxCrownBlinkTransform;
    // Both horns show the same small star by default, but have separate fields, so one can change
    // without the other.
    EffectType fxFrontHornBlinkType = EffectType::TankPinkyStarSmall;
    Ref<SceneObject> fxFrontHornBlinkTransform;
    EffectType fxBackHornBlinkType = EffectType::TankPinkyStarSmall;
    Ref<SceneObject> fxBackHornBlinkTransform;

protected:
    void TankAnimation_State_Event(const std::string& event) override;
};

}
