#pragma once

#include "foundation/windows/UiGeneralWidget.h"
#include "ui/menu/states/MainMenuState.h"
#include "ui/menu/states/MenuButtonRefs.h"

namespace GameFlow {

class AdvancedAnimatedUiWidget;
class AnimatedUiWidget;
class ButtonWithNotification;
class ProposalPanel;
class SimpleButton;

/// The menu in front of the garage, from before there was a map: a stack of states, of which the one on top
/// is seen. Buttons put one on it, and the back button takes it away. The game opens MainMenuWindow instead;
/// look at this one with ./play --show MainMenu.
class MainMenu : public UiGeneralWidget {
    FIELDS(MainMenu, UiGeneralWidget, proposalWidget, proposalPanel, logoWidget, tankNameWidget,
           singlePlayerButton, settingsButton, backButton, dailyMissionsButton, tankPreviewButton,
           menuButtons, buttonStateRefs, initialState, singlePlayerState, localMultiplayerState,
           multiplayerTankSelectionState, tournamentState, tournamentRewardState,
           tournamentTankSelectionState, upgradeTankState, selectionStates)

public:
    Ref<AnimatedUiWidget> proposalWidget;  ///< What the menu offers at the moment.
    Ref<ProposalPanel> proposalPanel;
    Ref<AdvancedAnimatedUiWidget>
        logoWidget;  ///< Gives way to the name of the tank outside of the first state.
    Ref<AdvancedAnimatedUiWidget> tankNameWidget;
    Ref<SimpleButton> singlePlayerButton;
    Ref<SimpleButton> settingsButton;
    Ref<SimpleButton> backButton;
    Ref<ButtonWithNotification> dailyMissionsButton;
    Ref<SimpleButton> tankPreviewButton;  ///< Lies over the tank, which answers a tap.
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
    std::vector<Ref<MainMenuState>> selectionStates;  ///< Only one of them can be active.

    void OnEnable() override;
    void Show() override;
    void Hide() override;

    /// Puts a state on the stack, or makes it the only one.
    void SetMenuState(MainMenuState& state, bool addToStack = true);
    void SetDefaultMenuState() { SetMenuState(*initialState, false); }
    void SetTournamentRewardState() { SetMenuState(*tournamentRewardState); }
    void SetTournamentTankSelectionState() { SetMenuState(*tournamentTankSelectionState); }
    void SetUpgradeTankState() { SetMenuState(*upgradeTankState); }
    void ReturnMenu();

    void InitializeMenuButton(MenuButtonType type, UIButtonState state, const std::string& text);
    UniversalButton* GetButtonByType(MenuButtonType type) const;

    /// Leads to the choice of a tank, unless there is a newer version of the game.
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
    bool _tankNameWidgetActive = false;  // The logo is shown, not the name.
};

}
