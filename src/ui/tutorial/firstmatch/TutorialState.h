#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Steps of the tutorial match. The game sets none of them, only a cheat does: the parts of the tutorial lock
/// and unlock the controls themselves.
NAMED_ENUM(TutorialState, int, None = 0, _01_FirstTutorialPopup = 1, _02_FirstTutorialFirstTargeting = 2,
           _05_FirstTutorialSecondTargeting = 3, _03_FirstTutorialPlayerShoot = 4,
           _04_FirstTutorialAIShoot = 5, _08_SecondTutorialTargeting = 6, _07_SecondTutorialPopup = 7,
           _09_SecondTutorialChooseWeapon = 8, _10_SecondTutorialWeaponBeforeFire = 9,
           _11_SecondTutorialPlayerShoot = 10, _12_SecondTutorialTargetingAgainWait = 11,
           _13_SecondTutorialTargetingAgain = 12)

}
