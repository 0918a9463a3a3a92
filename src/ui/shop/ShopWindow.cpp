/*
 * Runs the shop window and its two tabs around one shared state, _tab, which is empty while the
 * shop is closed. ShowTab opens the popup, rebuilds the items and then shows the contents of the
 * chosen tab. Hide empties _tab at once and closes the popup itself later, within an animation. In
 * between, events about money, cards, chests and the game's state refresh parts of the window, and
 * OnFrame looks after the Backspace key and the countdown for the cards.
 */
#include "ui/shop/ShopWindow.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "engine/Game.h"
#include "engine/ui/Button.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "foundation/audio/AudioManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/CustomDebug.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/TimeSpanExtension.h"
#include "foundation/kinds/GameState.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/NotificationObject.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "progress/CardsManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/legacy/widgets/ChestAnimation.h"
#include "ui/shop/OfferWallRewardPopup.h"
#include "ui/shop/ShopCardScrollItem.h"
#include "ui/shop/ShopChestScrollItem.h"
#include "ui/shop/ShopFreeChestScrollItem.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ShopWindow)

void ShopWindow::OnCreate() {
    Popup::OnCreate();
    // The lambda copies the tab's type, so it doesn't depend on the vector's element when the
    // button is pressed.
    for (const TabReferences& tab : tabsReferences)
        tab.button->onClick.Add(this, [this, type = tab.tabType] { ShowTab(type, "open_hangar"); });
    backButton->OnClickButton.Add(this, &ShopWindow::BackButton_OnClick);
    ProgressManager::CoinsUpdate.Add(
        this, [this](bool isMore) { OnMoneyUpdate(isMore, "buyChestByGemsFirst"); });
    ProgressManager::GemsUpdate.Add(this,
                                    [this](bool isMore) { OnMoneyUpdate(isMore, "buyChestByGemsSecond"); });
    CardsManager::OnNewCardsGenerated.Add(this, &ShopWindow::OnNewCardsGenerated);
    CardsManager::OnCardsStatesChanged.Add(this, &ShopWindow::InitializeCardSlots);
    GameManager::OnGameStateChanged.Add(this, &ShopWindow::GameManager_OnGameStateChanged);
    // This handler doesn't test _tab, so the reward popup is prepared whether the shop is open or
    // closed.
    CustomAdvertisingManager::OnOfferwallRewardReady.Add(
        this, [](int gems) { UiManager::Instance().Get<OfferWallRewardPopup>().Init(gems); });
    ChestAnimation::OnChestOpening.Add(this, [this](bool isOpening) {
        // Kept for OnBack, which ignores the back key while a chest is opening.
        _isChestOpening = isOpening;
        GUIManager::Instance().Input(*this, !isOpening);
    });
    EventsDispatcher& events = EventsDispatcher::Instance();
    events.OnMultipleChestsOpened.Add(this, &ShopWindow::RefreshCountOfAvailableChests);
    events.OnWeaponMultipleChestsOpened.Add(this, &ShopWindow::RefreshCountOfAvailableChests);
    events.OnCardClaimed.Add(this, &ShopWindow::OnCardClaimed);
    events.OnOpenFreeChest.Add(this, &ShopWindow::TryShowOpenCardWindowEffect);
}

// Opens the shop at the chests, unless it is open already.
void ShopWindow::Show() {
    // An open shop keeps its current tab here, whereas Show with a reason goes through ShowTab and
    // selects the chests.
    if (_tab)
        Popup::Show();
    else
        ShowTab(ShopTabType::Chest, "");
}

// For analytics each tab is a window of its own.
void ShopWindow::ShowTab(ShopTabType type, const std::string& showReason) {
    // A press on the open tab's button ends here, without rebuilding items or showing an ad. An
    // empty _tab equals no type, so a closed shop always gets past this test.
    if (_tab == type)
        return;
    // Has to be read before _tab is set, or the first opening would look like a switch between
    // tabs.
    const bool isOpening = !_tab;
    _tab = type;
    const bool isCards = type == ShopTabType::Card;
    popupName = isCards ? WindowNameCards : WindowNameChests;
    Popup::Show(showReason);
    Initialize();
    _tab = type;  // If all cards are sold, Initialize has switched to the chests.
    if (isOpening) {
        PauseSounds(true);
        EventsDispatcher::Instance().CallChestShopShowing(true);
    }
    if (isCards) {
        VibrationManager::Instance().PlayVibration(Haptic::Selection);
        CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::ShopTabSwitch);
    }
    // Follows Initialize, which clears the flag for new cards, because this call ends by updating
    // the mark that depends on it.
    ChangeLayoutersVisibility();
    if (isCards)
        AnalyticsManager::Instance().SendEvent(AnalyticsKeys::CARDS_MENU);
}

