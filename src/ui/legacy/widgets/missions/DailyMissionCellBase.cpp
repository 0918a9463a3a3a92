/*
 * Draws a daily mission and pays its reward for derived cells, which supply the click handler and
 * the progress text. SetCell with a mission must come first, because the other methods use the
 * stored mission. It ends in the virtual SetCell, which derived cells can extend. The amount on
 * display is kept in the mission's RealRewardValue, and PayReward pays that value.
 */
#include "ui/legacy/widgets/missions/DailyMissionCellBase.h"

#include "battle/achievements/AchivementsManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/EventMissionRewardType.h"
#include "progress/missions/DailyMissionBase.h"
#include "ui/legacy/PayReward.h"

#include <cmath>

namespace GameFlow {

COMPONENT(DailyMissionCellBase)

void DailyMissionCellBase::OnCreate() {
    claimButton->onClick.Add(this, &DailyMissionCellBase::ClaimButton_OnClick);
}

DailyMissionBase* DailyMissionCellBase::GetDailyMissionBase() const {
    return _dailyMissionBase.Get();
}

void DailyMissionCellBase::SetCell(DailyMissionBase& mission, int number) {
    _dailyMissionBase = mission;
    _currentNumber = number;
    SetCell();
}

void DailyMissionCellBase::SetCell() {
    const bool isComplete = _dailyMissionBase->IsMissionComplete();
    descriptionObject->SetActive(!IsOver());
    claimButton->GetOwner().SetActive(isComplete && !IsOver());
    missionProgressBar->GetOwner().GetParent()->SetActive(!isComplete);
    descriptionLabel->SetText(_dailyMissionBase->GetDescription());
    ShowReward();
    if (!isComplete)
        ShowProgress();
}

// The claim is looked up by the number of the cell, not by the mission itself.
bool DailyMissionCellBase::IsOver() const {
    return _dailyMissionBase->IsMissionComplete() &&
           AchivementsManager::Instance().IsClaimedMission(_currentNumber);
}

bool DailyMissionCellBase::PaysGems() const {
    return _dailyMissionBase->GetDailyMissionReward() == DailyMissionReward::Gems;
}

void DailyMissionCellBase::ShowReward() {
    DailyMissionBase& mission = *_dailyMissionBase;
    // Written on each redraw. A derived cell that pays something else must replace it afterwards,
    // as DailyMissionOldCell does.
    mission.RealRewardValue = mission.GetRewardValue();
    rewardSprite->SetDrawing(PaysGems() ? GEM_SPRITE_NAME : COIN_SPRITE_NAME);
    rewardLabel->SetText(std::to_string(mission.RealRewardValue));
}

void DailyMissionCellBase::ShowProgress() {
    const float current = _dailyMissionBase->GetCurrentValue();
    const float necessary = _dailyMissionBase->GetNecessaryValue();
    const float divider = _dailyMissionBase->divider;
    // With a divider, only full units count: 2500 of 3000 with a divider of 1000 fills 2 / 3 of
    // the bar, not 0.83.
    missionProgressBar->SetFillAmount(
        divider == 0 ? current / necessary : std::floor(current / divider) / std::floor(necessary / divider));
    missionProgressBarLabel->SetText(GetProgressRatio(current, necessary, divider));
}

void DailyMissionCellBase::PayReward() {
    const EventMissionRewardType type =
        PaysGems() ? EventMissionRewardType::Gems : EventMissionRewardType::Coins;
    // The namespace is needed because this method hides the free function of the same name. If
    // that returns an object, it becomes a child of this cell and shares its lifetime.
    if (SceneObject* coins =
            GameFlow::PayReward(type, _dailyMissionBase->RealRewardValue, rewardSprite->GetOwner(), "mission",
                                "daily", "daily_mission_reward"))
        coins->SetParentInPlace(GetOwner());
}

}
