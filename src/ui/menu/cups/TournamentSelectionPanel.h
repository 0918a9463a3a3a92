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

/// One of the cups: ready, drying after it was won, or not yet for this player.
class TournamentSelectionPanel : public Component {
    FIELDS(TournamentSelectionPanel, Component, panelEnable, panelBlock, panelUnready, panelDefaultTimer,
           panelResetTimer, buttonSelect, buttonBuyTanks, buttonUnlockTournamentGem,
           buttonUnlockTournamentAds, buttonViewUnlockTournamentGem, textLevelTournament, textTimer,
           textPriceResetTimer, textAmountTanksForUnlock, card, frame, cup, guests, whenReady, whenDrying,
           whenLocked)

public:
    Event<> OnResetLevelTournament;  ///< It can be played again.
    Event<int> OnSelectLevelTournament;
    Event<> OnOpenHangar;

    Ref<SceneObject> panelEnable;
    Ref<SceneObject> panelBlock;         ///< The player has too few tanks.
    Ref<SceneObject> panelUnready;       ///< The cup before it comes first.
    Ref<SceneObject> panelDefaultTimer;  ///< The player can only wait,
    Ref<SceneObject> panelResetTimer;    ///< or end the waiting.
    Ref<NormalButton> buttonSelect;
    Ref<NormalButton> buttonBuyTanks;
    Ref<NormalButton> buttonUnlockTournamentGem;
    Ref<NormalButton> buttonUnlockTournamentAds;
    Ref<NormalButtonView> buttonViewUnlockTournamentGem;  ///< Whether there are enough gems.
    std::vector<Ref<Text>> textLevelTournament;
    std::vector<Ref<Text>> textTimer;
    Ref<Text> textPriceResetTimer;
    Ref<Text> textAmountTanksForUnlock;

    // How it looks.
    Ref<Rectangle> card;
    Ref<Sprite> frame;
    Ref<CanvasGroup> cup;
    std::vector<Ref<EnemyTankPanel>> guests;  ///< The opponents, in the cup.
    std::vector<Ref<SceneObject>> whenReady;  ///< What is only seen then,
    std::vector<Ref<SceneObject>> whenDrying;
    std::vector<Ref<SceneObject>> whenLocked;

    /// Takes the index of the cup.
    void Initialize(int levelTournament, bool isPreviousCompleted);

    void OnCreate() override;
    void OnFrame() override;

private:
    void UpdateViewPanel(bool state);
    void ShowCup(bool isLocked, bool isDrying) const;
    void UpdateTimer();
    void ResetTournamentsGem();
    void ResetTournamentsAds();
    void ResetTournaments();
    DateTime GetTargetTime() const;

    int _currentLevelTournament = 0;  // From 1.
    int _tanksToUnlock = 0;
    bool _unlocked = true;  // The waiting is over.
    bool _isPreviousCompleted = false;
    DateTime _targetTime;
    DateTime _lastUpdateTime;
};

}
