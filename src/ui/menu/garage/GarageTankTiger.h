#pragma once

#include "ui/menu/garage/GarageTank.h"

namespace GameFlow {

/// A tank that puffs a little steam now and then.
class GarageTankTiger : public GarageTank {
    FIELDS(GarageTankTiger, GarageTank, fxTigerSteamType, fxTigerSteamTransforms)

public:
    EffectType fxTigerSteamType = EffectType::TankTigerSteamSmall;
    std::vector<Ref<SceneObject>> fxTigerSteamTransforms;

protected:
    void TankAnimation_State_Event(const std::string& event) override;
};

}
