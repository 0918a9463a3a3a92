#pragma once

#include "foundation/windows/UiGeneralWidget.h"
#include "ui/legacy/menu/MainMenuState.h"
#include "ui/legacy/menu/MenuButtonRefs.h"

namespace GameFlow {

class AdvancedAnimatedUiWidget;
class AnimatedUiWidget;
class ButtonWithNotification;
class ProposalPanel;
class SimpleButton;

/// The menu in front of the garage: a stack of states, of which only the top one is shown. Buttons add a
/// state, and the back button removes it. ./play --show MainMenu opens this menu.
class MainMenu : public UiGeneralWidget {
    FIELDS(MainMenu, UiGeneralWidget, proposalWidget, proposalPanel, logoWidget, tankNameWidget,
           singlePlayerButton, settingsButton, backButton, dailyMissionsButton, tankPreviewButton,
           menuButtons, buttonStateRefs, initialState, singlePlayerState, localMultiplayerState,
           multiplayerTankSelectionState, tournamentState, tournamentRewardState,
           tournamentTankSelectionState, upgradeTankState, selectionStates)

public:
    Ref<AnimatedUiWidget> proposalWidget;  ///< Shows and hides the button with an offer, proposalPanel.
    Ref<ProposalPanel> proposalPanel;
    /// The logo of the game, shown in the first state of the menu. Other states show tankNameWidget instead.
    Ref<AdvancedAnimatedUiWidget> logoWidget;
    Ref<AdvancedAnimatedUiWidget> tankNameWidget;
    Ref<SimpleButton> singlePlayerButton;
    Ref<SimpleButton> settingsButton;
    Ref<SimpleButton> backButton;
    Ref<ButtonWithNotification> dailyMissionsButton;
    Ref<SimpleButton> tankPreviewButton;  ///< A button over the tank. A tap on it makes the tank fire.
    std::vector<MenuButtonRefs> menuButtons;
    std::vector<ButtonStateRefs> buttonStateRefs;
    Ref<MainMenuState> initialState;
    Ref<MainMenuState> singlePlayerState;
    Ref<MainMenuState> localMultiplayerState;
    Ref<MainMenuState> multiplayerTankSelectionState;
    Ref<MainMenuState> tournamentState;
    Ref<MainMenuState> tournamentRewardState;
    Ref<MainMenuState> tournamentTankSelectionState;
    Ref<MainMenuState> upgradeTankState;
    /// While one of these states is active, SetMenuState ignores the others.
    std::vector<Ref<MainMenuState>> selectionStates;

    void OnEnable() override;
    void Show() override;
    void Hide() override;

    /// Shows a state and adds it to the stack. If addToStack is false, all other states are removed.
    void SetMenuState(MainMenuState& state, bool addToStack = true);
    void SetDefaultMenuState() { SetMenuState(*initialState, false); }
    void SetTournamentRewardState() { SetMenuState(*tournamentRewardState); }
    void SetTournamentTankSelectionState() { SetMenuState(*tournamentTankSelectionState); }
    void SetUpgradeTankState() { SetMenuState(*upgradeTankState); }
    void ReturnMenu();

    void InitializeMenuButton(MenuButtonType type, UIButtonState state, const std::string& text);
    UniversalButton* GetButtonByType(MenuButtonType type) const;

    /// Lets the player choose a tank for an online match, or opens UpdateGamePopup if the game is too old.
    void StartMultiplayerMatchmaking();
    Task<bool> CheckGameVersion();

    void ShowSettingsPopup();
    void ShowDailyMissions();
    void OpenStore();
    void ShowSoftCurrencyShopPopup();
    void ShowHardCurrencyShopPopup();
    void OpenRewardTrack();
    void TankClick();
    void PlayMusicWithKey();
    void StopMusicWithKey();
    void SwitchMissionNotification();
    bool IsTutorialPassed() const;

private:
    Task<> ChooseTankIfNewest();
    void ShowSettingsButton(bool isShown);
    void ChangeLogo(bool isLogo);
    void ChangeAdditionalButtonsState(bool active);

    std::vector<Ref<MainMenuState>> _stateStack;
    bool _additionalButtonsIsActive = false;
    bool _wasDailyBonusShown = false;
    bool _tankNameWidgetActive = false;  // Despite its name, true if logoWidget is shown.
};

}
