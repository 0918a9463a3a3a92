#pragma once

#include "foundation/kinds/GameState.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class GUIButton;

/// Where the player waits for somebody to play with online.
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
    Ref<SceneObject> returnButtonCell;                    ///< For who has lost the connection in a match.
    std::vector<Ref<SceneObject>> chosedGameModeIndexes;  ///< Light up below a finger.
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
