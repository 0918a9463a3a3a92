#pragma once

#include "engine/core/Enum.h"
#include "foundation/DateTime.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// Which of the three tournaments the player may enter, from 1 to 3. It is a part of ProgressManager.
class Tournaments {
public:
    int TanksNeedToUnlockTournamentMode(int levelTournament) const;

    // After a tournament the player waits, unless gems end the pause.
    bool IsAvailableTournament(int tournamentNumber) const;
    int GetTimeFromLevelTournament(int levelTournament) const;  ///< Seconds.
    int GetPriceResetLevelTournament(int levelTournament) const;
    bool IsEnableResetTournament() const;
    bool IsTournamentsAvailableToReset() const { return true; }  ///< Each of them can be.
    DateTime GetLastDateTournament(int tournamentNumber) const;
    void SetLastDateTournament(const DateTime& inValue, int tournamentNumber);

    // Its two tanks rest as long.
    std::vector<TankType> GetUsedTank(int tournamentNumber) const;
    void SetUsedTank(const std::vector<TankType>& tankTypes, int tournamentNumber);
    void ClearUsedTank(int tournamentNumber) { SetUsedTank({}, tournamentNumber); }
};

}
