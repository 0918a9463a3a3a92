/*
 * Fills in an SDL touch event, with the position as a share of the screen: 300 of 1200 pixels
 * gives 0.25.
 */
#include "engine/ui/FingerEvent.h"

namespace engine {

SDL_Event MakeFingerEvent(SDL_EventType type, Vec2 pixel, Vec2 screenSize, SDL_FingerID finger) {
    SDL_Event event = {};
    event.type = type;
    event.tfinger.fingerId = finger;
    event.tfinger.x = pixel.x / screenSize.x;
    event.tfinger.y = pixel.y / screenSize.y;
    return event;
}

}
