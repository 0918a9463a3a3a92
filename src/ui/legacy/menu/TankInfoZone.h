#pragma once

#include "ui/legacy/menu/MenuButtonRefs.h"
#include "ui/legacy/menu/TankSelectionType.h"

namespace GameFlow {

class ButtonWithText;
class GUITank;
class MainMenu;
class SimpleButton;

/// The buttons for the tank in the middle of TankSelectionPanel: play with it, choose, buy or upgrade it.
class TankInfoZone : public Component {
    FIELDS(TankInfoZone, Component, mainMenu, lockForTournamentObject, playButton, selectTankButton,
           purchaseForSoftButton, upgradeTankButton, chooseLocalizationKey, cancelLocalizationKey, stateRefs)

public:
    /// Raised by playButton and selectTankButton. False if the tank is chosen already, to cancel that choice.
    Event<bool> SelectTankClicked;
    Event<> BuyTankClicked;

    Ref<MainMenu> mainMenu;
    Ref<SceneObject> lockForTournamentObject;
    Ref<SimpleButton> playButton;
    Ref<ButtonWithText> selectTankButton;
    Ref<ButtonWithText> purchaseForSoftButton;
    Ref<UniversalButton> upgradeTankButton;
    std::string chooseLocalizationKey;
    std::string cancelLocalizationKey;
    std::vector<ButtonStateRefs> stateRefs;  ///< How upgradeTankButton looks in each state.

    void SetViewMode(TankSelectionType type) { _currentViewMode = type; }
    void UpdateTankInfo(const GUITank& tankInfo);
    void SelectTank() { SelectTankClicked(_canSelectCurrentTank); }
    void BuyTank() { BuyTankClicked(); }
    void ShowUpgradePanel();

    void OnEnable() override;

private:
    void UpdateUpgradeButton(const GUITank& tankInfo);
    void UpdateSelectButton(const GUITank& tankInfo);

    TankSelectionType _currentViewMode = TankSelectionType::Simple;
    bool _canSelectCurrentTank = false;
};

}
