#pragma once

#include "foundation/DateTime.h"
#include "foundation/GameFlow.h"

namespace engine {
class CanvasGroup;
class Rectangle;
}

namespace GameFlow {

class EnemyTankPanel;
class NormalButton;
class NormalButtonView;

/// The panel of one tournament in TournamentPopup.
class TournamentSelectionPanel : public Component {
    FIELDS(TournamentSelectionPanel, Component, panelEnable, panelBlock, panelUnready, panelDefaultTimer,
           panelResetTimer, buttonSelect, buttonBuyTanks, buttonUnlockTournamentGem,
           buttonUnlockTournamentAds, buttonViewUnlockTournamentGem, textLevelTournament, textTimer,
           textPriceResetTimer, textAmountTanksForUnlock, card, frame, cup, guests, whenReady,
           whenCoolingDown, whenLocked)

public:
    Event<> OnResetLevelTournament;  ///< Raised when the waiting for this tournament is over.
    Event<int> OnSelectLevelTournament;
    Event<> OnOpenHangar;

    Ref<SceneObject> panelEnable;
    Ref<SceneObject> panelBlock;         ///< A note that the player has too few tanks for the tournament.
    Ref<SceneObject> panelUnready;       ///< A note that all earlier tournaments have to be won within a day.
    Ref<SceneObject> panelDefaultTimer;  ///< The time until the tournament can be played again.
    Ref<SceneObject> panelResetTimer;    ///< The same, with buttons that end the waiting.
    Ref<NormalButton> buttonSelect;
    Ref<NormalButton> buttonBuyTanks;
    Ref<NormalButton> buttonUnlockTournamentGem;
    Ref<NormalButton> buttonUnlockTournamentAds;
    Ref<NormalButtonView> buttonViewUnlockTournamentGem;  ///< Disabled if the player has too few gems.
    std::vector<Ref<Text>> textLevelTournament;
    std::vector<Ref<Text>> textTimer;
    Ref<Text> textPriceResetTimer;
    Ref<Text> textAmountTanksForUnlock;

    // Parts of the panel that look different in each state of the tournament.
    Ref<Rectangle> card;
    Ref<Sprite> frame;
    Ref<CanvasGroup> cup;
    std::vector<Ref<EnemyTankPanel>> guests;  ///< The opponents' tanks, which sit in the cup.
    // Shown only in one state: the tournament can be played, the player has to wait for it, or it is locked.
    std::vector<Ref<SceneObject>> whenReady;
    std::vector<Ref<SceneObject>> whenCoolingDown;
    std::vector<Ref<SceneObject>> whenLocked;

    /// levelTournament is an index, from 0.
    void Initialize(int levelTournament, bool isPreviousCompleted);

    void OnCreate() override;
    void OnFrame() override;

private:
    void UpdateViewPanel(bool state);
    void ShowCup(bool isLocked, bool isCoolingDown) const;
    void UpdateTimer();
    void ResetTournamentsGem();
    void ResetTournamentsAds();
    void ResetTournaments();
    DateTime GetTargetTime() const;

    int _currentLevelTournament = 0;  // Number of the tournament, from 1.
    int _tanksToUnlock = 0;
    bool _unlocked = true;  // Whether the waiting for the tournament is over.
    bool _isPreviousCompleted = false;
    DateTime _targetTime;
    DateTime _lastUpdateTime;
};

}
