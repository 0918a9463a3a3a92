#pragma once

#include "engine/core/Enum.h"

/// Not the kinds of tank animations, which have the same name in GameFlow.
namespace GameFlow::GUI::Canvas {

/// How an animation of the interface moves; UiSettings.yaml gives each its easing or curve.
NAMED_ENUM(AnimationType, int, Linear = 0, CustomElastic = 1, Looping = 2, OutQuart = 3, OutBack = 4,
           InBack = 5, Roulette = 6, OutBounce = 7, InElastic = 8)

}
