/*
 * Runs the chest after a match in two stages: Show fills in the texts and hides the chest and its
 * buttons, and Reveal brings them in later and starts the hopping. There are two kinds of chest, a
 * present and one earned by victories, and the active state of ordinaryResultPanel remembers which
 * one it is. Both open buttons end in OpenChest, which passes leave on to the roulette, while the
 * skip button calls leave itself. So leave has to be set before the player can press anything.
 * Hide ends the running tasks.
 */
#include "ui/result/ResultChestPanel.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/AdPlacementType.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "engine/animation/Tween.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/layout/TextWithScaledBackground.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/result/ResultPopup.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ResultChestPanel)

static constexpr int LastTutorialStep = 17;

void ResultChestPanel::OnCreate() {
    freeChestButton->onClick.Add(this, &ResultChestPanel::OpenButton_OnClick);
    progressOpenChestButton->onClick.Add(this, &ResultChestPanel::ProgressOpenChestButton_OnClick);
    skipButton->onClick.Add(this, &ResultChestPanel::SkipButton_OnClick);
    // The skeleton sends several kinds of notices. Those of the kind Event carry the names that
    // are compared with the CHEST_EVENT constants.
    chestSkeletonGraphic->OnNotice.Add(this, [this](const Notice& notice) {
        if (notice.kind == Notice::Event)
            ChestAnimation_State_Event(notice.event);
    });
}

void ResultChestPanel::Show(ResultScreenType result, bool isPresent) {
    GetOwner().SetActive(true);
    place->SetActive(false);
    chestSkeletonGraphic->GetOwner().SetActive(false);
    fxChestEffect->SetActive(false);
    skipButton->GetOwner().SetActive(false);
    progressOpenChestButton->GetOwner().SetActive(false);
    // Reveal has no parameter for the kind of chest and reads it back from this panel, so nothing
    // may switch the panel between the two calls.
    ordinaryResultPanel->SetActive(isPresent);
    chestProgressPanel->SetActive(!isPresent);
    if (isPresent)
        InitializeOrdinaryResult(result);
    else
        InitializeResultWithProgress();
}

void ResultChestPanel::InitializeOrdinaryResult(ResultScreenType result) {
    _currentOpenButtonType = ProposalManager::Instance().GetResultOpenButtonType(result);
    const bool isVideo = _currentOpenButtonType == OpenButtonType::Video;
    freeChestButtonText->SetText(isVideo ? "ui.screen.result.open.button.text.video"
                                         : "ui.screen.result.open.button.text.freechest");
    freeChestButtonIcon->SetActive(isVideo);
    freeChestButton->GetOwner().SetActive(false);
    chestReachedPanel->SetActive(false);
}

void ResultChestPanel::InitializeResultWithProgress() {
    const int battles = ProgressManager::Instance().BattleCountWithSubscribtion;
    // The count goes on growing while an earned chest is skipped, so the share is capped: 2 of 3
    // victories fill about 0.67 of the bar, and 4 of 3 fill it completely. The casts keep 2 / 3
    // from becoming 0.
    resultProgressbar->SetShare(std::min(1.0f, float(battles) / float(maxBattlesCountToOpenChest)));
    battlesCountLabel->UpdateText(std::to_string(battles) + "/" + std::to_string(maxBattlesCountToOpenChest) +
                                  " " + LocalizationManager::LocalizedStringOrSource("ui.popup.result.wins"));
    chestReachedPanel->SetActive(IsProgressChestReached());
    chestNotReachedPanel->SetActive(!IsProgressChestReached());
}

bool ResultChestPanel::IsProgressChestReached() const {
    return ProgressManager::Instance().BattleCountWithSubscribtion >= maxBattlesCountToOpenChest;
}

void ResultChestPanel::Reveal() {
    place->SetActive(true);
    chestSkeletonGraphic->GetOwner().SetActive(true);
    Skeleton& chest = chestSkeletonGraphic->GetSkeleton();
    chest.Play(CHEST_ANIMATION_APPEAR_NAME);
    chest.Queue("idle", {.loop = true});
    // Asks for the panel's own flag, which Show has set, and not for the state of its parents.
    const bool isPresent = ordinaryResultPanel->IsActiveSelf();
    if (isPresent) {
        freeChestButton->GetOwner().SetActive(true);
        freeChestButtonAnimation->PlayAnimationAsync();
    } else {
        SceneObject& button = progressOpenChestButton->GetOwner();
        button.SetActive(true);
        // The scale is reset before the tween, so that the button grows from there to its full
        // size with a slight overshoot.
        button.transform.SetScale({});
        Tween(button).Scale(1, 0.3s).Ease(OutBack);
    }
    Run(Hop());
    // A chest that isn't reached yet needs no skip button, because ResultPopup leaves its own
    // button to the menu visible in that case.
    if (isPresent ? MayShowAdvertisement() : IsProgressChestReached())
        Run(ShowSkipButton());
}

