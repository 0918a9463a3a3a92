#pragma once

#include "battle/ResultScreenType.h"
#include "foundation/DateTime.h"
#include "foundation/SingletonComponent.h"
#include "progress/RouletteChestType.h"
#include "ui/result/OpenButtonType.h"

namespace GameFlow {

/// Decides what the menu and the result of a match offer to the player, and when. It also has the clock of
/// everything that comes back after some hours.
class ProposalManager : public SingletonComponent<ProposalManager> {
    FIELDS(ProposalManager, SingletonComponent<ProposalManager>, minMatchesForTimerChest,
           minutesFirstTimerChest, matchesWithFreeChestOnResult)

public:
    int minMatchesForTimerChest = 1;
    float minutesFirstTimerChest = 0;
    int matchesWithFreeChestOnResult = 3;

    ResultScreenType resultScreenType = ResultScreenType::None;  ///< Of the last match.
    bool IsNotificationPopupNeedShow = false;  ///< The player has seen enough to be asked for messages.

    /// The time on the phone of the player.
    static DateTime DateTimeNowWithOffSet() { return DateTime::Now(); }

    /// The seconds that are left of a pause since a moment, or 0.
    static double GetTimeNeed(double pauseSeconds, const DateTime& since);

    /// A pause as the player reads it, "05 : 12 : 40", or that it is over.
    std::string GetProposalTimeString(double seconds) const;
    static std::string ConvertTimeSpanToString(double seconds);

    // A chest that comes by itself every few minutes.
    bool IsTimerChestAvailable() const;
    double GetTimerChestTimeNeed() const;  ///< Seconds.
    float GetMinutesBetweenTimerChest() const;

    bool ShouldDailyMissionButtonShow() const;

    // The chest after a match.
    OpenButtonType GetResultOpenButtonType(ResultScreenType type) const;
    RouletteChestType GetRouletteChestType() const;

private:
    bool HasFreeResultChest() const;
};

}
