/*
 * Runs the main menu: it opens the other windows, keeps the badges and mode buttons up to date,
 * and shows news when nothing else is open. OnCreate connects the buttons and the events that
 * refresh single parts, while Show refreshes everything and blocks touches for a second.
 * UpdateViewButtons collects newly unlocked modes in _newModes, and TryShowNews celebrates them
 * later, after the daily bonus. The flag _isTouchBlocked connects these paths: it keeps touches
 * off when the widget is activated, and holds back the news.
 */
#include "ui/menu/MainMenuWindow.h"

#include "ads/AdsLoader.h"
#include "battle/achievements/AchivementsManager.h"
#include "battle/EffectManager.h"
#include "engine/animation/Tween.h"
#include "engine/container/SignalBus.h"
#include "engine/device/Store.h"
#include "engine/ui/Canvas.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/Signals.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/NotificationObject.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CardsManager.h"
#include "progress/GarageChangesHandler.h"
#include "progress/gifts/GiftManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/StoryManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "tutorial/MenuTutorialController.h"
#include "ui/menu/cups/FriendBattlePopup.h"
#include "ui/menu/cups/TournamentPopup.h"
#include "ui/menu/currency/CurrenciesPopup.h"
#include "ui/menu/gifts/DailyBonusPopup.h"
#include "ui/menu/gifts/DailyRewardWindow.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/map/GlobalMapController.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/menu/missions/DailyMissionsPopup.h"
#include "ui/menu/online/MultiplayerPopup.h"
#include "ui/menu/settings/MainMenuSettingsPopup.h"
#include "ui/shop/ShopWindow.h"

