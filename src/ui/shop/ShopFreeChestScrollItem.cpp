/*
 * Gives the player a free chest when a waiting time is over, and opens it. OnAfterFrame() watches
 * the timer and adds the chest, Refresh() derives the labels, panels and tutorial from the count,
 * and OpenFreeChest() starts the next wait with the last chest. The state lives in
 * ProgressManager, where IsFreeChestAdded keeps one wait from giving several chests.
 * OnOpenFreeChest() refreshes the item again after the prize.
 */
#include "ui/shop/ShopFreeChestScrollItem.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "foundation/windows/buttons/NotificationObject.h"
#include "foundation/windows/UiManager.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "tutorial/TutorialPopup.h"
#include "ui/menu/prompts/NotificationsPopup.h"

namespace GameFlow {

COMPONENT(ShopFreeChestScrollItem)

namespace {

const ChestInfo& GetChest() {
    return *ContentManager::Instance().GetChestByType(ChestsType::Free);
}

}

void ShopFreeChestScrollItem::OnCreate() {
    ShopScrollItem::OnCreate();
    rewardButton->onClick.Add(this, &ShopFreeChestScrollItem::RewardButtonClick);
    EventsDispatcher::Instance().OnOpenFreeChest.Add(this, &ShopFreeChestScrollItem::OnOpenFreeChest);
}

// Ends the tutorial about the free chest. Otherwise the screen would stay dark after the shop is closed.
void ShopFreeChestScrollItem::OnDisable() {
    // UiManager may be gone already when the item is disabled, so it is asked for without being
    // required to exist.
    const UiManager* windows = UiManager::InstanceIfExist();
    if (TutorialPopup* tutorial = windows ? windows->IsWidgetCreated<TutorialPopup>() : nullptr)
        tutorial->Hide();
}

void ShopFreeChestScrollItem::OnStart() {
    // Must run before the flag below is set. TryEnableTutor() reads IsCompletedShowAdsChest, and
    // the notification for a later chest would be lost if it were already true.
    Refresh();
    ProgressManager& progress = ProgressManager::Instance();
    if (ProposalManager::Instance().GetTimerChestTimeNeed() == 0 && progress.LastTimerChestNumber > 1)
        progress.IsCompletedShowAdsChest = true;
    ShopScrollItem::OnStart();
}

bool ShopFreeChestScrollItem::HasChest() const {
    return GetChest().GetCountAvailable() > 0;
}

void ShopFreeChestScrollItem::OnAfterFrame() {
    const ProposalManager& proposals = ProposalManager::Instance();
    const double seconds = proposals.GetTimerChestTimeNeed();
    // This is tested after every frame, and the time stays 0 until the timer restarts. Only
    // IsFreeChestAdded stops a second chest in the next frame.
    if (seconds == 0 && !ProgressManager::Instance().IsFreeChestAdded)
        AddTimerChest();
    timerLabel->SetText(proposals.GetProposalTimeString(seconds));
    timerPlate->SetDrawing(seconds == 0 ? readyPlate : waitingPlate);
}

void ShopFreeChestScrollItem::AddTimerChest() {
    // The chest is added before Refresh(). With a count still at 0, Refresh() would clear
    // IsFreeChestAdded, and the next frame would add a chest again.
    GetChest().AddChests(1, "free_chest_for_timer", "shop");
    ProgressManager& progress = ProgressManager::Instance();
    progress.VideoChestAvailabilityByAds = 1;
    progress.IsFreeChestAdded = true;
    Refresh();
}

void ShopFreeChestScrollItem::Refresh() {
    const int count = GetChest().GetCountAvailable();
    countFreeChest->SetText("x" + std::to_string(count));
    textChest->SetText(ChestInfo::GetCountWord(count));
    rewardButton->SetText(ChestInfo::GetCountWord(count));
    chestIdleEffect->SetActive(count > 0);
    if (count == 0) {  // Removes the badge of the shop in the menu.
        ProgressManager::Instance().VideoChestAvailabilityByAds = 0;
        // With no chest left, OnAfterFrame() may add one as soon as the waiting time is 0.
        ProgressManager::Instance().IsFreeChestAdded = false;
    }
    SetItemState(count > 0 ? ChestScrollItemType::AvailableToOpen : ChestScrollItemType::GetNow);
    TryEnableTutor();
}

void ShopFreeChestScrollItem::SetItemState(ChestScrollItemType state) {
    getButton->GetOwner().SetActive(state == ChestScrollItemType::AvailableToOpen);
    getNowPanel->SetActive(state == ChestScrollItemType::GetNow);
}

void ShopFreeChestScrollItem::TryEnableTutor() {
    const ProgressManager& progress = ProgressManager::Instance();
    const bool isReady = GetChest().GetCountAvailable() > 0;
    // True while a chest is ready and the player has not opened a free one yet. OpenFreeChest()
    // sets the flag that ends this.
    const bool isFirst = isReady && !progress.IsCompletedFreeChest;
    // Applies after the timer has been restarted often enough to raise LastTimerChestNumber above
    // 1, and lasts until OnStart() sets IsCompletedShowAdsChest.
    const bool isSecond = ProposalManager::Instance().GetTimerChestTimeNeed() == 0 &&
                          progress.LastTimerChestNumber > 1 && !progress.IsCompletedShowAdsChest;
    notificationObject->SetStateNotification(isReady || isSecond, isFirst || isSecond);
    // An inactive item must not open the tutorial, which would highlight something that the player
    // can't see.
    if (!isFirst || !IsActive())
        return;
    TutorialPopup& tutorial = UiManager::Instance().Get<TutorialPopup>();
    tutorial.HighlightObjects({GetOwner()});
    tutorial.Show();
}

void ShopFreeChestScrollItem::GetButton_OnClick() {
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    // Set only here, so a chest opened through a video doesn't by itself lead to the question
    // about notifications.
    _isOpenFreeChest = true;
    OpenFreeChest(false);
}

void ShopFreeChestScrollItem::RewardButtonClick() {
    if (ProgressManager::Instance().VideoChestAvailabilityByAds != 1)
        return;
    // The video ends later, when the item may be gone. Any result other than Watched leaves the
    // chest closed.
    const auto open = [item = Ref(*this)](AdActionResultType result) {
        if (!item || result != AdActionResultType::Watched)
            return;
        item->OpenFreeChest(true);
        ProgressManager::Instance().VideoChestAvailabilityByAds = 0;
    };
    CustomAdvertisingManager::Instance().ShowVideo(CustomAdPlacementType::FreeChest, open);
}

// Opens a free chest. If it was the last one, the waiting time for the next one begins. If that time is
// running already, only a chest for a video starts it again.
void ShopFreeChestScrollItem::OpenFreeChest(bool isByVideo) {
    // The count still includes the chest being opened, so 1 means the last one. With 3 chests, the
    // panel and the timer stay as they are.
    if (GetChest().GetCountAvailable() <= 1) {
        Run(ShowWaitingSoon());
        // If the last chest is opened with 120 seconds left on the timer, those seconds go on
        // running unless a video was watched.
        if (isByVideo || ProposalManager::Instance().GetTimerChestTimeNeed() == 0)
            RestartTimer();
    }
    if (TutorialPopup* tutorial = UiManager::Instance().IsWidgetCreated<TutorialPopup>())
        tutorial->Hide();
    ProgressManager::Instance().IsCompletedFreeChest = true;
    RouletteManager::Instance().OpenChest(RouletteChestType::Free, true);
}

// Waits until BackgroundWidget covers the shop, so that the player doesn't see the change.
Task<> ShopFreeChestScrollItem::ShowWaitingSoon() {
    co_await RealSeconds(1);
    SetItemState(ChestScrollItemType::GetNow);
}

void ShopFreeChestScrollItem::RestartTimer() {
    ProgressManager& progress = ProgressManager::Instance();
    progress.OnOnOpenFreeChest();
    // The start uses ProposalManager's clock with its offset instead of the plain current time.
    progress.LastTimerChestDate = ProposalManager::DateTimeNowWithOffSet();
    progress.LastTimerChestNumber += 1;
    // Allows OnAfterFrame() to add the next chest once the new wait is over.
    progress.IsFreeChestAdded = false;
}

// Called when the player has taken the prize. Asks whether the game may send notifications.
void ShopFreeChestScrollItem::OnOpenFreeChest() {
    Refresh();
    if (_isOpenFreeChest && !ProgressManager::Instance().IsNotificationsPurchased)
        UiManager::Instance().Get<NotificationsPopup>().Show("claim_gift");
}

}
