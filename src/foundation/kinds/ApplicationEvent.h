#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What happens to the game as a whole, once it has started.
NAMED_ENUM(ApplicationEvent, int, ApplicationLoadingFinish = 0, ApplicationPause = 1, ApplicationResume = 2,
           ApplicationQuit = 3)

}