void ShopWindow::PauseSounds(bool isPaused) {
    AudioManager::Instance().SetPause(AudioType::Music, isPaused);
    AudioManager::Instance().SetPause(AudioType::HangarTank, isPaused);
}

// Returns a copy of the first entry with this type or, after a warning, an entry with empty
// references.
TabReferences ShopWindow::GetTabReferencesByType(ShopTabType type) const {
    const auto found = std::ranges::find(tabsReferences, type, &TabReferences::tabType);
    if (found != tabsReferences.end())
        return *found;
    CustomDebug::LogWarning("Cant find references for " + std::string(NameOf(type)) + " tab");
    return {};
}

void ShopWindow::ChangeLayoutersVisibility() {
    for (const ShopTabType type : {ShopTabType::Chest, ShopTabType::Card}) {
        const TabReferences tab = GetTabReferencesByType(type);
        const bool isShown = type == _tab;
        tab.contentRoot->SetActive(isShown);
        tab.button->GetOwner().Get<Button>().SetLook(isShown ? activeLook : inactiveLook);
    }
    TryShowOpenCardWindowEffect();
}

void ShopWindow::Initialize() {
    InitializeChestSlots();
    InitializeCardSlots();
    CardsManager::Instance().SetIsCardsNotificationNeeded(false);
    // Sent for either tab, since ShowTab calls Initialize on opening and on each switch.
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::CHEST_MENU_ENTER);
}

void ShopWindow::RemoveSlot() {
    Initialize();
}

void ShopWindow::InitializeChestSlots() {
    for (const auto& old : chestsParent->GetChildren()) {
        old->SetActive(false);
        old->Destroy();
    }
    // Emptied along with the old items, so that RefreshCountOfAvailableChests reaches only the new
    // ones.
    _chestScrollItemList.clear();
    // Created ahead of the other items and not kept in _chestScrollItemList, so the methods that
    // walk that list leave it alone.
    Instantiate(*freeChestCellPrefab, *chestsParent);
    // A marketable chest gets an item even at a count of 0. One that is neither marketable nor
    // free gets an item only while some are available: with 2 it appears, with 0 it doesn't.
    for (const ChestInfo& chest : ContentManager::Instance().allChestsInfo)
        if (chest.marketable || (!chest.isFree && chest.GetCountAvailable() > 0)) {
            _chestScrollItemList.emplace_back(&Instantiate(*chestCellPrefab, *chestsParent));
            _chestScrollItemList.back()->Init(chest);
        }
}

// Each card is turned by a slightly different angle.
void ShopWindow::InitializeCardSlots() {
    // The modulo repeats the five angles: items 0 to 4 get 1.5, -1, 1, -2 and 1.2, and item 5 gets
    // 1.5 again. Counting restarts with each call, so a place in the list keeps its angle when the
    // cards are refreshed.
    constexpr float Angles[] = {1.5f, -1, 1, -2, 1.2f};
    int number = 0;
    const auto offers = CardsManager::Instance().GetUpgradeCardInfos();
    cardsParent->Show(offers, [&](SceneObject& item, const UpgradeCardInfo& info) {
        item.Get<ShopCardScrollItem>().Init(info, Angles[number++ % std::size(Angles)]);
    });
}

void ShopWindow::OnNewCardsGenerated() {
    // Fills the list first, because the loop below looks for the items in it.
    InitializeCardSlots();
    // std::exchange hands out the old delay and stores the next one, so the cards turn over one
    // after another, with delays of 0, 0.08, 0.16 and so on.
    float delay = 0;
    for (ShopCardScrollItem* item : cardsParent->GetOwner().FindAllInChildren<ShopCardScrollItem>())
        item->TurnOver(std::exchange(delay, delay + 0.08f));
}

void ShopWindow::RefreshSlots() {
    for (const Ref<ShopChestScrollItem>& item : _chestScrollItemList)
        item->GetOwner().SetParent(*chestsParent);
    for (const ShopCardScrollItem* item : cardsParent->GetOwner().FindAllInChildren<ShopCardScrollItem>())
        item->GetOwner().SetParent(cardsParent->GetOwner());
}

// Updates the existing items in place. Which chests have an item changes only in
// InitializeChestSlots.
void ShopWindow::RefreshCountOfAvailableChests() {
    for (const Ref<ShopChestScrollItem>& item : _chestScrollItemList)
        item->RefreshCountOfAvailableChests();
}