namespace GameFlow {

COMPONENT(MainMenuWindow)

void MainMenuWindow::OnCreate() {
    Popup::OnCreate();
    buttonStoryBattle->OnClickButton.Add(this, &MainMenuWindow::StartNormalGame);
    buttonTournaments->OnClickButton.Add(this, &MainMenuWindow::ShowTournamentPopup);
    buttonMultiplayer->OnClickButton.Add(this, &MainMenuWindow::ShowMultiplayerPopup);
    buttonFriendBattle->OnClickButton.Add(this, &MainMenuWindow::ShowFriendBattlePopup);
    buttonShop->OnClickButton.Add(this, &MainMenuWindow::ShowShopWindow);
    buttonHangar->OnClickButton.Add(this, &MainMenuWindow::ShowHangarPopup);
    buttonSettings->OnClickButton.Add(this, &MainMenuWindow::ShowMainMenuSettings);
    buttonMissions->OnClickButton.Add(this, &MainMenuWindow::ShowDailyMissionsPopup);
    buttonDailyReward->OnClickButton.Add(this, &MainMenuWindow::ShowDailyRewardWindow);

    EventsDispatcher& events = EventsDispatcher::Instance();
    events.OnStartLoadGame.Add(this, [this] {
        if (_touchBlock)
            // Stops BlockTouchForAMoment, which would otherwise enable touches again while the match loads.
            _touchBlock->Stop();
        OnBlockTouchMainMenu();
    });
    events.OnCancelLoadGame.Add(this, &MainMenuWindow::OnUnlockTouchMainMenu);
    events.OnCardClaimed.Add(this, &MainMenuWindow::UpdateIconsNotification);
    events.OnCardClaimed.Add(this, &MainMenuWindow::UpdateViewShopNotification);
    // The lambda only drops the gift, which the update doesn't need.
    events.GiftClaimed.Add(this, [this](const GiftInfo&) { UpdateViewButtonDailyGift(); });
    events.OnDailyMissionCellClaim.Add(this, &MainMenuWindow::UpdateIconsNotification);
    events.OnDailyMissionClaim.Add(this, &MainMenuWindow::UpdateIconsNotification);
    events.OnOpenFreeChest.Add(this, &MainMenuWindow::UpdateViewShopNotification);
    events.OnUpdateShopNotification.Add(this, &MainMenuWindow::UpdateViewShopNotification);
    GarageChangesHandler::Instance().CompletedAnyNotification.Add(this,
                                                                  &MainMenuWindow::UpdateIconsNotification);
    AchivementsManager::OnMissionNotificationUpdated.Add(this, &MainMenuWindow::UpdateIconsNotification);
    CardsManager::OnNewCardsGenerated.Add(this, &MainMenuWindow::UpdateViewShopNotification);
    Run(WaitForGifts());
    // Takes any arguments, because the events it is added to needn't pass the same ones. The delay
    // leaves time for a following window to open, and TryShowNews then checks again whether the
    // menu is alone.
    const auto tryNews = [this](auto&&...) { Run(After(0.5, [this] { TryShowNews(); })); };
    // UiManager and UIManager are two different classes with their own windows, so both have to be
    // heard.
    UiManager::Instance().OnPopupHide.Add(this, tryNews);
    UIManager::Instance().OnPopupHide.Add(this, tryNews);
    events.OnOpenFreeChest.Add(this, tryNews);
}

// A gift or a free chest can become ready while the menu is open.
Task<> MainMenuWindow::WaitForGifts() {
    while (true) {
        // Waits before the first check, since Show has already updated both. A gift that becomes
        // ready can therefore appear about three seconds late.
        co_await RealSeconds(3);
        UpdateViewButtonDailyGift();
        UpdateViewShopNotification();
    }
}

// Shows the bonus once after each start of the game, and then celebrates new modes. Does nothing while
// another window is open or a match is loading.
void MainMenuWindow::TryShowNews() {
    const UiGeneralWidget* top = UiManager::Instance().CurrentWidget();
    // The currency bar may lie on top of the menu without counting as another window. Views of the
    // second manager are asked for separately, as CurrentWidget doesn't come from it.
    const bool isAlone = canvas->IsEnabled() && !_isTouchBlocked &&
                         (top == this || dynamic_cast<const CurrenciesPopup*>(top)) &&
                         !UIManager::Instance().IsAnyViewShown();
    if (!isAlone)
        return;
    // The flag is set only if a bonus really appeared; otherwise the next call tries again. After
    // a bonus the new modes stay in the list, and closing the popup leads back here through
    // OnPopupHide.
    if (!_wasDailyBonusShown && DailyBonusPopup::TryShow()) {
        _wasDailyBonusShown = true;
        return;
    }
    // Emptying the list in the same step means that a mode is celebrated once, even if this method
    // runs again soon.
    for (const Ref<NormalButton>& button : std::exchange(_newModes, {}))
        Celebrate(*button);
}

void MainMenuWindow::OnStart() {
    adsLoader->LoadAds();
}

void MainMenuWindow::Show(const std::string& showReason) {
    Popup::Show(showReason);
    textNextLevel->SetText(std::to_string(ProgressManager::Instance().MapLevel));
    menuTutorialController->TryActivateTutor();
    // Fills _newModes before the touch block ends, whose last step is TryShowNews.
    UpdateViewButtons();
    UpdateIconsNotification();
    UpdateViewShopNotification();
    interfaceCanvas->SetEnabled(true);
    mapController->Show();
    // An older block that still runs would enable touches too early. If the menu is shown again
    // after 0.6 seconds, the old task would end the new block after only 0.4 seconds.
    if (_touchBlock)
        _touchBlock->Stop();
    _touchBlock = BlockTouchForAMoment();
    Run(*_touchBlock);
    WarnIfNothingIsSaved();
}

// Warns the player that progress is lost from now on: the disk is full, or the game may not write to it.
void MainMenuWindow::WarnIfNothingIsSaved() {
    // The exchange runs only if the store has failed, so the one warning isn't used up while
    // saving still works.
    if (!Store::Get().HasFailed() || std::exchange(_wasWarnedAboutSaving, true))
        return;
    UniversalPopup& message = UiManager::Instance().Get<UniversalPopup>();
    message.SetHeaderText("ui.popup.nothingsaved.header");
    message.SetMainText("ui.popup.nothingsaved.text");
    message.Show("nothing_saved");
    message.canvas->order = 210;  // Above the tutorial, which would darken the message and take its touches.
}

void MainMenuWindow::Hide(const std::string& result) {
    // A touch block that is still running isn't stopped here. When it ends, OnUnlockTouchMainMenu
    // sees the disabled canvas and leaves touches off.
    Popup::Hide(result);
    menuTutorialController->Hide();
    interfaceCanvas->SetEnabled(false);
    mapController->Hide();
}

// Popup::SetActiveWidget enables touches, even if the menu has blocked them. So they are disabled again here.
void MainMenuWindow::SetActiveWidget(bool active) {
    Popup::SetActiveWidget(active);
    if (_isTouchBlocked)
        SetStateRaycaster(false);
}

Task<> MainMenuWindow::BlockTouchForAMoment() {
    OnBlockTouchMainMenu();
    co_await Seconds(1);
    // Has to come before TryShowNews, which returns at once while touches are blocked.
    OnUnlockTouchMainMenu();
    TryShowNews();
}

void MainMenuWindow::OnBlockTouchMainMenu() {
    // The flag outlasts the raycaster's state, so SetActiveWidget can restore the block after the
    // base class has enabled touches.
    _isTouchBlocked = true;
    SetStateRaycaster(false);
}

void MainMenuWindow::OnUnlockTouchMainMenu() {
    _isTouchBlocked = false;
    // The block can end while the menu is hidden, and a hidden menu must not take touches. So the
    // canvas decides, not a fixed true.
    SetStateRaycaster(canvas->IsEnabled());
}

void MainMenuWindow::UpdateViewButtons() {
    const ProgressManager& progress = ProgressManager::Instance();
    const InGameAbTestData& tuning = progress.GetInGameAbTestData();
    const auto showMode = [this](bool isOpen, NormalButton& button, SceneObject& openPanel,
                                 SceneObject& lockedPanel) {
        // The locked panel still shows the result of the last update, so this test has to run
        // before the panels change. A mode counts as new if it is open now but its locked panel is
        // still active. On the first update nothing is collected, because the panels don't yet
        // reflect the player's progress.
        if (_hasShownModes && isOpen && lockedPanel.IsActiveSelf())
            _newModes.push_back(button);
        button.SetInteractableButton(isOpen);
        openPanel.SetActive(isOpen);
        lockedPanel.SetActive(!isOpen);
    };
    showMode(progress.IsFriendModeUnlocked(), *buttonFriendBattle, *panelEnableButtonFriendBattle,
             *panelDisableButtonFriendBattle);
    showMode(progress.IsOnlineModeUnlocked(), *buttonMultiplayer, *panelEnableMultiplayer,
             *panelDisableMultiplayer);
    showMode(progress.IsTournamentModeUnlocked(), *buttonTournaments, *panelEnableButtonTournaments,
             *panelDisableButtonTournaments);

    // Set only after all three modes, or the later ones would be taken for new on the first
    // update.
    _hasShownModes = true;

    const auto countBattles = [&](int needed) {
        // With 3 battles played and 5 needed, the label begins with "3/5", followed by the
        // translated text.
        return std::to_string(progress.GetBattleCount()) + "/" + std::to_string(needed) + " " +
               LocalizationManager::LocalizedStringOrSource("ui.screen.mainmenu.label.battle.need");
    };
    textOpenLevelFriendBattle->SetText(countBattles(tuning.BattleCountUnlockFriendMode));
    textOpenLevelMultiplayer->SetText(countBattles(tuning.BattleCountUnlockOnlineMode));
    textOpenLevelTournaments->SetText(
        std::to_string(progress.TanksNeedToUnlockTournamentMode(0)) + " " +
        LocalizationManager::LocalizedStringOrSource("ui.screen.mainmenu.label.tanks.need"));

    buttonMissions->GetOwner().SetActive(ProposalManager::Instance().ShouldDailyMissionButtonShow());
    UpdateViewButtonDailyGift();
}

void MainMenuWindow::UpdateViewButtonDailyGift() {
    buttonDailyReward->GetOwner().SetActive(GiftManager::Instance().IsGiftAvailable());
}

// Plays applause and an effect at the button of a mode that was unlocked since the menu was last shown.
void MainMenuWindow::Celebrate(NormalButton& button) {
    SoundManager::Instance().PlayAudioWithKey("APPLAUSE");
    // Grows to 1.4 within a quarter of a second and bounces back to 1 within half a second, so the
    // button is expected to have a scale of 1 at rest.
    Tween(button).Scale(1.4f, 0.25s).Ease(engine::OutBack).Scale(1, 0.5s).Ease(engine::OutBounce);
    EffectManager::Instance().PlayEffectWith(EffectType::ResultVictorySplash, button.GetOwner(), {}, 3);
}

void MainMenuWindow::UpdateIconsNotification() {
    const GarageChangesHandler& garage = GarageChangesHandler::Instance();
    // Either a tank to buy or an upgrade is enough for the badge. The second argument decides on
    // the large one, which is kept for first-time lessons.
    notificationHangar->SetStateNotification(
        garage.CheckNotificationBuyAnyTank() || garage.CheckNotificationUpgradeAnyTank(),
        TryShowTutorialHangarNotification());
    // If the player can both buy and upgrade, the sign for a new tank wins.
    notificationHangar->staticNotificationObject->Get<Sprite>().SetDrawing(
        garage.CheckNotificationBuyAnyTank() ? "badge-new" : "badge-up");

    const AchivementsManager& missions = AchivementsManager::Instance();
    const bool isNewWay = ProgressManager::Instance().GetInGameAbTestData().isNewMissionsAchievementsAllowed;
    // With the new missions and achievements allowed, only the daily missions popup can cause this
    // badge; otherwise a mission notification is enough as well.
    notificationDailyMission->SetStateNotification(
        missions.IsDailyMissionPopupShouldView() || (!isNewWay && missions.ShouldMissionNotification()),
        false);
}

void MainMenuWindow::UpdateViewShopNotification() {
    const ProgressManager& progress = ProgressManager::Instance();
    const bool isTimerChestAvailable = ProposalManager::Instance().IsTimerChestAvailable();
    // The first timer chest doesn't count as new here. With LastTimerChestNumber at 2 it does,
    // until IsCompletedShowAdsChest is set.
    const bool isTimerChestNew =
        isTimerChestAvailable && !progress.IsCompletedShowAdsChest && progress.LastTimerChestNumber > 1;
    // Before the first battle the shop has no reason for a badge, whatever is waiting. After that,
    // one free chest, timer chest, video chest or new card is enough.
    notificationShop->SetStateNotification(
        progress.GetBattleCount() > 0 &&
            (progress.IsFreeChestAdded || isTimerChestAvailable ||
             progress.VideoChestAvailabilityByAds == 1 || CheckStateCardNotification()),
        isTimerChestNew || !progress.IsCompletedFreeChest || !progress.IsCompletedFreeCards);
}

bool MainMenuWindow::CheckStateCardNotification() const {
    return CardsManager::Instance().IsCardsNotificationNeeded();
}

// The hangar has a large badge while the player can buy or upgrade something for the first time.
bool MainMenuWindow::TryShowTutorialHangarNotification() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const GarageChangesHandler& garage = GarageChangesHandler::Instance();
    const auto cheapest = garage.CheckLowCostTank();
    // Three separate lessons, each of which stops counting once its flag is set. For buying, the
    // cheapest tank must exist before its cost is read, and the coins must cover it: with a cost
    // of 500, 499 coins aren't enough.
    return (!progress.IsPassedTutorialBuyTank && garage.CheckNotificationBuyAnyTank() && cheapest &&
            cheapest->cost <= progress.Coins) ||
           (!progress.IsPassedTutorialFirstUpgradeTank && garage.CheckNotificationUpgradeAnyTank()) ||
           (!progress.IsPassedTutorialUpgradeWeapon && garage.CheckNotificationUpgradeAnyWeapon());
}

