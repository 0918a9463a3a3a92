/*
 * Extends the base cell with event rewards and a countdown to the next mission. While a special
 * event runs, SetCell replaces the reward drawn by the base class, and a claim pays through
 * UniqueClaimSequence instead of PayReward. The claim is recorded at once, but OnClaim, the return
 * of input and the redraw follow 0.3 seconds later in FinishClaim.
 */
#include "ui/legacy/widgets/missions/DailyMissionOldCell.h"

#include "battle/achievements/AchivementsManager.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GUIManager.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProposalManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/missions/DailyMissionCell.h"

namespace GameFlow {

COMPONENT(DailyMissionOldCell)

std::string DailyMissionOldCell::ProgressRatio(float currentValue, float necessaryValue, float divider) {
    return DailyMissionCell::ProgressRatio(currentValue, necessaryValue, divider);
}

void DailyMissionOldCell::SetCell() {
    DailyMissionCellBase::SetCell();
    // Must come after the base call, which writes the normal reward into the same label, sprite
    // and RealRewardValue.
    if (!EventsManager::Instance().IsDefaultEvent())
        ShowEventReward();
    nextMissionObject->SetActive(IsOver());
    // The scale tweens start again on each redraw of a claimed mission, not only right after the
    // claim.
    if (IsOver())
        for (const auto& tween : {nextMissionObjectScale, timerObjectScale})
            tween->Restart();
}

void DailyMissionOldCell::ShowEventReward() {
    const EventBase& event = EventsManager::Instance().GetCurrentGameEvent();
    // UniqueClaimSequence later pays this stored amount, so the player gets what the label shows.
    GetDailyMissionBase()->RealRewardValue = event.rewardForMission;
    rewardSprite->SetDrawing(event.ownCurrencyIconName);
    rewardLabel->SetText(std::to_string(event.rewardForMission));
}

void DailyMissionOldCell::OnFrame() {
    const AchivementsManager& missions = AchivementsManager::Instance();
    timerLabel->SetText(ProposalManager::Instance().GetProposalTimeString(
        missions.GetResetTournamentTimeNeed(missions.LastMissionGenerateDateTime)));
}

void DailyMissionOldCell::ClaimButton_OnClick() {
    GUIManager::InputDisable(*claimButton);
    // IsOver reads this record, so the redraw in FinishClaim hides the mission and shows
    // nextMissionObject.
    AchivementsManager::Instance().SetClaimedMission(true, GetCurrentNumber());
    // A type named WinBattle, for example, is reported as win_battle.
    const std::string name = StringExtension::PascalToSnakeCase(NameOf(GetDailyMissionBase()->type));
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    analytics.SendEvent("daily_mission_claimed");
    analytics.SendEvent("daily_mission", {{"name", name}, {"action_type", "finish"}},
                        AnalyticsProcessors::Appmetrica);
    if (EventsManager::Instance().IsDefaultEvent())
        PayReward();
    else
        UniqueClaimSequence();
    // Not awaited: the handler returns while the rest of the claim waits in the coroutine.
    FinishClaim();
}

void DailyMissionOldCell::UniqueClaimSequence() {
    EventsManager::Instance().GetCurrentGameEvent().AddCurency(GetDailyMissionBase()->RealRewardValue,
                                                               "mission", "mission_reward");
}

Task<> DailyMissionOldCell::FinishClaim() {
    co_await Seconds(0.3);
    // The cell may have been destroyed during the wait.
    if (IsDestroyed())
        co_return;
    OnClaim();
    GUIManager::InputEnable(*claimButton);
    SetCell();
}

}
