#pragma once

#include "foundation/DateTime.h"
#include "foundation/Saved.h"
#include "foundation/SingletonComponent.h"
#include "progress/ChestsType.h"

namespace GameFlow {

/// The daily bonus. It counts the days since the player has taken it last, and all of them are paid at once.
/// DailyBonusPopup pays them.
class DailyBonusManager : public SingletonComponent<DailyBonusManager> {
    FIELDS(DailyBonusManager, SingletonComponent<DailyBonusManager>, CoinsForDay, GemsForDay, ChestsForDay,
           TypeOfRewardChest)

public:
    int CoinsForDay = 0;
    int GemsForDay = 0;
    int ChestsForDay = 0;
    ChestsType TypeOfRewardChest = ChestsType::Free;

    int GetRewardDaysCount() const;
    void ClaimReward();

private:
    Saved<DateTime> _lastClaim{"last_daily_bonus_date"};
};

}
