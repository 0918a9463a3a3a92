/*
 * Leads the player from the choice of a tournament to the choice of two tanks and into the battle.
 * Prepare sets up a panel for each tournament and shows these first; a panel's event then brings
 * SelectLevelTournament, which stores the tournament in LevelManager and switches to the tanks.
 * While the player moves through the tanks, ChangeSelectTank puts them into VXWrapper and
 * UpdateViewButtons decides which buttons fit. StartBattle passes on only the type of the level,
 * so the tournament and the tanks have to be stored before it runs.
 */
#include "ui/menu/cups/TournamentPopup.h"

#include "foundation/kinds/LevelType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/TournamentCell.h"
#include "ui/menu/cups/EnemyTankPanel.h"
#include "ui/menu/cups/TournamentSelectionPanel.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/menu/tanks/BuyTankForCoins.h"
#include "ui/menu/tanks/TournamentScrollViewTanksController.h"
#include "ui/menu/VXWrapper.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TournamentPopup)

void TournamentPopup::OnCreate() {
    Popup::OnCreate();
    // The lambdas below capture the controller itself through this reference, so they may outlive
    // this method, but not the controller.
    TournamentScrollViewTanksController& tanks = *tournamentScrollViewTanks;
    buttonHidePopup->OnClickButton.Add(this, [this] { Hide("show"); });
    buttonBattle->OnClickButton.Add(this, &TournamentPopup::StartBattle);
    buttonSelectTank->OnClickButton.Add(
        this, [&tanks] { tanks.OnChooseTank(); });
    buttonCancelTank->OnClickButton.Add(this, [&tanks] { tanks.CancelSelectTank(); });
    buttonBuyCoinsTank->OnClickButton.Add(this, &TournamentPopup::BuyTankClicked);
    tanks.OnChangeTank.Add(this, &TournamentPopup::ChangeSelectTank);
    // Confirming a tank refreshes only the buttons and the label. Its icon and its place in
    // VXWrapper were set earlier, when the player moved to it.
    tanks.OnApplyChooseTank.Add(this, &TournamentPopup::UpdateViewButtons);
    for (const auto& panel : tournamentPanels) {
        panel->OnSelectLevelTournament.Add(this, &TournamentPopup::SelectLevelTournament);
        panel->OnResetLevelTournament.Add(this, &TournamentPopup::ResetLevelTournament);
        panel->OnOpenHangar.Add(this, &TournamentPopup::OnOpenHangar);
    }
}

// A tournament is open if all before it were won within the last day.
void TournamentPopup::Prepare() {
    // The first panel always gets true. Each result is used for the next panel, and once false it
    // stays false: if tournament 1 was won 5 hours ago and tournament 2 30 hours ago, panel 2 gets
    // true and panel 3 gets false.
    bool isPreviousCompleted = true;
    for (int i = 0; i < int(tournamentPanels.size()); ++i) {
        tournamentPanels[i]->Initialize(i, isPreviousCompleted);
        // Panels are counted from 0, but tournaments from 1.
        const DateTime last = ProgressManager::Instance().GetLastDateTournament(i + 1);
        isPreviousCompleted =
            isPreviousCompleted && ProposalManager::DateTimeNowWithOffSet() < last.AddDays(1);
    }
    panelChooseTournament->SetActive(true);
    panelChooseTanks->SetActive(false);
    ResetLevelTournament();
}

void TournamentPopup::PlayHideAnimation() {
    hideAnimationPanelChoose->PlayAnimationAsync();
}

// Runs when the popup is prepared and when a panel reports the end of its waiting, so the list of
// tanks is refreshed in both cases.
void TournamentPopup::ResetLevelTournament() {
    tournamentScrollViewTanks->UpdateViewTanks();
    tournamentScrollViewTanks->ResetScrollViewTanksController();
}

// levelTournament is a number from 1, as the panels send it. The tournament is stored first,
// because the list of opponents below is filled from it.
void TournamentPopup::SelectLevelTournament(int levelTournament) {
    LevelManager& levels = LevelManager::Instance();
    levels.CurrentChoosedTournament = levels.GetTournament(levelTournament);
    panelChooseTournament->SetActive(false);
    panelChooseTanks->SetActive(true);
    SetTextIconLevelTournament(levelTournament);
    EnemyTankPanel::ShowOpponents(enemyTanks, levels.CurrentChoosedTournament);
    showAnimationPanelChoose->PlayAnimationAsync();
}

