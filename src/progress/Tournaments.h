#pragma once

#include "foundation/DateTime.h"
#include "foundation/kinds/TankType.h"

#include <vector>

namespace GameFlow {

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
