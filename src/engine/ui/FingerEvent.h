#pragma once

#include "engine/core/Vec2.h"

#include <SDL_events.h>

namespace engine {

/// For tests and tools without a touch screen. Pixels are counted from the upper left corner.
SDL_Event MakeFingerEvent(SDL_EventType type, Vec2 pixel, Vec2 screenSize, SDL_FingerID finger = 0);

}
