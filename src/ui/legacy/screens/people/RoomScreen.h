#pragma once

#include "foundation/kinds/GameState.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class GUIButton;

/// The screen on which the player should wait for an opponent online. Only backButton does something.
class RoomScreen : public GUIScreen {
    FIELDS(RoomScreen, GUIScreen, oneVsOneButton, twoVstwoButton, threeVsThreeButton, returnButton,
           backButton, returnButtonCell, chosedGameModeIndexes, matchTypeLabel, isStartSearchMatchLabel,
           isMatchReadyLabel)

public:
    Ref<GUIButton> oneVsOneButton;
    Ref<GUIButton> twoVstwoButton;
    Ref<GUIButton> threeVsThreeButton;
    Ref<GUIButton> returnButton;
    Ref<GUIButton> backButton;
    /// The cell of returnButton. Visible if the player has lost the connection during a match.
    Ref<SceneObject> returnButtonCell;
    /// Lights of the buttons. Only the first one is ever visible, while a finger is on oneVsOneButton.
    std::vector<Ref<SceneObject>> chosedGameModeIndexes;
    Ref<Text> matchTypeLabel;
    Ref<Text> isStartSearchMatchLabel;
    Ref<Text> isMatchReadyLabel;

    void PalomirNetwork_OnJoinRoom(const std::string& message);
    void PalomirNetwork_OnMatchReady();

    void OnCreate() override;
    void OnEnable() override { ResetSelection(); }

private:
    void ResetSelection() const;
    void BackButton_OnClick() { Leave(GameState::Menu); }
};

}
