#pragma once

#include "ui/menu/garage/GarageTank.h"

namespace GameFlow {

/// A tank with a flame that always burns, and with fire from its exhaust.
class GarageTankFlame : public GarageTank {
    FIELDS(GarageTankFlame, GarageTank, fxExhaustType, fxBurnType, fxBurnTransform)

public:
    EffectType fxExhaustType = EffectType::TankFlameExhaust;
    EffectType fxBurnType = EffectType::TankFlameBurn;
    Ref<SceneObject> fxBurnTransform;

protected:
    void CreateStaticEffects() override;
    void TankAnimation_State_Event(const std::string& event) override;
};

}
