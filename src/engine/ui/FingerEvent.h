#pragma once

#include "engine/core/Vec2.h"

#include <SDL_events.h>

namespace engine {

/// Returns the event that a touch screen sends for a finger. For tests and tools that play without a touch
/// screen. The position in pixels starts at the upper left corner.
SDL_Event MakeFingerEvent(SDL_EventType type, Vec2 pixel, Vec2 screenSize);

}
