/*
 * Shows today's missions in cells, with a bar that counts the claimed ones and a chest as the
 * prize for claiming all of them. ShowToday refreshes everything, while a claim in a cell raises
 * an event that refreshes only the bar. When the last mission is claimed, the bar gives way to the
 * claim button and the chest begins to jump. Taking the chest updates the state and pays at once,
 * and the animation that follows only affects what is seen.
 */
#include "ui/menu/missions/DailyMissionsPopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/achievements/AchivementsManager.h"
#include "engine/animation/Tween.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/audio/AudioManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/tweens/MoveObject.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/ChestsType.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/missions/DailyMissionCell.h"

namespace GameFlow {

COMPONENT(DailyMissionsPopup)

void DailyMissionsPopup::OnCreate() {
    Popup::OnCreate();
    claimButton->onClick.Add(this, &DailyMissionsPopup::ClaimButton_OnClick);
    EventsDispatcher::Instance().OnDailyMissionCellClaim.Add(this, &DailyMissionsPopup::SetBar);
    AchivementsManager::OnMissionNotificationUpdated.Add(this, &DailyMissionsPopup::ShowToday);
}

void DailyMissionsPopup::Show(const std::string& showReason) {
    Popup::Show(showReason);
    // Comes before ShowToday, so that the cells show whatever this changes in the missions.
    AchivementsManager::Instance().CheckMissionGenerator(false);
    ShowToday();
    AudioManager::Instance().SetPause(AudioType::Music, true);
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::DAILY_MISSION_POPUP_SHOW);
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::QuestsOpen);
}

void DailyMissionsPopup::Hide(const std::string& result) {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::QuestsClose);
    AudioManager::Instance().SetPause(AudioType::Music, false);
    Popup::Hide(result);
}

// Shows today's missions. Called when the popup opens, and when new missions come while it is open. Then the
// player has seen them, and SetDailyMissionPopupShouldView raises the event that calls this function again.
void DailyMissionsPopup::ShowToday() {
    AchivementsManager& missions = AchivementsManager::Instance();
    if (missions.IsDailyMissionPopupShouldView())
        return missions.SetDailyMissionPopupShouldView(false);
    for (const auto& [number, mission] : missions.currentMission) {
        if (number >= MISSIONS_MAX_NUMBERS || !mission)
            continue;
        // Cells are reused when the popup opens again. At most one is added for each mission, so
        // the numbers have to come in rising order from 0 without gaps.
        if (number >= int(_dailyMissionCellList.size()))
            _dailyMissionCellList.push_back(Instantiate(*cellPrefab, *cellsParent));
        _dailyMissionCellList[number]->SetCell(*mission, number);
    }
    SetBar();
    ShowChest();
}

void DailyMissionsPopup::SetBar() {
    const AchivementsManager& missions = AchivementsManager::Instance();
    const bool isChestClaimed = missions.IsClaimedChest;
    int claimed = 0;
    for (int number = 0; number < MISSIONS_MAX_NUMBERS; ++number)
        claimed += missions.IsClaimedMission(number);
    // A chest that is already taken is not offered again, although all missions still count as
    // claimed.
    const bool isChestReady = claimed == MISSIONS_MAX_NUMBERS && !isChestClaimed;
    progressBarObject->SetActive(!isChestReady);
    claimButton->GetOwner().SetActive(isChestReady);
    // SetBar runs many times while the chest is ready, but the flag lets only one Hop run. The
    // flag is not touched while the chest is not ready, because the first condition then ends the
    // test.
    if (isChestReady && !std::exchange(_isHopping, true))
        Run(Hop());
    // The bar goes back to 0 once the chest is taken.
    const int shown = isChestClaimed ? 0 : claimed;
    progressBar->SetShare(float(shown) / MISSIONS_MAX_NUMBERS);
    progressBarLabel->SetText(DailyMissionCell::ProgressRatio(float(shown), MISSIONS_MAX_NUMBERS, 0));
}

// Lets the chest jump now and then until the player opens it.
Task<> DailyMissionsPopup::Hop() {
    // SetBar ends this loop by hiding the button. The loop looks only every 3 seconds, so the flag
    // may be cleared that much later.
    while (claimButton->GetOwner().IsActiveSelf()) {
        Skeleton& chest = chestAnimation->GetSkeleton();
        chest.Play("idle_jump");
        chest.Queue(CHEST_ANIMATION_IDLE_NAME, {.loop = true});
        co_await Seconds(3);
    }
    _isHopping = false;
}

void DailyMissionsPopup::ShowChest() {
    const bool isTaken = AchivementsManager::Instance().IsClaimedChest;
    chestAhead->SetActive(!isTaken);
    chestTaken->SetActive(isTaken);
    chestAnimation->isGrey = isTaken;
    chestAnimation->GetSkeleton().color = isTaken ? takenColor : Color();
}

void DailyMissionsPopup::ClaimButton_OnClick() {
    if (!claimButton->IsActive())
        return;
    // Has to be set before SetBar, which reads it to hide the button and empty the bar. ShowChest
    // is left to the end of FlyAway, so that the chest keeps its colours while it flies.
    AchivementsManager::Instance().IsClaimedChest = true;
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::DAILY_CHEST_CLAIMED);
    SetBar();
    ProgressManager::Instance().AddChestsCountByType(ChestsType::Gold, 1, "daily_mission", "chest",
                                                     "daily_mission");
    EventsDispatcher::Instance().CallDailyMissionClaimEvent();
    Run(FlyAway());
}

Task<> DailyMissionsPopup::FlyAway() {
    const float seconds = chestMoveAnimation->lenght;
    chestMoveVfx->GetOwner().SetActive(true);
    chestIdleVfx->Stop();
    Tween(*shop).Scale(1, 0.25s).Ease(OutBack);
    chestScaleDownAnimation->PlayAnimationAsync();
    co_await Seconds(seconds);

    // The goal is known in world coordinates, but the chest is moved relative to its parent, so
    // the inverse matrix of the parent converts it.
    const Matrix& home = chestPosition->GetParent()->transform.GetWorldMatrix();
    const Vec2 goal = home.GetInverse() * chestFinalTransform->transform.GetWorldPosition().GetFlat();
    TweenPosition::SetPosition(*chestPosition, Vec3::From(goal), seconds);
    chestScaleDownAnimation->PlayAnimationAsync();
    co_await Seconds(seconds);

    SoundManager::Instance().PlayAudioWithKey("FLY_CARD_IN_ROULETTE");
    chestAnimation->GetOwner().SetActive(false);
    // The shop grows, settles after 0.42 seconds, and waits until 0.92 before it shrinks away. It
    // is therefore still visible when the chest comes back at 0.6.
    Tween(*shop).Scale(1.35f, 0.12s).Scale(1, 0.3s).Ease(OutBounce).Wait(0.5s).Scale(0, 0.15s);
    co_await Seconds(0.6);

    chestAnimation->GetOwner().SetActive(true);
    MoveObject(*chestPosition, {});
    chestScaleUpAnimation->PlayAnimationAsync();
    Skeleton& chest = chestAnimation->GetSkeleton();
    chest.Play(CHEST_ANIMATION_JUMP_NAME);
    chest.Queue(CHEST_ANIMATION_IDLE_NAME, {.loop = true});
    chestIdleVfx->Play();
    // The chest counts as claimed by now, so this makes it grey and switches to the object for a
    // taken chest.
    ShowChest();
}

}
