#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What goes on in a match, as far as the controls of the player are concerned.
NAMED_ENUM(HudElementsState, int, None = 0, PlayerTankTargetingVisible = 1, PlayerTankTargetingInvisible = 2,
           PlayerTankMove = 3, PlayerTankShoot = 4, EnemyShoot = 5, EnemyTargeting = 6, Prepare = 7)

}
