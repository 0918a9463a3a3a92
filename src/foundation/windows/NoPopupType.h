#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Why something the player asked for did not happen.
NAMED_ENUM(NoPopupType, int, NoNetwork = 0, NoServerConnect = 1, NoVideo = 2, NoResponce = 3)

}
