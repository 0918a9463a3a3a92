#pragma once

#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class GUIButton;

/// Lets the player choose a match: first alone or online, and then the kind of match.
class MenuScreen : public GUIScreen {
    FIELDS(MenuScreen, GUIScreen, singlePlayerButton, multyPlayerButton, compainButton, duelOneVsOneButton,
           duelTwoVsTwoButton, duelThreeVsThreeButton, arenaButton, chooseGameModLayouter,
           singlePlayerLayouter, chosedGameIndexes, chosedGameModeIndexes)

public:
    Ref<SceneObject> chooseGameModLayouter;  ///< The buttons "alone" and "online", which are visible first.
    Ref<GUIButton> singlePlayerButton;
    Ref<GUIButton> multyPlayerButton;
    std::vector<Ref<SceneObject>> chosedGameIndexes;  ///< The lights of both buttons, in this order.

    /// The buttons for the kinds of match. Visible after a click on singlePlayerButton.
    Ref<SceneObject> singlePlayerLayouter;
    Ref<GUIButton> compainButton;
    Ref<GUIButton> duelOneVsOneButton;
    Ref<GUIButton> duelTwoVsTwoButton;
    Ref<GUIButton> arenaButton;
    Ref<GUIButton> duelThreeVsThreeButton;
    std::vector<Ref<SceneObject>> chosedGameModeIndexes;

    void OnCreate() override;
    void OnEnable() override;

protected:
    /// Leads from the kinds of match back to the first choice, and from there to the main menu.
    void AndroidBackButtonPressed() override;

private:
    void ResetSelection() const;
    void ResetGameModeLayouters() const;

    /// Connects a button with a function. While a finger is on the button, its light is on.
    void Bind(GUIButton& button, SceneObject& light, void (MenuScreen::*click)());

    void SinglePlayerButton_OnClick();
    void MultyPlayerButton_OnClick() { Leave(GameState::Room); }
    void CompainButton_OnClick() { Play(LevelType::VsAILevel); }
    void DuelOneVsOneButton_OnClick() { Play(LevelType::OneVsOneLevel); }
    void DuelTwoVsTwoButton_OnClick() { Play(LevelType::TwoVsTwoLevel); }
    void ArenaButton_OnClick() { Play(LevelType::Conquest); }
    void DuelThreeVsThreeButton_OnClick() { Play(LevelType::PlayerAndTwoAIVsThreeAI); }
};

}
