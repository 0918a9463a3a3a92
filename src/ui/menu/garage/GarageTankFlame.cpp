/*
 * Adds a lasting flame to the static effects, and a 3-second exhaust effect at the muzzles on the
 * "Exhaust" event.
 */
#include "ui/menu/garage/GarageTankFlame.h"

namespace GameFlow {

COMPONENT(GarageTankFlame)

void GarageTankFlame::CreateStaticEffects() {
    PlayEffect(fxBurnType, fxBurnTransform);
    GarageTank::CreateStaticEffects();
}

void GarageTankFlame::TankAnimation_State_Event(const std::string& event) {
    GarageTank::TankAnimation_State_Event(event);
    if (event == "Exhaust")
        PlayEffects(fxExhaustType, fxFireTransforms, 3);
}

}
