#pragma once

#include "battle/LevelState.h"
#include "battle/weapons/base/WeaponType.h"
#include "tutorial/FirstMatchTutorialPart.h"
#include "tutorial/MenuTutorialPart.h"

namespace GameFlow {

// What the signal bus tells. Most of it only interests the tutorials, which wait until the player does
// something:
//
//     co_await SignalWaitExtensions::WaitForSignalAsync<MovePlayerTankSignal>(signalBus);

struct LevelStateChangedSignal {
    LevelState newState;
};

struct WeaponChangedSignal {
    WeaponType newWeapon;
};

struct ClickChangeWeaponSignal {};
struct MovePlayerTankSignal {};
struct AirDropReceived {};

struct MenuTutorialPartCompletedSignal {
    MenuTutorialPart completedPartType;
};

struct FirstMatchTutorialPartCompletedSignal {
    FirstMatchTutorialPart completedPartType;
};

}
