/*
 * Numbers the steps of the first match's tutorial from 1 to 8, with 0 for none.
 */
#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

NAMED_ENUM(FirstMatchTutorialPart, int, None = 0, ShowAimPopup = 1, Targeting = 2, AiFirstShot = 3,
           WeaponChose = 4, AiSecondShot = 5, Move = 6, PlayerShotLoop = 7, AIShotLoop = 8)

}
