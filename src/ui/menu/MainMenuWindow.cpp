#include "ui/menu/MainMenuWindow.h"

#include "engine/ui/Canvas.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/CachedManagers.h"
#include "gameflow/GUIManager.h"
#include "progress/GarageChangesHandler.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "services/AnalyticsManager.h"
#include "ui/framework/buttons/NormalButton.h"
#include "ui/framework/buttons/NotificationObject.h"
#include "ui/framework/UiManager.h"
#include "ui/menu/map/GlobalMapController.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

COMPONENT(MainMenuWindow)

void ModeButton::Show(bool isOpen, const std::string& progress) const {
    button->SetInteractableButton(isOpen);
    openPanel->SetActive(isOpen);
    lockedPanel->SetActive(!isOpen);
    textOpenLevel->SetText(progress);
}

void MainMenuWindow::OnCreate() {
    Popup::OnCreate();
    const auto bind = [this](NormalButton& button, const char* window, auto method) {
        button.OnClickButton.Add(this, method);
        if (hidesMissing && window && !UiManager::HasWindow(window))
            button.GetOwner().SetActive(false);
    };
    bind(*buttonStoryBattle, nullptr, &MainMenuWindow::StartNormalGame);
    bind(*tournaments.button, "TournamentPopup", &MainMenuWindow::ShowTournamentPopup);
    bind(*multiplayer.button, "MultiplayerPopup", &MainMenuWindow::ShowMultiplayerPopup);
    bind(*friendBattle.button, nullptr, &MainMenuWindow::StartFriendBattle);
    bind(*buttonShop, "ShopWindow", &MainMenuWindow::ShowShopWindow);
    bind(*buttonHangar, "HangarPopup", &MainMenuWindow::ShowHangarPopup);
    bind(*buttonSettings, "MainMenuSettingsPopup", &MainMenuWindow::ShowMainMenuSettings);
    bind(*buttonMissions, "DailyMissionsPopup", &MainMenuWindow::ShowDailyMissionsPopup);
    bind(*buttonDailyReward, "DailyRewardWindow", &MainMenuWindow::ShowDailyRewardWindow);

    EventsDispatcher& events = EventsDispatcher::Instance();
    events.OnStartLoadGame.Add(this, &MainMenuWindow::OnBlockTouchMainMenu);
    events.OnCancelLoadGame.Add(this, &MainMenuWindow::OnUnlockTouchMainMenu);
    events.OnCardClaimed.Add(this, &MainMenuWindow::UpdateIconsNotification);
    CachedManagers::GetGarageChangesHandler().CompletedAnyNotification.Add(
        this, &MainMenuWindow::UpdateIconsNotification);
}

void MainMenuWindow::Show(const std::string& showReason) {
    Popup::Show(showReason);
    textNextLevel->SetText(std::to_string(ProgressManager::Instance().MapLevel));
    UpdateViewButtons();
    UpdateIconsNotification();
    interfaceCanvas->SetEnabled(true);
    mapController->Show();
    if (_firstMoment)
        _firstMoment->Stop();
    _firstMoment = BlockTouchForAMoment();
    Run(*_firstMoment);
}

void MainMenuWindow::Hide(const std::string& result) {
    Popup::Hide(result);
    interfaceCanvas->SetEnabled(false);
    mapController->Hide();
}

// What becomes visible would take touches again, whatever was said before.
void MainMenuWindow::SetActiveWidget(bool active) {
    Popup::SetActiveWidget(active);
    if (_isTouchBlocked)
        SetStateRaycaster(false);
}

Task<> MainMenuWindow::BlockTouchForAMoment() {
    OnBlockTouchMainMenu();
    co_await Seconds(1);
    OnUnlockTouchMainMenu();
}

void MainMenuWindow::OnBlockTouchMainMenu() {
    _isTouchBlocked = true;
    SetStateRaycaster(false);
}

void MainMenuWindow::OnUnlockTouchMainMenu() {
    _isTouchBlocked = false;
    SetStateRaycaster(canvas->IsEnabled());
}

void MainMenuWindow::UpdateViewButtons() {
    const ProgressManager& progress = ProgressManager::Instance();
    const InGameAbTestData& tuning = progress.GetInGameAbTestData();
    const auto countBattles = [&](int needed) {
        return std::to_string(progress.GetBattleCount()) + "/" + std::to_string(needed) + " " +
               LocalizationManager::LocalizedStringOrSource("ui.screen.mainmenu.label.battle.need");
    };
    friendBattle.Show(progress.IsFriendModeUnlocked(), countBattles(tuning.BattleCountUnlockFriendMode));
    multiplayer.Show(progress.IsOnlineModeUnlocked(), countBattles(tuning.BattleCountUnlockOnlineMode));
    tournaments.Show(progress.IsTournamentModeUnlocked(),
                     std::to_string(progress.TanksNeedToUnlockTournamentMode(0)) + " " +
                         LocalizationManager::LocalizedStringOrSource("ui.screen.mainmenu.label.tanks.need"));
}

void MainMenuWindow::UpdateIconsNotification() {
    const GarageChangesHandler& garage = CachedManagers::GetGarageChangesHandler();
    notificationHangar->SetStateNotification(
        garage.CheckNotificationBuyAnyTank() || garage.CheckNotificationUpgradeAnyTank(),
        TryShowTutorialHangarNotification());
}

// Whoever has never done it gets a badge that nobody overlooks.
bool MainMenuWindow::TryShowTutorialHangarNotification() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const GarageChangesHandler& garage = CachedManagers::GetGarageChangesHandler();
    const auto cheapest = garage.CheckLowCostTank();
    return (!progress.IsPassedTutorialBuyTank && garage.CheckNotificationBuyAnyTank() && cheapest &&
            cheapest->cost <= progress.Coins) ||
           (!progress.IsPassedTutorialFirstUpgradeTank && garage.CheckNotificationUpgradeAnyTank()) ||
           (!progress.IsPassedTutorialUpgradeWeapon && garage.CheckNotificationUpgradeAnyWeapon());
}

// There is no choice of tanks yet: the player takes the last one, and the friend is surprised.
void MainMenuWindow::StartFriendBattle() {
    VXWrapper::Instance().StartGame(LevelType::OneVsOneLevel);
}

void MainMenuWindow::StartNormalGame() {
    StoryManager::Instance().PlayGame();
}

void MainMenuWindow::ShowPopup(const std::string& name, bool isHideMainMenu) {
    dynamic_cast<Popup&>(UiManager::Instance().Get(name)).Show("open_main_menu");
    if (isHideMainMenu)
        Hide("close");
}

void MainMenuWindow::ShowDailyMissionsPopup() {
    ShowPopup("DailyMissionsPopup", false);
    UpdateIconsNotification();
}

void MainMenuWindow::ShowDailyRewardWindow() {
    ShowPopup("DailyRewardWindow", false);
    SoundManager::Instance().PlayAudioWithKey("boxTap");
}

void MainMenuWindow::ShowMainMenuSettings() {
    ShowPopup("MainMenuSettingsPopup", false);
    AnalyticsManager::Instance().SendEvent("settings_enter", AnalyticsProcessors::Firebase);
}

void MainMenuWindow::ShowShopWindow() {
    GUIManager::SwitchAnimation([menu = Ref<MainMenuWindow>(this)] {
        if (menu)
            menu->ShowPopup("ShopWindow", false);
    });
}

}
