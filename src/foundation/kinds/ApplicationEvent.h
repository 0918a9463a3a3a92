#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What can happen to the whole game: it has loaded, goes to the background, returns or closes.
NAMED_ENUM(ApplicationEvent, int, ApplicationLoadingFinish = 0, ApplicationPause = 1, ApplicationResume = 2,
           ApplicationQuit = 3)

}
