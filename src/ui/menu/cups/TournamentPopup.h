#pragma once

#include "engine/core/Enum.h"
#include "ui/menu/ModePopup.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class EnemyTankPanel;
class NormalButton;
class TournamentScrollViewTanksController;
class TournamentSelectionPanel;

/// A popup in which the player chooses one of the three tournaments, and then two tanks for it.
class TournamentPopup : public ModePopup {
    FIELDS(TournamentPopup, ModePopup, buttonHidePopup, tournamentScrollViewTanks, panelChooseTournament,
           tournamentPanels, panelChooseTanks, panelUsedTank, showAnimationPanelChoose,
           hideAnimationPanelChoose, buttonBattle, buttonSelectTank, buttonCancelTank, buttonBuyCoinsTank,
           textPriceBuyForCoins, iconFirstTank, iconSecondTank, textChooseTank, textLevelTournament,
           iconsLevelTournament, panelActivateFirstTank, panelDeactivateFirstTank, panelActivateSecondTank,
           panelDeactivateSecondTank, enemyTanks)

public:
    Ref<NormalButton> buttonHidePopup;
    Ref<TournamentScrollViewTanksController> tournamentScrollViewTanks;
    Ref<SceneObject> panelChooseTournament;
    std::vector<Ref<TournamentSelectionPanel>> tournamentPanels;
    Ref<SceneObject> panelChooseTanks;
    Ref<SceneObject> panelUsedTank;  ///< A note that the tank has to rest after winning a tournament.
    Ref<CompositeAnimation> showAnimationPanelChoose;
    Ref<CompositeAnimation> hideAnimationPanelChoose;
    Ref<NormalButton> buttonBattle;
    Ref<NormalButton> buttonSelectTank;
    Ref<NormalButton> buttonCancelTank;
    Ref<NormalButton> buttonBuyCoinsTank;
    Ref<Text> textPriceBuyForCoins;
    Ref<Sprite> iconFirstTank;
    Ref<Sprite> iconSecondTank;
    Ref<Text> textChooseTank;
    Ref<Text> textLevelTournament;
    /// Icons of the three tournaments, once for each place in which the popup shows the tournament's icon.
    std::vector<Ref<SceneObject>> iconsLevelTournament;
    Ref<SceneObject> panelActivateFirstTank;
    Ref<SceneObject> panelDeactivateFirstTank;
    Ref<SceneObject> panelActivateSecondTank;
    Ref<SceneObject> panelDeactivateSecondTank;
    std::vector<Ref<EnemyTankPanel>> enemyTanks;

    void OnCreate() override;

private:
    void Prepare() override;
    void PlayHideAnimation() override;
    void SelectLevelTournament(int levelTournament);
    void SetTextIconLevelTournament(int levelTournament);
    void ResetLevelTournament();
    void ChangeSelectTank(TankType tankType);
    void UpdateViewButtons(TankType tankType);
    void StartBattle();
    void BuyTankClicked();
    void OnPurchaseTank();
    void OnOpenHangar();
};

}
