/*
 * Limits, pauses and prices come from the tuning data of ProgressManager, while last dates and
 * used tanks are stored under one key for each tournament. The class has no fields of its own.
 * IsAvailableTournament combines both sources: the tournament is open when no time is left of the
 * pause since the last date.
 */
#include "progress/Tournaments.h"

#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/SavedNumbers.h"

#include <limits>

namespace GameFlow {

namespace {

std::string GetPrefsKey(const char* key, int number) {
    // For example, "used_tank_" and 2 give "used_tank_2". Reading and writing must build the same
    // key, or stored values are no longer found.
    return key + std::to_string(number);
}

const InGameAbTestData& GetTuning() {
    return ProgressManager::Instance().GetInGameAbTestData();
}

}

int Tournaments::TanksNeedToUnlockTournamentMode(int levelTournament) const {
    const InGameAbTestData& data = GetTuning();
    // Numbers other than 2 and 3 count as the first tournament, as in
    // GetPriceResetLevelTournament.
    return levelTournament == 3   ? data.TankCountForUnlockThirdTournamentMode
           : levelTournament == 2 ? data.TankCountForUnlockSecondTournamentMode
                                  : data.TankCountForUnlockFirstTournamentMode;
}

int Tournaments::GetTimeFromLevelTournament(int levelTournament) const {
    const InGameAbTestData& data = GetTuning();
    switch (levelTournament) {
        case 1:
            // The tuning data has hours, so 8 hours become 28800 seconds.
            return data.tournamentFirstCooldownInHour * 3600;
        case 2:
            return data.tournamentSecondCooldownInHour * 3600;
        case 3:
            return data.tournamentThirdCooldownInHour * 3600;
        default:
            // An unknown number gets the longest pause that an int can hold, about 68 years,
            // rather than that of the first tournament.
            return std::numeric_limits<int>::max();
    }
}

int Tournaments::GetPriceResetLevelTournament(int levelTournament) const {
    const InGameAbTestData& data = GetTuning();
    return levelTournament == 3   ? data.tournamentThirdPriceReset
           : levelTournament == 2 ? data.tournamentSecondPriceReset
                                  : data.tournamentFirstPriceReset;
}

bool Tournaments::IsEnableResetTournament() const {
    return GetTuning().IsEnableResetTournament;
}

bool Tournaments::IsAvailableTournament(int tournamentNumber) const {
    return ProposalManager::GetTimeNeed(GetTimeFromLevelTournament(tournamentNumber),
                                        GetLastDateTournament(tournamentNumber)) == 0;
}

DateTime Tournaments::GetLastDateTournament(int tournamentNumber) const {
    // The key and the Saved object are temporaries that live until the return value is made, so
    // c_str() stays valid while the date is read.
    return Saved<DateTime>(GetPrefsKey("tournament_", tournamentNumber).c_str());
}

void Tournaments::SetLastDateTournament(const DateTime& inValue, int tournamentNumber) {
    CustomPlayerPrefs::SetDateTime(GetPrefsKey("tournament_", tournamentNumber), inValue);
}

std::vector<TankType> Tournaments::GetUsedTank(int tournamentNumber) const {
    return GetSavedKinds<TankType>(GetPrefsKey("used_tank_", tournamentNumber));
}

void Tournaments::SetUsedTank(const std::vector<TankType>& tankTypes, int tournamentNumber) {
    SetSavedKinds(GetPrefsKey("used_tank_", tournamentNumber), tankTypes);
}

}
