#pragma once

#include "engine/core/Enum.h"
#include "foundation/kinds/FirstMatchTutorialPart.h"
#include "foundation/kinds/MenuTutorialPart.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
DECLARE_ENUM(WeaponType)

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
