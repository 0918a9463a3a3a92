#pragma once

#include "engine/core/Enum.h"

/// There is also GameFlow::AnimationType, for the animations of tanks.
namespace GameFlow::GUI::Canvas {

/// How an animation in a window moves. UiSettings.yaml has an easing or a curve for each value.
NAMED_ENUM(AnimationType, int, Linear = 0, CustomElastic = 1, Looping = 2, OutQuart = 3, OutBack = 4,
           InBack = 5, Roulette = 6, OutBounce = 7, InElastic = 8)

}