void ShopWindow::PlayFlashVfx() const {
    // Goes through the inactive state, so that there is a change to active even if the effect is
    // still on from the last time.
    flashVfx->SetActive(false);
    flashVfx->SetActive(true);
}

void ShopWindow::SetStateCardsScrollRect(bool isEnabled) const {
    cardsScrollRect->SetEnabled(isEnabled);
}

// The cards can't be scrolled before the player has opened a free chest.
void ShopWindow::TryShowOpenCardWindowEffect() {
    const ProgressManager& progress = ProgressManager::Instance();
    SetStateCardsScrollRect(progress.IsCompletedFreeChest);
    // The first flag stands for new cards and is false while the cards tab is open. The second
    // holds from the first free chest until the free cards are completed, whichever tab is open.
    notificationToCardsPanel->SetStateNotification(
        _tab != ShopTabType::Card && CardsManager::Instance().IsCardsNotificationNeeded(),
        progress.IsCompletedFreeChest && !progress.IsCompletedFreeCards);
}

void ShopWindow::OnMoneyUpdate(bool isMore, const char* sound) {
    // Coins and gems also change while the shop is closed, and then neither the sound nor the
    // shopkeeper may react.
    if (!_tab)
        return;
    SoundManager::Instance().PlayAudioWithKey(sound);
    // A gain ends here with the sound alone. Only spending makes the shopkeeper play his
    // animation.
    if (isMore)
        return;
    keeper->GetSkeleton().Play("sale");
    keeper->GetSkeleton().Queue("idle", {.loop = true});
}

void ShopWindow::OnCardClaimed() {
    const auto infos = CardsManager::Instance().GetUpgradeCardInfos();
    // all_of is true for an empty list, so having no offers counts as sold out too.
    const bool isAllSold = std::ranges::all_of(
        infos, [](const UpgradeCardInfo& info) { return info.cardState == CardState::Claimed; });
    // A closed shop must keep its empty _tab, or Show would take it for open. The tab is set
    // directly instead of through ShowTab, so no ad is shown and no items are rebuilt in the
    // middle of a claim.
    if (_tab && isAllSold) {
        _tab = ShopTabType::Chest;
        ChangeLayoutersVisibility();
    }
}

void ShopWindow::OnBack() {
    if (!_isChestOpening)
        BackButton_OnClick();
}

void ShopWindow::OnFrame() {
    // The key counts only if FindLeavable names this window, so it doesn't close the shop when
    // another window is the one to leave.
    if (Keyboard::Get().IsNew("Backspace") && Game::Get().fingers.FindLeavable() == this)
        return OnBack();
    if (_tab != ShopTabType::Card)
        return;
    const CardsManager& cards = CardsManager::Instance();
    // Switches the label's parent, so that whatever is grouped with the countdown disappears along
    // with it.
    cardsTimerLabel->GetOwner().GetParent()->SetActive(cards.IsCardsTimerActive());
    cardsTimerLabel->SetText(LocalizationManager::LocalizedStringOrSource("ui.screen.chestshop.timer.cards") +
                             " " +
                             TimeSpanExtension::ToShortTimeString(cards.GetCurrentCardsTimerInSeconds()));
}

void ShopWindow::BackButton_OnClick() {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::ShopClose);
    Hide("close");
}

void ShopWindow::GameManager_OnGameStateChanged(GameState previous, GameState) {
    // Only leaving the ChestShop state matters, not the state that follows. Hide returns early if
    // the shop is closed already, so no test is needed here.
    if (previous == GameState::ChestShop)
        Hide(AnalyticsKeys::PopupShowReasonChangeGameState);
}

void ShopWindow::Hide(const std::string& result) {
    if (!_tab)
        return;
    // Emptied before anything else, so that a second call to Hide returns early even while the
    // popup is still waiting to close.
    _tab.reset();
    PauseSounds(false);
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::ShopOpen);
    EventsDispatcher::Instance().CallChestShopShowing(false);
    EventsDispatcher::Instance().CallProposalReloadEvent(true);
    EventsDispatcher::Instance().UpdateShopNotification();
    // By the time this runs, the window may be gone or open again, so both are tested: if ShowTab
    // has set _tab meanwhile, the popup stays. The call names Popup::Hide because the override
    // would return at once on the empty _tab.
    GUIManager::SwitchAnimation([window = Ref<ShopWindow>(this), result] {
        if (window && !window->_tab)
            window->Popup::Hide(result);
    });
}

}
