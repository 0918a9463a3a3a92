#pragma once

#include "foundation/DateTime.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class SimpleButton;

// The class has a namespace of its own because TournamentPopup has a panel of the same name.
namespace GUI::Canvas {

/// One of the tournaments in the older menu: open, locked, or closed for a day after a victory.
class TournamentSelectionPanel : public Component {
    FIELDS(TournamentSelectionPanel, Component, _counter, _availableState, _disabledState,
           selectTournamentSelectTournamentButton, _tanksToUnlock, _tournamentNumber, tournamentClosedText,
           tournamentClosedWidget)

public:
    Ref<SimpleButton> selectTournamentSelectTournamentButton;
    Ref<Text> tournamentClosedText;
    Ref<SceneObject> tournamentClosedWidget;

    SimpleButton& GetSelectTournamentButton() const { return *selectTournamentSelectTournamentButton; }

    void SetTargetTime(const DateTime& time);
    void SetAvailableState(bool state);
    void SetPreviousDone(bool done) { _previousDone = done; }
    static std::string GetTournamentName(int tournamentNumber);
    void UpdateLabel();

    void OnFrame() override;

private:
    Ref<Text> _counter;
    Ref<SceneObject> _availableState;
    Ref<SceneObject> _disabledState;
    int _tanksToUnlock = 2;
    int _tournamentNumber = 1;
    DateTime _targetTime;
    DateTime _lastUpdateTime;
    bool _unlocked = true;
    bool _previousDone = false;
};

}

}