void TournamentPopup::SetTextIconLevelTournament(int levelTournament) {
    // Turns the number into an index; 0 gives the same index as 1.
    const int index = std::max(levelTournament - 1, 0);
    textLevelTournament->SetText(TournamentCell::GetTournamentName(index + 1));
    const std::size_t cups = tournamentPanels.size();
    // The icons are stored as whole sets in the order of the tournaments. With 3 panels and 6
    // icons, tournament 2 has index 1, so icons 1 and 4 are shown. The number of panels is the
    // divisor, so it must not be 0 if there are icons.
    for (std::size_t i = 0; i < iconsLevelTournament.size(); ++i)
        iconsLevelTournament[i]->SetActive(i % cups == std::size_t(index));
}

void TournamentPopup::ChangeSelectTank(TankType tankType) {
    const TournamentScrollViewTanksController& tanks = *tournamentScrollViewTanks;
    UpdateViewButtons(tankType);
    panelActivateFirstTank->SetActive(true);
    panelDeactivateFirstTank->SetActive(false);
    const std::string picture = ScrollViewTanksController::GetSpriteTank(tankType);
    // True while the second tank is being picked and the list isn't on the first one.
    const bool isForSecond =
        tanks.IsChooseFirstTank() && !tanks.IsChooseSecondTank() && !tanks.IsSelectedFirstTank();
    // Before the first choice the tank goes to the left, and during the second choice to the
    // right. In other cases neither side changes, so returning to the first tank doesn't make it
    // the second one as well.
    if (!tanks.IsChooseFirstTank() && !tanks.IsChooseSecondTank()) {
        VXWrapper::SetPlayerTankLeft(tankType);
        iconFirstTank->SetDrawing(picture);
    } else if (isForSecond) {
        VXWrapper::SetPlayerTankRight(tankType);
        iconSecondTank->SetDrawing(picture);
    }
    panelActivateSecondTank->SetActive(isForSecond);
    panelDeactivateSecondTank->SetActive(!isForSecond);
}

void TournamentPopup::UpdateViewButtons(TankType tankType) {
    const TournamentScrollViewTanksController& tanks = *tournamentScrollViewTanks;
    const GUITank& tank = *ContentManager::Instance().GetTankByType(tankType);
    const bool isUsed = ContentManager::Instance().IsUsedInTournamentTank(tankType);
    // A tank that is open but used gets none of the four buttons, only the note. For one that can
    // fight, Select is offered until the first tank is chosen. After that, Battle is offered on
    // another tank and Cancel on the first one.
    const bool canFight = tank.IsOpenTank() && !isUsed;
    const bool isFirst = tanks.IsSelectedFirstTank();
    panelUsedTank->SetActive(isUsed);
    buttonBattle->GetOwner().SetActive(canFight && tanks.IsChooseFirstTank() && !isFirst);
    buttonSelectTank->GetOwner().SetActive(canFight && !tanks.IsChooseFirstTank());
    buttonCancelTank->GetOwner().SetActive(canFight && isFirst);
    buttonBuyCoinsTank->GetOwner().SetActive(!tank.IsOpenTank() && tank.buyType == TankShopType::Usual);
    textPriceBuyForCoins->SetText(LocalizationManager::FormatAmount(tank.GetPriceInCoins()));
    textChooseTank->SetText(LocalizationManager::LocalizedStringOrSource(
        tanks.IsChooseFirstTank() ? "ui.screen.garagemenu.tornament.tank.second.label"
                                  : "ui.screen.garagemenu.tornament.tank.first.label"));
}

void TournamentPopup::StartBattle() {
    VXWrapper::StartGame(LevelType::LevelTournament);
    Hide("start_game");
}

void TournamentPopup::BuyTankClicked() {
    BuyTankForCoins(
        tournamentScrollViewTanks->GetCurrentSelectTankType(), [this] { OnPurchaseTank(); });
}

// A bought tank is used at once. If the first tank was chosen already, ChangeSelectTank has put
// this one on the right, so the battle can start; otherwise it is chosen as the first.
void TournamentPopup::OnPurchaseTank() {
    tournamentScrollViewTanks->TakeOffPadlock();
    if (tournamentScrollViewTanks->IsChooseFirstTank())
        StartBattle();
    else
        tournamentScrollViewTanks->OnChooseTank();
}

void TournamentPopup::OnOpenHangar() {
    UiManager::Instance().Get<MainMenuWindow>().Hide("start_game");
    UiManager::Instance().Get<HangarPopup>().Show("buy_tank");
    Hide("start_game");
}

}
