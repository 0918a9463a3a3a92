#pragma once

#include "battle/bots/AISettings.h"
#include "engine/core/Enum.h"
#include "engine/core/Type.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// An enemy in a tournament.
struct TournamentTankInfo {
    FIELDS(TournamentTankInfo, void, tankType, hpMultiplier, damageMultiplier, weaponTypes, aiSettings)

    TankType tankType{};
    float hpMultiplier = 1;
    float damageMultiplier = 1;
    std::vector<WeaponType> weaponTypes;
    AISettings aiSettings;
};

/// A wave of enemies in a tournament. It arrives when the previous wave is beaten.
struct TournamentWaveInfo {
    FIELDS(TournamentWaveInfo, void, tankInfos)

    std::vector<TournamentTankInfo> tankInfos;
};

/// One of the three tournaments.
struct TournamentInfo {
    FIELDS(TournamentInfo, void, number, tournamentWaveInfo)

    int number = 0;  ///< Number of the tournament, from 1 (the easiest) to 3.
    std::vector<TournamentWaveInfo> tournamentWaveInfo;
};

}
