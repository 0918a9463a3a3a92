#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Phases of a match that differ in the controls that the player sees. PlayerTankTargetingInvisible never
/// occurs: the controls stay when the player's tank is outside of the screen.
NAMED_ENUM(HudElementsState, int, None = 0, PlayerTankTargetingVisible = 1, PlayerTankTargetingInvisible = 2,
           PlayerTankMove = 3, PlayerTankShoot = 4, EnemyShoot = 5, EnemyTargeting = 6, Prepare = 7)

}
