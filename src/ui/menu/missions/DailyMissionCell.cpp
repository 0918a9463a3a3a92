#include "ui/menu/missions/DailyMissionCell.h"

#include "battle/achievements/AchivementsManager.h"
#include "engine/animation/Tween.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GUIManager.h"
#include "progress/ContentManager.h"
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

// Once a second would do, but nobody should see the clock jump when the mission has just been paid.
void DailyMissionCell::OnFrame() {
    if (nextMissionObject->IsActiveSelf())
        timerLabel->SetText(ProposalManager::Instance().GetProposalTimeString(
            AchivementsManager::Instance().GetResetTournamentTimeNeed(_lastGenerate)));
}

void DailyMissionCell::SetCell() {
    if (_mission)
        SetCell(*_mission, CurrentNumber);
}

void DailyMissionCell::SetCell(DailyMissionBase& mission, int number) {
    _mission = mission;
    CurrentNumber = number;
    const bool isComplete = mission.IsMissionComplete();
    const bool isClaimed = AchivementsManager::Instance().IsClaimedMission(number);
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

void DailyMissionCell::ShowReward(DailyMissionBase& mission) {
    const EventsManager& events = EventsManager::Instance();
    EventMissionRewardType reward = mission.GetDailyMissionReward() == DailyMissionReward::Gems
                                        ? EventMissionRewardType::Gems
                                        : EventMissionRewardType::Coins;
    mission.RealRewardValue = mission.GetRewardValue();
    if (!events.IsDefaultEvent()) {
        reward = events.GetCurrentGameEvent().rewardType;
        mission.RealRewardValue = events.GetCurrentGameEvent().rewardForMission;
    }
    rewardSprite->SetDrawing(ContentManager::Instance().GetCurrencyIconByType(reward));
    rewardLabel->SetText(std::to_string(mission.RealRewardValue));
}

void DailyMissionCell::ShowProgress(const DailyMissionBase& mission) {
    const float current = mission.GetCurrentValue();
    const float necessary = mission.GetNecessaryValue();
    const float divider = mission.divider;
    missionProgressBar->SetShare(
        divider == 0 ? current / necessary : std::floor(current / divider) / std::floor(necessary / divider));
    missionProgressBarLabel->SetText(ProgressRatio(current, necessary, divider));
}

// Halves go to the even neighbour, as in the description.
std::string DailyMissionCell::ProgressRatio(float current, float necessary, float divider) {
    if (divider != 0) {
        current = std::floor(current / divider);
        necessary = std::nearbyint(necessary / divider);
    }
    return StringExtension::FormatNumber(current) + "/" + StringExtension::FormatNumber(necessary);
}

void DailyMissionCell::ClaimButton_OnClick() {
    AchivementsManager& missions = AchivementsManager::Instance();
    if (!_mission || !_mission->IsMissionComplete() || missions.IsClaimedMission(CurrentNumber))
        return;
    GUIManager::InputDisable(*this);
    missions.SetClaimedMission(true, CurrentNumber);
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::DAILY_QEST_CLAIMED);
    AnalyticsManager::Instance().SendEvent(
        AnalyticsKeys::DAILY_MISSION,
        {{AnalyticsKeys::ParametersKeys::NAME, StringExtension::PascalToSnakeCase(NameOf(_mission->type))},
         {"action_type", std::string("finish")}},
        AnalyticsProcessors::Appmetrica);
    if (EventsManager::Instance().IsDefaultEvent())
        Pay(*_mission);
    else
        UniqueClaimSequence();
    After(0.3, [this] {
        EventsDispatcher::Instance().CallDailyMissionCellClaimEvent();
        GUIManager::InputEnable(*this);
        if (!IsDestroyed())
            TurnOver();
    });
}

// On the back is the next order, still sealed.
void DailyMissionCell::TurnOver() {
    Tween(GetOwner()).Scale({1, 0.05f}, 0.1s).Ease(InQuad).Then([this] {
        SetCell();
        Tween(GetOwner()).Scale(1, 0.25s).Ease(OutBack);
    });
}

void DailyMissionCell::Pay(const DailyMissionBase& mission) {
    ProgressManager& progress = ProgressManager::Instance();
    const auto play = [](ParticleEffect& effect) {
        effect.GetOwner().SetActive(false);
        effect.GetOwner().SetActive(true);
    };
    if (mission.GetDailyMissionReward() == DailyMissionReward::Coins) {
        progress.AddCoins(mission.RealRewardValue, "mission", "daily", "daily_mission_reward");
        play(*coinsVfx);
    } else if (mission.GetDailyMissionReward() == DailyMissionReward::Gems) {
        progress.AddGems(mission.RealRewardValue, "mission", "daily", "daily_mission_reward");
        play(*gemsVfx);
    }
}

}
