#pragma once

#include "ui/framework/Popup.h"

namespace GameFlow {

class GlobalMapController;
class NormalButton;
class NotificationObject;

/// A way to fight that opens later. Until then its button tells how far the player is.
struct ModeButton {
    FIELDS(ModeButton, void, button, openPanel, lockedPanel, textOpenLevel)

    Ref<NormalButton> button;
    Ref<SceneObject> openPanel;
    Ref<SceneObject> lockedPanel;
    Ref<Text> textOpenLevel;

    void Show(bool isOpen, const std::string& progress) const;
};

/// The screen that the player comes back to after every match: the story map with the way into the next
/// level, and around it the doors to everything else.
class MainMenuWindow : public Popup {
    FIELDS(MainMenuWindow, Popup, hidesMissing, mapController, interfaceCanvas, buttonStoryBattle,
           textNextLevel, friendBattle, tournaments, multiplayer, buttonShop, buttonHangar, buttonSettings,
           buttonMissions, buttonDailyReward, notificationHangar)

public:
    bool hidesMissing = true;  ///< A button whose window is not in the game stays away.
    Ref<GlobalMapController> mapController;
    Ref<Canvas> interfaceCanvas;
    Ref<NormalButton> buttonStoryBattle;
    Ref<Text> textNextLevel;
    ModeButton friendBattle;
    ModeButton tournaments;
    ModeButton multiplayer;
    Ref<NormalButton> buttonShop;
    Ref<NormalButton> buttonHangar;
    Ref<NormalButton> buttonSettings;
    Ref<NormalButton> buttonMissions;
    Ref<NormalButton> buttonDailyReward;
    Ref<NotificationObject> notificationHangar;

    using Popup::Hide;
    using Popup::Show;
    void OnCreate() override;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;
    void SetActiveWidget(bool active) override;

    /// The next level of the story.
    void StartNormalGame();
    void StartFriendBattle();

    /// Opens a popup by the name of its class, and hides this window if the popup fills the screen.
    void ShowPopup(const std::string& name, bool isHideMainMenu);

    void ShowTournamentPopup() { ShowPopup("TournamentPopup", false); }
    void ShowMultiplayerPopup() { ShowPopup("MultiplayerPopup", false); }
    void ShowHangarPopup() { ShowPopup("HangarPopup", true); }
    void ShowDailyMissionsPopup();
    void ShowDailyRewardWindow();
    void ShowMainMenuSettings();
    void ShowShopWindow();

    void UpdateViewButtons();
    void UpdateIconsNotification();

    // Nothing takes touches while a match is being loaded.
    void OnBlockTouchMainMenu();
    void OnUnlockTouchMainMenu();

private:
    Task<> BlockTouchForAMoment();
    bool TryShowTutorialHangarNotification() const;

    bool _isTouchBlocked = false;
    std::optional<Task<>> _firstMoment;
};

}
