#pragma once

#include "engine/core/Vec2.h"

#include <SDL_events.h>

namespace engine {

/// What a phone tells about a finger, for whoever plays without one. Pixels count from the upper left corner.
SDL_Event MakeFingerEvent(SDL_EventType type, Vec2 pixel, Vec2 screenSize);

}
