#pragma once

#include "ui/menu/garage/GarageTank.h"

namespace GameFlow {

/// A tank whose eyes flash and whose steam has a sound.
class GarageTankHalloween : public GarageTank {
    FIELDS(GarageTankHalloween, GarageTank, fxEyeBlinkType, fxEyesTransforms)

public:
    static constexpr const char* EYE_ANIMATION_NAME = "Eye_nose_effect";
    static constexpr const char* STEAM_ANIMATION_NAME = "Steam";
    static constexpr float DELAY_BEFORE_STEAM_SOUND = 0.8f;  ///< Seconds from the steam to its sound.

    EffectType fxEyeBlinkType = EffectType::TankHalloweenEyesBlink;
    std::vector<Ref<SceneObject>> fxEyesTransforms;

protected:
    void TankAnimation_State_Event(const std::string& event) override;
};

}
