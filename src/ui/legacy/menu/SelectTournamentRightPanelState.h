/*
 * Declares the menu state that leads from a list of tournaments to the choice of tanks for one of
 * them.
 */
#pragma once

#include "ui/legacy/menu/RightPanelState.h"

namespace GameFlow {

class MainMenu;

namespace GUI::Canvas {
class TournamentSelectionPanel;
}

class TournamentPanelCanvas;

/// Shows the three tournaments in the older menu.
class SelectTournamentRightPanelState : public RightPanelState {
    FIELDS(SelectTournamentRightPanelState, RightPanelState, mainMenu, _tournamentPanel,
           _tournamentSelections)

public:
    // One day: 24 * 60 * 60.
    static constexpr double TOURNAMENT_COOLDOWN_IN_SECONDS = 86400;

    Ref<MainMenu> mainMenu;

    /// Selects the tournament with this index.
    void SetTournamentType(int tournament);

    void Show() override;
    void OnEnable() override;

private:
    Ref<TournamentPanelCanvas> _tournamentPanel;
    // The order matters: the entry at index i stands for tournamentInfo[i] and for tournament
    // number i + 1.
    std::vector<Ref<GUI::Canvas::TournamentSelectionPanel>> _tournamentSelections;
};

}
