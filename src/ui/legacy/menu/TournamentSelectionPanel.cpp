/*
 * Switches a tournament between a countdown and its available view. SetTargetTime starts the
 * countdown and clears _unlocked. OnFrame then refreshes the text until the target time is
 * reached, sets _unlocked and calls SetAvailableState(true) once. Before the first SetTargetTime,
 * _unlocked is true, so OnFrame does nothing and the caller has to choose the state.
 */
#include "ui/legacy/menu/TournamentSelectionPanel.h"

#include "foundation/extensions/TimeSpanExtension.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/TournamentCell.h"

namespace GameFlow::GUI::Canvas {

COMPONENT(TournamentSelectionPanel)

std::string TournamentSelectionPanel::GetTournamentName(int tournamentNumber) {
    return TournamentCell::GetTournamentName(tournamentNumber);
}

void TournamentSelectionPanel::SetTargetTime(const DateTime& time) {
    SetAvailableState(false);
    _targetTime = time;
    _unlocked = false;
    UpdateLabel();
}

// Reads _previousDone only at the moment of the call, so SetPreviousDone has to come before it. A
// later change of that flag does not redraw the panel.
void TournamentSelectionPanel::SetAvailableState(bool state) {
    _disabledState->SetActive(!state);
    _availableState->SetActive(state);
    if (!state)
        return;
    const bool hasTooFewTanks = int(ProgressManager::Instance().GetOpenedTanks().size()) < _tanksToUnlock;
    const bool isPlayable = !hasTooFewTanks && _previousDone;
    selectTournamentSelectTournamentButton->GetOwner().SetActive(isPlayable);
    tournamentClosedWidget->SetActive(!isPlayable);
    if (isPlayable)
        return;
    std::string text = GetTournamentName(_tournamentNumber);
    if (hasTooFewTanks) {
        text += " \r\n" +
                LocalizationManager::LocalizedStringOrSource("ui.screen.mainmenu.tournamentpanel.conditions");
        // The 3 is the length of "{2}". With _tanksToUnlock at 2 the mark becomes "2"; a
        // translation without the mark is shown unchanged.
        if (const std::size_t place = text.find("{2}"); place != std::string::npos)
            text.replace(place, 3, std::to_string(_tanksToUnlock));
    }
    tournamentClosedText->SetText(text);
}

void TournamentSelectionPanel::OnFrame() {
    if (_unlocked)
        return;
    const DateTime now = ProposalManager::DateTimeNowWithOffSet();
    if (now >= _targetTime) {
        _unlocked = true;
        SetAvailableState(true);
    } else if (now - _lastUpdateTime > 1) {
        UpdateLabel();
    }
}

void TournamentSelectionPanel::UpdateLabel() {
    _lastUpdateTime = ProposalManager::DateTimeNowWithOffSet();
    _counter->SetText(TimeSpanExtension::ToHHMMSS(_targetTime - _lastUpdateTime));
}

}
