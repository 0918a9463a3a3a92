#pragma once

#include "engine/core/Enum.h"
#include "foundation/kinds/FirstMatchTutorialPart.h"
#include "foundation/kinds/MenuTutorialPart.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
DECLARE_ENUM(WeaponType)

// Signals for the SignalBus. Most of them are for tutorials, which wait with SignalWaitExtensions.

struct LevelStateChangedSignal {
    LevelState newState;
};

struct WeaponChangedSignal {
    WeaponType newWeapon;
};

struct ClickChangeWeaponSignal {};
struct MovePlayerTankSignal {};
struct AirDropReceived {};

/// Sent when the player has completed a part of a tutorial. T is the enumeration of that tutorial's parts.
template<typename T>
struct TutorialPartCompletedSignalBase {
    T completedPartType;
};
using MenuTutorialPartCompletedSignal = TutorialPartCompletedSignalBase<MenuTutorialPart>;
using FirstMatchTutorialPartCompletedSignal = TutorialPartCompletedSignalBase<FirstMatchTutorialPart>;

}
