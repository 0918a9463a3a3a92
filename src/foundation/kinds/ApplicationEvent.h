#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Events of the whole game.
NAMED_ENUM(ApplicationEvent, int, ApplicationLoadingFinish = 0, ApplicationPause = 1, ApplicationResume = 2,
           ApplicationQuit = 3)

}
