/*
 * Adds a small steam effect of 5 seconds at its own positions on the "Smoke_effect_small" event.
 */
#include "ui/menu/garage/GarageTankTiger.h"

namespace GameFlow {

COMPONENT(GarageTankTiger)

void GarageTankTiger::TankAnimation_State_Event(const std::string& event) {
    GarageTank::TankAnimation_State_Event(event);
    if (event == "Smoke_effect_small")
        PlayEffects(fxTigerSteamType, fxTigerSteamTransforms, 5);
}

}
