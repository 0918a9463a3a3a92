#pragma once

#include "battle/ResultScreenType.h"
#include "foundation/SingletonComponent.h"
#include "progress/RouletteChestType.h"
#include "ui/result/OpenButtonType.h"

namespace GameFlow {

/// Decides what the menu and the result of a match offer to the player, and when.
class ProposalManager : public SingletonComponent<ProposalManager> {
    FIELDS(ProposalManager, SingletonComponent<ProposalManager>, minMatchesForTimerChest,
           minutesFirstTimerChest, matchesWithFreeChestOnResult)

public:
    int minMatchesForTimerChest = 1;
    float minutesFirstTimerChest = 0;
    int matchesWithFreeChestOnResult = 3;

    ResultScreenType resultScreenType = ResultScreenType::None;  ///< Of the last match.
    bool IsNotificationPopupNeedShow = false;  ///< The player has seen enough to be asked for messages.

    /// A chest that comes by itself every few minutes.
    bool IsTimerChestAvailable() const;
    bool ShouldDailyMissionButtonShow() const;

    // The chest after a match.
    OpenButtonType GetResultOpenButtonType(ResultScreenType type) const;
    RouletteChestType GetRouletteChestType() const;

private:
    bool HasFreeResultChest() const;
};

}
