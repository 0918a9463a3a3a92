/*
 * Fills a shop with two tabs, chests and cards, and keeps it in step with the player's progress.
 * Creation builds the cells from the lists in ContentManager and CardsManager, and the start then
 * shows the totals and picks a tab. After that the screen is driven by events: each one either
 * redraws a total, refreshes cells in place or rebuilds the cards. Both tabs stay built, and
 * switching between them toggles which layouter is active. While a chest opens, touches and the
 * back key are blocked.
 */
#include "ui/legacy/screens/chests/ChestShopScreen.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/EffectManager.h"
#include "engine/ui/Keyboard.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/TimeSpanExtension.h"
#include "foundation/GameEvents.h"
#include "foundation/kinds/GameState.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "legacy/toolkit/SpriteScrollView.h"
#include "progress/CardsManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/legacy/ShowAmount.h"
#include "ui/legacy/widgets/ChestAnimation.h"
#include "ui/legacy/widgets/chests/CardShopScrollItem.h"
#include "ui/legacy/widgets/chests/ChestScrollItem.h"
#include "ui/legacy/widgets/chests/FreeChestScrollItem.h"
#include "ui/shop/OfferWallRewardPopup.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ChestShopScreen)

void ChestShopScreen::OnCreate() {
    // This has to come before the assignment below, or the screen would destroy itself instead of
    // its predecessor.
    if (_instance)
        _instance->GetOwner().Destroy();
    _instance = *this;
    chestsButton->onClick.Add(
        this, [this] { ShowTab(true); });
    cardsButton->onClick.Add(this, [this] { ShowTab(false); });
    backButton->onClick.Add(this, &ChestShopScreen::BackButton_OnClick);
    CreateChests();
    CreateCards();
}

void ChestShopScreen::CreateChests() {
    // The free chest is created first, ahead of the chests from ContentManager. It isn't put into
    // _chestScrollItemList, so RefreshCounts doesn't reach it.
    Instantiate(*freeChestCellTemplate, *chestsContainer);
    for (const ChestInfo& chest : ContentManager::Instance().allChestsInfo) {
        auto& item = Instantiate(*chestCellTemplate, *chestsContainer);
        item.Init(chest);
        _chestScrollItemList.emplace_back(item);
    }
}

// Runs at creation, when the list is still empty, and again for each new set of offers. The old
// cells must be destroyed and the list cleared first, or old cards would stay in the container
// beside the new ones. References that are already empty are skipped.
void ChestShopScreen::CreateCards() {
    for (const auto& item : _cardScrollItemList)
        if (item)
            item->GetOwner().Destroy();
    _cardScrollItemList.clear();
    for (const UpgradeCardInfo& card : CardsManager::Instance().GetUpgradeCardInfos()) {
        auto& item = Instantiate(*cardScrollItemTemplate, *cardsContainer);
        item.Init(card);
        _cardScrollItemList.emplace_back(item);
    }
}

// Updates the existing cells by index, which keeps the objects and their places. It relies on
// CardsManager listing the cards in the same order as when CreateCards ran.
void ChestShopScreen::RefreshCards() {
    const std::vector<UpgradeCardInfo> cards = CardsManager::Instance().GetUpgradeCardInfos();
    // The smaller size limits the loop, so neither list is read past its end. With 6 cards and 4
    // cells, cells 0 to 3 are updated and the other two cards wait for CreateCards.
    for (std::size_t i = 0; i < std::min(cards.size(), _cardScrollItemList.size()); ++i)
        _cardScrollItemList[i]->Init(cards[i]);
}

void ChestShopScreen::OnEnable() {
    Listen(GameEvents::OnGameStateChanged, [this](GameState previous, GameState) {
        // Checks the state being left, not the new one, so the screen closes whichever state
        // follows.
        if (previous == GameState::ChestShop)
            Close();
    });
    Listen(ProgressManager::CoinsUpdate, &ChestShopScreen::ProgressManager_CoinsUpdate);
    Listen(ProgressManager::GemsUpdate, &ChestShopScreen::ProgressManager_GemsUpdate);
    Listen(
        ChestAnimation::OnChestOpening,
        [this](bool isOpening) {
            // The flag stops the back key in AndroidBackButtonPressed, and the call below it stops
            // touches. Both follow the same event, so they are lifted together.
            _isChestOpening = isOpening;
            GUIManager::Instance().Input(*this, !isOpening);
        });
    Listen(
        ChestScrollItem::OnPlayGemEffect,
        [this](int) {
            EffectManager::Instance().PlayEffectWith(EffectType::RouletteWinGems, *gemsPictureCell, {}, 2);
        });
    Listen(CustomAdvertisingManager::OnOfferwallRewardReady,
           [](int gems) { UiManager::Instance().Get<OfferWallRewardPopup>().Init(gems); });
    Listen(EventsDispatcher::Instance().OnMultipleChestsOpened, &ChestShopScreen::RefreshCounts);
    Listen(EventsDispatcher::Instance().OnWeaponMultipleChestsOpened, &ChestShopScreen::RefreshCounts);
    Listen(EventsDispatcher::Instance().OnCardClaimed, &ChestShopScreen::OnCardClaimed);
    // New offers may differ in number, so the cells are rebuilt. A mere change of state keeps the
    // cells and goes to RefreshCards.
    Listen(CardsManager::OnNewCardsGenerated, &ChestShopScreen::CreateCards);
    Listen(CardsManager::OnCardsStatesChanged, &ChestShopScreen::RefreshCards);
}

