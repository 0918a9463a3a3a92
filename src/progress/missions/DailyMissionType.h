#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Kinds of daily missions. The names and the numbers are stored.
NAMED_ENUM(DailyMissionType, int, DamageTanks = 1, KillTanks = 2, DriveMiles = 3, PickUpBoxes = 4,
           KillTankType = 5, WinMultiplayerGame = 6, UpgradeSomething = 7, Fires = 8, PlayBattles = 9,
           WinTournaments = 10, EarnCoins = 11, BuyTanks = 12)

NAMED_ENUM(DailyMissionReward, int, Random = 0, Gems = 1, Coins = 2)

class DailyMissionTypeExtension {
public:
    /// False if the player can't complete such a mission any more, for example because all tanks are bought.
    static bool CanBeCompleted(DailyMissionType type);
};

}
