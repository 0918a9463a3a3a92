#pragma once

#include "ui/menu/states/RightPanelState.h"

namespace GameFlow {

class TournamentResultPanel;

/// The chest for a cup that was won, in the older menu. Once it is taken, that menu begins anew.
class TournamentResultRightPanelState : public RightPanelState {
    FIELDS(TournamentResultRightPanelState, RightPanelState, chest)

public:
    Ref<TournamentResultPanel> chest;

    void OnCreate() override;
    void Show() override;
};

}
