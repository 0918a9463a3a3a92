#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The reason why something isn't possible now, such as an online match or a video.
NAMED_ENUM(NoPopupType, int, NoNetwork = 0, NoServerConnect = 1, NoVideo = 2, NoResponce = 3)

}
