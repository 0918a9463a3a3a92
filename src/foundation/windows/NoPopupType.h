#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The reason why something that the player asked for didn't happen, such as a missing network.
NAMED_ENUM(NoPopupType, int, NoNetwork = 0, NoServerConnect = 1, NoVideo = 2, NoResponce = 3)

}