// Lets the device vibrate when the locks and the lid of the chest open, and then hides the chest.
void ResultChestPanel::ChestAnimation_State_Event(const std::string& event) {
    constexpr double SecondsToRoulette = 0.46;
    if (event == CHEST_EVENT_LEFT_SPARK_NAME || event == CHEST_EVENT_RIGHT_SPARK_NAME)
        return VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
    if (event != CHEST_EVENT_OPEN_NAME)
        return;
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    // Run doesn't wait, so both delays count from the moment the lid opens: the chest vanishes
    // after 0.46 seconds, and the event follows after 1.5 seconds. That event ends what OpenChest
    // announced with true.
    Run(After(
        SecondsToRoulette, [this] { chestSkeletonGraphic->GetOwner().SetActive(false); }));
    Run(After(1.5, [] { EventsDispatcher::Instance().CallOpenChestEvent(false); }));
}

// Has no end of its own and goes on until Hide stops it. With a delay of 10 seconds, the light
// comes on 1 second after Reveal and the first hop follows at 11 seconds.
Task<> ResultChestPanel::Hop() {
    co_await Seconds(1);
    fxChestEffect->SetActive(true);
    while (true) {
        co_await Seconds(freeChestJumpDelay);
        Skeleton& chest = chestSkeletonGraphic->GetSkeleton();
        chest.Play(CHEST_ANIMATION_JUMP_NAME);
        chest.Queue("idle", {.loop = true});
        chestVfxAnimation->PlayAnimationAsync();
    }
}

Task<> ResultChestPanel::ShowSkipButton() {
    // With the default values the button comes 0.5 + 3 = 3.5 seconds after Reveal.
    co_await Seconds(freeChestTweenScaleDuration + pauseBeforeSkipButton);
    skipButton->GetOwner().SetActive(true);
    skipButtonShowAnimation->PlayAnimationAsync();
}

void ResultChestPanel::Hide() {
    // Without this, Hop would go on playing animations, and a late skip button could still turn
    // up.
    StopTasks();
    GetOwner().SetActive(false);
}

void ResultChestPanel::OpenButton_OnClick() {
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    AskForNotificationsLater();
    // A free chest opens at once and the method ends here. Any other type goes on to the video
    // below.
    if (_currentOpenButtonType == OpenButtonType::FreeChest) {
        if (ProgressManager::Instance().GetBattleCount() == 1)
            AnalyticsManager::Instance().SendTutorialEvent(LastTutorialStep);
        return OpenChest();
    }
    // The video ends much later, when the panel may be gone. The callback therefore holds a Ref
    // and checks it first. A video that wasn't watched to the end changes nothing, so the player
    // can try again.
    CustomAdvertisingManager::Instance().ShowVideo(
        CustomAdPlacementType::ResultChest, [panel = Ref<ResultChestPanel>(this)](AdActionResultType video) {
            if (!panel || video != AdActionResultType::Watched)
                return;
            panel->OpenChest();
            if (ResultPopup* result = panel->GetOwner().FindInParents<ResultPopup>())
                result->Hide(AnalyticsKeys::PopupResultHideClickGet);
        });
}

void ResultChestPanel::ProgressOpenChestButton_OnClick() {
    // Reveal shows this button even before the chest is earned, so a press at 2 of 3 victories has
    // to do nothing.
    if (!IsProgressChestReached())
        return;
    AskForNotificationsLater();
    // Starts again from zero instead of subtracting the price: after 4 victories with a price of
    // 3, the extra one is not carried over.
    ProgressManager::Instance().BattleCountWithSubscribtion = 0;
    OpenChest();
}

bool ResultChestPanel::MayShowAdvertisement() const {
    return ProgressManager::Instance().GetBattleCount() >= minMatchesForInterstitialShow;
}

void ResultChestPanel::SkipButton_OnClick() {
    // An earned chest can be skipped before the player has enough matches for advertisements. With
    // a minimum of 5, skipping it at 4 matches leads straight to the menu.
    if (MayShowAdvertisement())
        CustomAdvertisingManager::Instance().ShowInterstitial(AdPlacementType::AfterResult);
    leave();
}

// Both open buttons call this before OpenChest, so the number read here doesn't include the chest
// that is about to open.
void ResultChestPanel::AskForNotificationsLater() {
    if (ProgressManager::Instance().NumberOfResultChest == 1)
        ProposalManager::Instance().IsNotificationPopupNeedShow = true;
}

void ResultChestPanel::OpenChest() {
    fxChestEffect->SetActive(false);
    // The roulette gets leave as its callback, so the way to the menu goes on from there and not
    // from this panel.
    RouletteManager::Instance().OpenNewChest(ProposalManager::Instance().GetRouletteChestType(), true, leave);
    EventsDispatcher::Instance().CallOpenChestEvent(true);
}

}
