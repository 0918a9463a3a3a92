/*
 * Shows how many of the daily missions are claimed, and offers a chest once all of them are. The
 * claimed flags live in AchivementsManager, and SetBar derives the bar and the button from them
 * whenever a cell reports a claim or the chest is taken. Claiming the chest first records it and
 * adds the reward, and then plays an animation that ends with the chest back in its place.
 */
#include "ui/legacy/popups/missions/DailyMissionPopupOld.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/achievements/AchivementsManager.h"
#include "battle/EffectManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "legacy/toolkit/FillHolder.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/ChestsType.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/legacy/widgets/missions/DailyMissionOldCell.h"

namespace GameFlow {

COMPONENT(DailyMissionPopupOld)

namespace {

constexpr int MissionCount = 3;

// Converts a plain scale to layout pixels, the same on both axes.
Vec2 ToCanvas(float scale) {
    return Vec2{scale, scale} * LayoutPixel;
}

}

void DailyMissionPopupOld::OnCreate() {
    GUIPopup::OnCreate();
    claimButton->onClick.Add(this, &DailyMissionPopupOld::ClaimButton_OnClick);
}

void DailyMissionPopupOld::OnEnable() {
    SetBar();
    Listen(DailyMissionOldCell::OnClaim, &DailyMissionPopupOld::SetBar);
}

void DailyMissionPopupOld::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    GUIPopup::Show(std::move(onFinished), immediately, delay, callInvokes);
    InitializeDailyMissionCells();
    AchivementsManager::Instance().SetDailyMissionPopupShouldView(false);
    // The effect is kept in _idleEffect, so that showing the popup again does not put a second one
    // on top of it.
    if (!_idleEffect)
        _idleEffect =
            EffectManager::Instance().PlayEffectWith(EffectType::DailyMissionChestIdle, *chestEffect);
    AnalyticsManager::Instance().SendEvent("daily_mission_popup_show");
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::QuestsOpen);
}

void DailyMissionPopupOld::Hide() {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::QuestsClose);
    GUIPopup::Hide();
}

// Two claimed missions fill the bar to 2/3. With three the button takes its place, until the chest
// is claimed and the bar returns at 0.
void DailyMissionPopupOld::SetBar() {
    const AchivementsManager& missions = AchivementsManager::Instance();
    int claimed = 0;
    for (int cell = 0; cell < MissionCount; ++cell)
        claimed += missions.IsClaimedMission(cell);
    const bool isChestWaiting = claimed == MissionCount && !missions.IsClaimedChest;
    progressBarObject->SetActive(!isChestWaiting);
    claimButton->GetOwner().SetActive(isChestWaiting);
    // The missions still count as claimed after the chest is taken, so the count is set to zero to
    // show an empty bar.
    if (missions.IsClaimedChest)
        claimed = 0;
    progressBar->SetFillAmount(float(claimed) / MissionCount);
    progressBarLabel->SetText(DailyMissionOldCell::ProgressRatio(float(claimed), MissionCount));
}

void DailyMissionPopupOld::InitializeDailyMissionCells() {
    const auto& missions = AchivementsManager::Instance().currentMission;
    // A place without a mission is skipped, and its content is left alone.
    for (int number = 0; number < std::ssize(cellObjects); ++number)
        if (const auto found = missions.find(number); found != missions.end() && found->second)
            FillHolder(*cellObjects[number], dailyMissionOldCellTemplate).SetCell(*found->second, number);
}

void DailyMissionPopupOld::ClaimButton_OnClick() {
    // Must be set before SetBar, which reads it to hide the button and bring back the bar.
    AchivementsManager::Instance().IsClaimedChest = true;
    AnalyticsManager::Instance().SendEvent("daily_chest_claimed");
    SetBar();
    InitializeDailyMissionCells();
    // The reward is added before the animation, so it does not depend on the popup living until
    // the chest has landed.
    ProgressManager::Instance().AddChestsCountByType(ChestsType::Gold, 1, "daily_mission", "chest",
                                                     "daily_mission");
    FlyAwayWithChest();
    OnClaim();
}

Task<> DailyMissionPopupOld::FlyAwayWithChest() {
    constexpr float GrowSeconds = 0.2f;
    SceneObject& chest = chestAnimation->GetOwner();
    TweenScale::SetScale(chest, ToCanvas(TOP_CHEST_SCALE), GrowSeconds);
    if (SceneObject* effect =
            EffectManager::Instance().PlayEffectWith(EffectType::ClaimTournamentChest, *chestEffect, {}, 1))
        effect->transform.SetScale(Vec3::From(Vec2{2, 2} * CHEST_EFFECT_SCALE));
    co_await Seconds(GrowSeconds);
    // The popup may be destroyed during the wait, and its members must not be touched after that.
    // The same check follows the second wait.
    if (IsDestroyed())
        co_return;

    const Vec3 goal = chestFinalTransform->transform.GetWorldPosition();
    // The goal is a world position, while the tween moves the object relative to its parent, so
    // the position is converted first.
    TweenPosition::SetPosition(*chestPosition, chestPosition->GetParent()->transform.FromWorld(goal),
                               CHEST_MOVING_DURATION);
    TweenScale::SetScale(chest, ToCanvas(END_CHEST_SCALE), CHEST_MOVING_DURATION);
    chestColor->SetEndState();
    co_await Seconds(CHEST_MOVING_DURATION);
    if (IsDestroyed())
        co_return;

    // Puts colour, position and scale back with no duration. The chest then plays its jump once,
    // followed by the looped idle animation.
    chestColor->SetBeginStateImmediately();
    TweenPosition::SetPosition(*chestPosition, {}, 0);
    TweenScale::SetScale(chest, ToCanvas(BEGIN_CHEST_SCALE), 0);
    chestAnimation->GetSkeleton().Play(CHEST_ANIMATION_JUMP_NAME);
    chestAnimation->GetSkeleton().Queue(CHEST_ANIMATION_IDLE_NAME, {.loop = true});
}

}
