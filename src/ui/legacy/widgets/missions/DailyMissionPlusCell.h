#pragma once

#include "ui/legacy/widgets/missions/DailyMissionCellBase.h"

namespace GameFlow {

class TweenColor;
class TweenPosition;

/// A daily mission in DailyMissionPlusPopup. After the claim, the cell disappears, and a new one comes.
class DailyMissionPlusCell : public DailyMissionCellBase {
    FIELDS(DailyMissionPlusCell, DailyMissionCellBase, appearTween, claimTween, alphaTweeners)

public:
    /// Raised when the reward was claimed. The argument is the number of the cell.
    inline static Event<int> OnClaim;

    Ref<TweenPosition> appearTween;
    Ref<TweenPosition> claimTween;
    std::vector<Ref<TweenColor>> alphaTweeners;

    static std::string ProgressRatio(float currentValue, float necessaryValue, float divider = 0);

    void ShowAppear();

    void OnEnable() override;

protected:
    std::string GetProgressRatio(float current, float necessary, float divider) const override {
        return ProgressRatio(current, necessary, divider);
    }
    void ClaimButton_OnClick() override;

private:
    void UpdateCell();
    Task<> FinishClaim();
};

}
