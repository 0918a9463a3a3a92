#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The result of a request for an advertisement. Canceled: the video was closed before the player had earned
/// the reward. OnCooldown: the pause after the previous interstitial isn't over yet.
NAMED_ENUM(AdActionResultType, int, Error = 0, Watched = 1, Canceled = 2, NoInternet = 3, Not_Available = 4,
           OnCooldown = 5, Clicked = 6)

}
