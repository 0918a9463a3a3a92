/*
 * Decides which buttons fit the tank in the middle and passes clicks on as events. The view mode
 * has to be set before UpdateTankInfo, because it determines the visible button, its text and the
 * lock mark. UpdateTankInfo also stores whether the tank can be chosen, and SelectTank sends that
 * value along with the next click. The owner of the events decides what a click leads to.
 */
#include "ui/legacy/menu/TankInfoZone.h"

#include "foundation/LocalizationManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "ui/legacy/menu/MainMenu.h"
#include "ui/legacy/menu/UniversalButton.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TankInfoZone)

void TankInfoZone::OnEnable() {
    Listen(playButton->onClick, &TankInfoZone::SelectTank);
    Listen(selectTankButton->onClick, &TankInfoZone::SelectTank);
    Listen(upgradeTankButton->onClick, &TankInfoZone::ShowUpgradePanel);
    Listen(purchaseForSoftButton->onClick, &TankInfoZone::BuyTank);
}

void TankInfoZone::UpdateTankInfo(const GUITank& tankInfo) {
    const bool isAvailable = ContentManager::Instance().IsAvailableTankForPlay(tankInfo.type);
    const bool isSimple = _currentViewMode == TankSelectionType::Simple;
    // Both buttons raise the same event. An available tank shows one of them, depending on the
    // mode.
    playButton->GetOwner().SetActive(isAvailable && isSimple);
    selectTankButton->GetOwner().SetActive(isAvailable && !isSimple);
    upgradeTankButton->GetOwner().SetActive(isAvailable);
    // A tank that is neither available nor of the usual shop type gets no button for playing,
    // choosing, upgrading or buying.
    purchaseForSoftButton->GetOwner().SetActive(!isAvailable && tankInfo.buyType == TankShopType::Usual);
    purchaseForSoftButton->SetText(LocalizationManager::FormatAmount(tankInfo.GetPriceInCoins()));
    UpdateUpgradeButton(tankInfo);
    UpdateSelectButton(tankInfo);
}

void TankInfoZone::UpdateUpgradeButton(const GUITank& tankInfo) {
    const ProgressManager& progress = ProgressManager::Instance();
    const bool isReady = progress.IsWeaponUpgradeAvailableAtTank(tankInfo.type, true) &&
                         ProposalManager::Instance().IsUpgradeButtonAvailable();
    // If stateRefs has no entry for the state, the button keeps the look it had before.
    const auto look = std::ranges::find(stateRefs, isReady ? UIButtonState::Normal : UIButtonState::Locked,
                                        &ButtonStateRefs::state);
    if (look != stateRefs.end()) {
        upgradeTankButton->SetSprite(look->sprite);
        upgradeTankButton->SetTextColor(look->color);
    }
    // Asked separately from isReady, so the notification doesn't depend on
    // IsUpgradeButtonAvailable and can appear on a button that looks locked.
    upgradeTankButton->SetActiveNotification(progress.IsWeaponUpgradeAvailableAtTank(tankInfo.type, false));
}

// If the shown tank was just chosen as the first of two for a tournament, the button cancels that choice.
void TankInfoZone::UpdateSelectButton(const GUITank& tankInfo) {
    using enum TankSelectionType;
    const std::vector<TankType> opened = ProgressManager::Instance().GetOpenedTanks();
    const bool isChosen = _currentViewMode == TournamentSecond &&
                          tankInfo.type == LevelManager::Instance().currentSessionTankTypeLeftPlayer;
    // False for the tank chosen first as well as for one that isn't opened. TankSelectionPanel
    // takes false as a cancellation only in the TournamentSecond step, and otherwise ignores the
    // click.
    _canSelectCurrentTank = !isChosen && std::ranges::find(opened, tankInfo.type) != opened.end();
    selectTankButton->SetText(LocalizationManager::LocalizedStringOrSource(isChosen ? cancelLocalizationKey
                                                                                    : chooseLocalizationKey));
    // Outside the tournament modes the mark stays hidden, even if the tank was used in a
    // tournament.
    lockForTournamentObject->SetActive(
        (_currentViewMode == TournamentFirst || _currentViewMode == TournamentSecond) &&
        ContentManager::Instance().IsUsedInTournamentTank(tankInfo.type));
}

void TankInfoZone::ShowUpgradePanel() {
    mainMenu->SetMenuState(*mainMenu->upgradeTankState);
}

}
