#pragma once

#include "foundation/kinds/MenuTutorialPart.h"
#include "foundation/windows/Popup.h"
#include "foundation/windows/UiManager.h"

namespace engine {
class SignalBus;
}

namespace GameFlow {

class AdsLoader;
class GlobalMapController;
class MenuTutorialController;
class NormalButton;
class NotificationObject;

/// The main menu, to which the player returns after every match: the story map with the button for the next
/// level, and around it the buttons for everything else.
class MainMenuWindow : public Popup {
    FIELDS(MainMenuWindow, Popup, mapController, interfaceCanvas, buttonStoryBattle, buttonTournaments,
           buttonMultiplayer, buttonFriendBattle, buttonShop, buttonHangar, buttonSettings, buttonMissions,
           buttonDailyReward, textOpenLevelFriendBattle, textOpenLevelTournaments, textOpenLevelMultiplayer,
           textNextLevel, panelEnableButtonFriendBattle, panelDisableButtonFriendBattle,
           panelEnableButtonTournaments, panelDisableButtonTournaments, panelEnableMultiplayer,
           panelDisableMultiplayer, notificationHangar, notificationShop, notificationDailyMission, adsLoader,
           menuTutorialController, chetMoveCoolDown)

public:
    Ref<GlobalMapController> mapController;
    Ref<Canvas> interfaceCanvas;

    Ref<NormalButton> buttonStoryBattle;
    Ref<NormalButton> buttonTournaments;
    Ref<NormalButton> buttonMultiplayer;
    Ref<NormalButton> buttonFriendBattle;
    Ref<NormalButton> buttonShop;
    Ref<NormalButton> buttonHangar;
    Ref<NormalButton> buttonSettings;
    Ref<NormalButton> buttonMissions;
    Ref<NormalButton> buttonDailyReward;

    // What the player needs to unlock each mode.
    Ref<Text> textOpenLevelFriendBattle;
    Ref<Text> textOpenLevelTournaments;
    Ref<Text> textOpenLevelMultiplayer;
    Ref<Text> textNextLevel;  ///< The number of the level that PLAY starts.

    // The contents of the mode buttons when a mode is unlocked (Enable) or locked (Disable).
    Ref<SceneObject> panelEnableButtonFriendBattle;
    Ref<SceneObject> panelDisableButtonFriendBattle;
    Ref<SceneObject> panelEnableButtonTournaments;
    Ref<SceneObject> panelDisableButtonTournaments;
    Ref<SceneObject> panelEnableMultiplayer;
    Ref<SceneObject> panelDisableMultiplayer;

    Ref<NotificationObject> notificationHangar;
    Ref<NotificationObject> notificationShop;
    Ref<NotificationObject> notificationDailyMission;
    Ref<AdsLoader> adsLoader;
    Ref<MenuTutorialController> menuTutorialController;
    float chetMoveCoolDown = 1;  ///< Seconds until FakeLevelProgress can be called again.

    void Construct(SignalBus* signalBus) { _signalBus = signalBus; }
    using Popup::Hide;
    using Popup::Show;
    void OnCreate() override;
    void OnStart() override;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;
    void SetActiveWidget(bool active) override;

    void StartNormalGame();  ///< Starts the next level of the story, or the tutorial for new players.

    /// Opens the popup T. If isHideMainMenu is true, hides this window, because the popup fills the screen.
    template<typename T>
    void ShowPopup(bool isHideMainMenu) {
        ShowPopup(UiManager::Instance().Get<T>(), isHideMainMenu);
    }

    void ShowTournamentPopup();
    void ShowMultiplayerPopup();
    void ShowFriendBattlePopup();
    void ShowHangarPopup();
    void ShowDailyMissionsPopup();
    void ShowDailyRewardWindow();
    void ShowMainMenuSettings();
    void ShowShopWindow();

    void UpdateViewButtons();
    void UpdateViewButtonDailyGift();
    void UpdateIconsNotification();
    void UpdateViewShopNotification();
    bool CheckStateCardNotification() const;  ///< Whether the shop has cards that the player has not seen.

    /// For developers: leads to the next level of the story, as after a victory. Not called.
    Task<> FakeLevelProgress();

    // Block and unblock all touches in the menu: while a match loads, and for a second after the menu opens.
    void OnBlockTouchMainMenu();
    void OnUnlockTouchMainMenu();

private:
    void ShowPopup(Popup& popup, bool isHideMainMenu);
    static void Celebrate(NormalButton& button);
    Task<> BlockTouchForAMoment();
    Task<> WaitForGifts();
    bool TryShowTutorialHangarNotification() const;
    void WarnIfNothingIsSaved();
    void TryShowNews();
    void CompleteTutorial(MenuTutorialPart part) const;

    SignalBus* _signalBus = nullptr;
    bool _isTouchBlocked = false;
    bool _hasShownModes = false;
    bool _cheatMoveInProgress = false;
    bool _wasWarnedAboutSaving = false;
    bool _wasDailyBonusShown = false;
    std::vector<Ref<NormalButton>> _newModes;  ///< The buttons of unlocked modes that weren't celebrated yet.
    std::optional<Task<>> _touchBlock;
};

}
