#pragma once

#include "ui/menu/garage/GarageTank.h"

namespace GameFlow {

/// A tank that has to do with fire.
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
