#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Emojis that a player can show over the tank. The numbers are sent to the opponent.
NAMED_ENUM(EmojiAnimationType, int, None = 0, Fun = 1, GG = 2, Sad = 3, Angry = 4)

}
