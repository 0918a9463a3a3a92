#pragma once

#include "ui/legacy/widgets/missions/DailyMissionCellBase.h"

namespace GameFlow {

class TweenScale;

/// A daily mission in DailyMissionPopupOld. After the claim, shows the time until the next mission.
class DailyMissionOldCell : public DailyMissionCellBase {
    FIELDS(DailyMissionOldCell, DailyMissionCellBase, timerLabel, timerObjectScale, nextMissionObjectScale,
           nextMissionObject)

public:
    inline static Event<> OnClaim;

    Ref<Text> timerLabel;
    Ref<TweenScale> timerObjectScale;
    Ref<TweenScale> nextMissionObjectScale;
    Ref<SceneObject> nextMissionObject;

    /// Returns a text like "2/3". With a divider of 1000, only full thousands count.
    static std::string ProgressRatio(float currentValue, float necessaryValue, float divider = 0);

    using DailyMissionCellBase::SetCell;
    void SetCell() override;
    void OnFrame() override;

protected:
    std::string GetProgressRatio(float current, float necessary, float divider) const override {
        return ProgressRatio(current, necessary, divider);
    }
    void ClaimButton_OnClick() override;

    /// Gives the reward of the mission in the currency of the current event.
    virtual void UniqueClaimSequence();

private:
    void ShowEventReward();
    Task<> FinishClaim();
};

}
