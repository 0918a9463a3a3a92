#pragma once

#include "ui/legacy/menu/RightPanelState.h"

namespace GameFlow {

class TournamentResultPanel;

/// Shows the chest for a tournament that was won. Then the menu returns to its first state.
class TournamentResultRightPanelState : public RightPanelState {
    FIELDS(TournamentResultRightPanelState, RightPanelState, chest)

public:
    Ref<TournamentResultPanel> chest;

    void OnCreate() override;
    void Show() override;
};

}
