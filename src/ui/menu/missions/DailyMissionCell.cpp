/*
 * Shows one daily mission and pays its reward. SetCell derives the visible objects from two facts,
 * whether the mission is complete and whether it is claimed, and also fixes the currency and
 * amount that a later click pays. A click marks the mission as claimed, pays, and after a short
 * pause raises the event that updates the popup's bar. The cell then turns over and calls SetCell
 * again to show its other side.
 */
#include "ui/menu/missions/DailyMissionCell.h"

#include "battle/achievements/AchivementsManager.h"
#include "engine/animation/Tween.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GUIManager.h"
#include "progress/ContentManager.h"
#include "progress/EventMissionRewardType.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

#include <cmath>

namespace GameFlow {

COMPONENT(DailyMissionCell)

void DailyMissionCell::OnCreate() {
    claimButton->onClick.Add(this, &DailyMissionCell::ClaimButton_OnClick);
}

// The text is set in each frame, so that it is right as soon as the label appears.
void DailyMissionCell::OnFrame() {
    if (nextMissionObject->IsActiveSelf())
        timerLabel->SetText(ProposalManager::Instance().GetProposalTimeString(
            AchivementsManager::Instance().GetResetTournamentTimeNeed(_lastGenerate)));
}

void DailyMissionCell::SetCell() {
    // Does nothing until a mission has been given to the cell.
    if (_mission)
        SetCell(*_mission, CurrentNumber);
}

void DailyMissionCell::SetCell(DailyMissionBase& mission, int number) {
    _mission = mission;
    CurrentNumber = number;
    const bool isComplete = mission.IsMissionComplete();
    const bool isClaimed = AchivementsManager::Instance().IsClaimedMission(number);
    // An incomplete mission shows the description and its progress, a complete one the description
    // and the claim button, and a claimed one only the time until the next mission.
    nextMissionObject->SetActive(isComplete && isClaimed);
    descriptionObject->SetActive(!isComplete || !isClaimed);
    claimObject->SetActive(isComplete && !isClaimed);
    claimButton->GetOwner().SetActive(isComplete && !isClaimed);
    missionProgressObject->SetActive(!isComplete);

    icon->SetDrawing(mission.icon);
    descriptionLabel->SetText(mission.GetDescription());
    ShowReward(mission);
    if (isComplete)
        _lastGenerate = AchivementsManager::Instance().LastMissionGenerateDateTime;
    else
        ShowProgress(mission);
}

// Also sets the amount that the player will get. During a game event, all missions pay the same.
void DailyMissionCell::ShowReward(DailyMissionBase& mission) {
    const EventsManager& events = EventsManager::Instance();
    _paysGems = mission.GetDailyMissionReward() == DailyMissionReward::Gems;
    // Stored in the mission because ClaimButton_OnClick pays this value, so the player gets the
    // amount that the label shows.
    mission.RealRewardValue = mission.GetRewardValue();
    if (!events.IsDefaultEvent()) {
        _paysGems = events.GetCurrentGameEvent().rewardType == EventMissionRewardType::Gems;
        mission.RealRewardValue = events.GetCurrentGameEvent().rewardForMission;
    }
    rewardSprite->SetDrawing(ContentManager::Instance().GetCurrencyIconByType(
        _paysGems ? EventMissionRewardType::Gems : EventMissionRewardType::Coins));
    rewardLabel->SetText(LocalizationManager::FormatAmount(mission.RealRewardValue));
}

void DailyMissionCell::ShowProgress(const DailyMissionBase& mission) {
    const float current = mission.GetCurrentValue();
    const float necessary = mission.GetNecessaryValue();
    const float divider = mission.divider;
    // With a divider the bar moves in whole units: 2500 of 3000 with divider 1000 fills 2/3 of it.
    missionProgressBar->SetShare(
        divider == 0 ? current / necessary : std::floor(current / divider) / std::floor(necessary / divider));
    missionProgressBarLabel->SetText(ProgressRatio(current, necessary, divider));
}

// Rounds the needed value in the same way as the description of the mission does.
std::string DailyMissionCell::ProgressRatio(float current, float necessary, float divider) {
    if (divider != 0) {
        // The current value is rounded down, so that a unit counts only when it is full. For
        // example, 1700 of 2600 with divider 1000 gives "1/3".
        current = std::floor(current / divider);
        necessary = std::nearbyint(necessary / divider);
    }
    return StringExtension::FormatNumber(current) + "/" + StringExtension::FormatNumber(necessary);
}

void DailyMissionCell::ClaimButton_OnClick() {
    AchivementsManager& missions = AchivementsManager::Instance();
    // Tests the state again instead of relying on the button being hidden, so a repeated click on
    // a claimed mission pays nothing.
    if (!_mission || !_mission->IsMissionComplete() || missions.IsClaimedMission(CurrentNumber))
        return;
    // Input stays off until the delayed call below enables it with the same object.
    GUIManager::InputDisable(*this);
    // Marked before paying, so that the check above already refuses another claim.
    missions.SetClaimedMission(true, CurrentNumber);
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::DAILY_QEST_CLAIMED);
    AnalyticsManager::Instance().SendEvent(
        AnalyticsKeys::DAILY_MISSION,
        {{AnalyticsKeys::ParametersKeys::NAME, StringExtension::PascalToSnakeCase(NameOf(_mission->type))},
         {"action_type", std::string("finish")}},
        AnalyticsProcessors::Appmetrica);
    Pay(_mission->RealRewardValue);
    After(0.3, [this] {
        EventsDispatcher::Instance().CallDailyMissionCellClaimEvent();
        // Comes before the check for destruction, so that the player gets the input back even if
        // the cell has gone in the meantime.
        GUIManager::InputEnable(*this);
        if (!IsDestroyed())
            TurnOver();
    });
}

void DailyMissionCell::TurnOver() {
    // Squeezes the cell to 5% of its height, changes its content while it is almost flat, and
    // opens it again. This looks like a card being turned.
    Tween(GetOwner()).Scale({1, 0.05f}, 0.1s).Ease(InQuad).Then([this] {
        SetCell();
        Tween(GetOwner()).Scale(1, 0.25s).Ease(OutBack);
    });
}

void DailyMissionCell::Pay(int reward) {
    // Both functions take the same arguments, so only the pointer depends on the currency.
    const auto add = _paysGems ? &ProgressManager::AddGems : &ProgressManager::AddCoins;
    (ProgressManager::Instance().*add)(reward, "mission", "daily", "daily_mission_reward", 0);
    SceneObject& effect = (_paysGems ? gemsVfx : coinsVfx)->GetOwner();
    // Switched off first, so that the effect starts again even if the object is still active from
    // an earlier reward.
    effect.SetActive(false);
    effect.SetActive(true);
}

}