void MainMenuWindow::CompleteTutorial(MenuTutorialPart part) const {
    // Without a signal bus the menu still works; the tutorial just isn't told about the step.
    if (_signalBus)
        _signalBus->Fire(MenuTutorialPartCompletedSignal{part});
}

void MainMenuWindow::StartNormalGame() {
    // The usual path ends here. Everything below runs only while the tutorial is the next thing to
    // play.
    if (!StoryManager::IsTutorialNext())
        return StoryManager::Instance().PlayGame();
    CompleteTutorial(MenuTutorialPart::ShowPlayButton);
    AnalyticsManager::Instance().SendTutorialEvent(2);
    // Announced before the transition starts, since the menu blocks its touches when a game begins
    // to load.
    EventsDispatcher::Instance().StartLoadGame();
    GUIManager::SwitchAnimation([] { LevelManager::Instance().StartTutorial(); });
}

void MainMenuWindow::ShowPopup(Popup& popup, bool isHideMainMenu) {
    // The popup opens before the menu hides. Of the buttons here, only the hangar asks for the
    // menu to be hidden.
    popup.Show(AnalyticsKeys::PopupShowReasonOpenMainMenu);
    if (isHideMainMenu)
        Hide(AnalyticsKeys::PopupResultHideClickClose);
}

