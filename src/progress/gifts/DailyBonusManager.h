#pragma once

#include "foundation/DateTime.h"
#include "foundation/Saved.h"
#include "foundation/SingletonComponent.h"
#include "progress/ChestsType.h"

namespace GameFlow {

/// Counts the days since the last daily bonus. DailyBonusPopup pays the bonus for all these days at once.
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
