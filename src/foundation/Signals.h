#pragma once

#include "foundation/kinds/FirstMatchTutorialPart.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/MenuTutorialPart.h"
#include "foundation/kinds/WeaponType.h"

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

/// The player has done what a part of a tutorial wants. T lists the parts of that tutorial.
template<typename T>
struct TutorialPartCompletedSignalBase {
    T completedPartType;
};
using MenuTutorialPartCompletedSignal = TutorialPartCompletedSignalBase<MenuTutorialPart>;
using FirstMatchTutorialPartCompletedSignal = TutorialPartCompletedSignalBase<FirstMatchTutorialPart>;

}
