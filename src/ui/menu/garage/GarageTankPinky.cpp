/*
 * Adds sparkles on the crown, the front horn and the back horn. Each has its own animation event,
 * which plays its effect for 5 seconds.
 */
#include "ui/menu/garage/GarageTankPinky.h"

namespace GameFlow {

COMPONENT(GarageTankPinky)

void GarageTankPinky::TankAnimation_State_Event(const std::string& event) {
    GarageTank::TankAnimation_State_Event(event);
    if (event == "Blink stone crown")
        PlayEffect(fxCrownBlinkType, fxCrownBlinkTransform, 5);
    else if (event == "Blink front horn")
        PlayEffect(fxFrontHornBlinkType, fxFrontHornBlinkTransform, 5);
    else if (event == "Blink back horn")
        PlayEffect(fxBackHornBlinkType, fxBackHornBlinkTransform, 5);
}

}
