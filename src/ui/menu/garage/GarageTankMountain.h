#pragma once

#include "ui/menu/garage/GarageTank.h"

namespace GameFlow {

/// A tank that switches on its headlights now and then.
class GarageTankMountain : public GarageTank {
    FIELDS(GarageTankMountain, GarageTank, fxLightType, fxLightTransform)

public:
    static constexpr const char* HEAD_LIGHT_ANIMATION_NAME = "Headlight_blinking";

    EffectType fxLightType = EffectType::TankMountineLights;
    Ref<SceneObject> fxLightTransform;

protected:
    void TankAnimation_State_Event(const std::string& event) override;
};

}