void MainMenuWindow::ShowTournamentPopup() {
    ShowPopup<TournamentPopup>(false);
}

void MainMenuWindow::ShowMultiplayerPopup() {
    ShowPopup<MultiplayerPopup>(false);
}

void MainMenuWindow::ShowFriendBattlePopup() {
    ShowPopup<FriendBattlePopup>(false);
}

void MainMenuWindow::ShowHangarPopup() {
    ShowPopup<HangarPopup>(true);
}

void MainMenuWindow::ShowDailyMissionsPopup() {
    ShowPopup<DailyMissionsPopup>(false);
    // The badge depends on whether the missions popup still needs to be viewed, so it is worked
    // out again once the popup is open.
    UpdateIconsNotification();
}

void MainMenuWindow::ShowDailyRewardWindow() {
    ShowPopup<DailyRewardWindow>(false);
    SoundManager::Instance().PlayAudioWithKey("boxTap");
}

void MainMenuWindow::ShowMainMenuSettings() {
    ShowPopup<MainMenuSettingsPopup>(false);
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::SETTINGS_ENTER, AnalyticsProcessors::Firebase);
}

// Opens the shop: at the cards if there are new ones and no free chest waits, and otherwise at the chests.
void MainMenuWindow::ShowShopWindow() {
    CompleteTutorial(MenuTutorialPart::ShowShopButton);
    // The transition calls this later, when the menu may be gone. The cards and chests are also
    // checked only then, so the shop opens at what is available at that moment.
    GUIManager::SwitchAnimation([menu = Ref<MainMenuWindow>(this)] {
        if (!menu)
            return;
        ShopWindow& shop = UiManager::Instance().Get<ShopWindow>();
        if (menu->CheckStateCardNotification() && !ProgressManager::Instance().IsFreeChestAdded &&
            !ProposalManager::Instance().IsTimerChestAvailable())
            shop.ShowCardsWindow();
        else
            shop.ShowChestWindow();
    });
}

Task<> MainMenuWindow::FakeLevelProgress() {
    // A second call during a move or its cooldown ends at once. The flag is released only by the
    // last line.
    if (std::exchange(_cheatMoveInProgress, true))
        co_return;
    mapController->Hide();
    // The map stays hidden for five frames before the levels change, and is shown again only after
    // both counters and the labels have been updated.
    for (int frame = 0; frame < 5; ++frame)
        co_await NextFrame();
    ProgressManager& progress = ProgressManager::Instance();
    // Both counters go up together, so that the story and the map stay in step.
    progress.MainStoryLevel += 1;
    progress.MapLevel += 1;
    UpdateViewButtons();
    UpdateIconsNotification();
    textNextLevel->SetText(std::to_string(progress.MapLevel));
    mapController->Show();
    co_await Seconds(chetMoveCoolDown);
    _cheatMoveInProgress = false;
}

}
