#pragma once

#include "foundation/kinds/EffectType.h"
#include "ui/legacy/widgets/missions/DailyMissionOldCell.h"

namespace GameFlow {

class GUIEventPopupBase;

/// A mission during an event. Its reward flies to the progress bar in several pieces.
class EventDailyMissionOldCell : public DailyMissionOldCell {
    FIELDS(EventDailyMissionOldCell, DailyMissionOldCell, claimEffect, currencyCoinsCount, currencyFlightTime)

public:
    static constexpr const char* CLAIM_TWEENER_NAME = "MissionClaimTweener";

    EffectType claimEffect = EffectType::DailyPumpkinClaim;
    int currencyCoinsCount = 10;
    float currencyFlightTime = 0.2f;  ///< Seconds in which one piece of the reward flies.

    void SetEventPopup(GUIEventPopupBase& popup);

protected:
    void UniqueClaimSequence() override;

private:
    void CreateTweener(int count);

    Ref<GUIEventPopupBase> _eventPopup;
};

}
