/*
 * Shows a mission whose cell is removed after the claim. While the mission is open, the cell
 * redraws itself whenever DailyMissionBase reports a new value. A claim starts the tweens, pays,
 * raises OnClaim, and destroys the cell one second later.
 */
#include "ui/legacy/widgets/missions/DailyMissionPlusCell.h"

#include "foundation/extensions/StringExtension.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GUIManager.h"
#include "progress/missions/DailyMissionBase.h"
#include "ui/menu/missions/DailyMissionCell.h"

namespace GameFlow {

COMPONENT(DailyMissionPlusCell)

std::string DailyMissionPlusCell::ProgressRatio(float currentValue, float necessaryValue, float divider) {
    // Turns "2/3" into "2 / 3".
    return StringExtension::ReplaceLastOccurrence(
        DailyMissionCell::ProgressRatio(currentValue, necessaryValue, divider), "/", " / ");
}

void DailyMissionPlusCell::OnEnable() {
    Listen(DailyMissionBase::OnValueChange, &DailyMissionPlusCell::UpdateCell);
}

void DailyMissionPlusCell::UpdateCell() {
    // The event can arrive before the cell has been given a mission.
    if (GetDailyMissionBase())
        SetCell();
}

void DailyMissionPlusCell::ShowAppear() {
    appearTween->Restart();
}

void DailyMissionPlusCell::ClaimButton_OnClick() {
    GUIManager::InputDisable(*claimButton);
    claimTween->Restart();
    for (const auto& tween : alphaTweeners)
        tween->Restart();
    PayReward();
    OnClaim(GetCurrentNumber());
    FinishClaim();
}

Task<> DailyMissionPlusCell::FinishClaim() {
    // Leaves time for the tweens and for the flying reward, which PayReward made a child of this
    // cell.
    co_await Seconds(1);
    if (IsDestroyed())
        co_return;
    GUIManager::InputEnable(*claimButton);
    GetOwner().Destroy();
}

}