// Unlocks touches, because a chest may still be opening, and the closed screen won't notice the end.
void ChestShopScreen::OnDisable() {
    GUIManager::InputEnable(*this);
    _isChestOpening = false;
}

// Shows the tab with the cards first, because these offers end soon.
void ChestShopScreen::OnStart() {
    InitializeCoins();
    InitializeGems();
    ChangeLayoutersVisibility(!_isCardsLayoutVisible);
    // The cards are on view from the start, so the offers count as seen. The flag must be cleared
    // before the next call, which reads it to show or hide the mark.
    CardsManager::Instance().SetIsCardsNotificationNeeded(false);
    ChangeNotificationLayouterVisibility();
    AnalyticsManager::Instance().SendEvent("chest_menu_enter");
}

void ChestShopScreen::OnFrame() {
    if (Keyboard::Get().IsHeld("Backspace"))
        AndroidBackButtonPressed();
    // The countdown text is rebuilt each frame, but just while the cards tab is active.
    if (cardsScrollLayouter->IsActiveInHierarchy())
        cardsTimerLabel->SetText(
            LocalizationManager::LocalizedStringOrSource("ui.screen.chestshop.timer.cards") + " " +
            TimeSpanExtension::ToShortTimeString(CardsManager::Instance().GetCurrentCardsTimerInSeconds()));
}

void ChestShopScreen::InitializeCoins() {
    ShowAmount(ProgressManager::Instance().Coins, *currentCoinsLabel, *coinsCell, *coinsLayouter,
               *rootCoinsCell, 3, 5);
}

void ChestShopScreen::InitializeGems() {
    ShowAmount(ProgressManager::Instance().Gems, *currentGemsLabel, *gemsCell, *gemsLayouter, *rootGemsCell,
               5, 5);
}

// The argument isn't used: the total is read afresh from ProgressManager, and the sound is the
// same for a gain and a loss.
void ChestShopScreen::ProgressManager_CoinsUpdate(bool) {
    SoundManager::Instance().PlayAudioWithKey("buyChestByGemsFirst");
    InitializeCoins();
}

void ChestShopScreen::ProgressManager_GemsUpdate(bool) {
    SoundManager::Instance().PlayAudioWithKey("buyChestByGemsSecond");
    InitializeGems();
}

// Needs no check for empty references as in CreateCards, because the chest cells are built once
// and this class doesn't destroy them singly.
void ChestShopScreen::RefreshCounts() const {
    for (const auto& item : _chestScrollItemList)
        item->RefreshCountOfAvailableChests();
}

void ChestShopScreen::RefreshSlots() const {
    for (const auto& item : _chestScrollItemList)
        item->GetOwner().SetParent(*chestsContainer);
    for (const auto& item : _cardScrollItemList)
        item->GetOwner().SetParent(*cardsContainer);
}

void ChestShopScreen::ShowTab(bool isChests) {
    // Stores the new tab and compares the old one in a single step. The flag means "cards
    // visible", the opposite of isChests, so equal values mean a real switch. From cards to
    // chests, the old value true equals isChests true, and the vibration and the ad follow.
    // Pressing the cards button again compares true with false and skips both.
    if (std::exchange(_isCardsLayoutVisible, !isChests) == isChests) {
        VibrationManager::Instance().PlayVibration(Haptic::Selection);
        CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::ShopTabSwitch);
    }
    ChangeLayoutersVisibility(isChests);
    if (isChests)
        return;
    CardsManager::Instance().SetIsCardsNotificationNeeded(false);
    ChangeNotificationLayouterVisibility();
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::CARDS_MENU);
}

// Also sends the open event for the tab, so each call counts as an opening, even if that tab was
// already on view.
void ChestShopScreen::ChangeLayoutersVisibility(bool isChestsVisible) {
    chestsSprite->color = isChestsVisible ? activeSpriteColor : inactiveSpriteColor;
    chestsLabel->color = isChestsVisible ? activeLabelColor : inactiveLabelColor;
    cardsSprite->color = isChestsVisible ? inactiveSpriteColor : activeSpriteColor;
    cardsLabel->color = isChestsVisible ? inactiveLabelColor : activeLabelColor;
    chestsScrollLayouter->SetActive(isChestsVisible);
    cardsScrollLayouter->SetActive(!isChestsVisible);
    SendWindowOpenEvent(isChestsVisible ? "chest_shop" : "cards_shop");
}

void ChestShopScreen::ChangeNotificationLayouterVisibility() const {
    notificationGO->SetActive(CardsManager::Instance().IsCardsNotificationNeeded());
}

void ChestShopScreen::OnCardClaimed() {
    // Once the last card is claimed, the chests come into view. An empty list counts as all
    // claimed too, because all_of returns true for it.
    if (std::ranges::all_of(CardsManager::Instance().GetUpgradeCardInfos(),
                            [](const auto& card) { return card.cardState == CardState::Claimed; }))
        ChangeLayoutersVisibility(true);
    ChangeNotificationLayouterVisibility();
}

void ChestShopScreen::OpenAnimationEnd() {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::ShopOpen);
    GUIScreen::OpenAnimationEnd();
}

void ChestShopScreen::AndroidBackButtonPressed() {
    // Ignored while a chest opens, so the player can't leave in the middle of it. OnFrame calls
    // this from the keyboard, so the check is needed here as well as the lock on touches.
    if (!_isChestOpening && IsShown())
        BackButton_OnClick();
}

void ChestShopScreen::BackButton_OnClick() {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::ShopClose);
    Leave(GameState::Menu);
}

}
