/*
 * Adds a light effect of 5 seconds, which starts on the animation's "Headlight_blinking" event.
 */
#include "ui/menu/garage/GarageTankMountain.h"

namespace GameFlow {

COMPONENT(GarageTankMountain)

void GarageTankMountain::TankAnimation_State_Event(const std::string& event) {
    GarageTank::TankAnimation_State_Event(event);
    if (event == HEAD_LIGHT_ANIMATION_NAME)
        PlayEffect(fxLightType, fxLightTransform, 5);
}

}
