/*
 * Links each button to its light and its click function once, then switches between two groups of
 * buttons by making one active and the other inactive. No separate field records the current step:
 * the back button reads it from singlePlayerLayouter.
 */
#include "ui/legacy/screens/MenuScreen.h"

#include "legacy/toolkit/GUIButton.h"

namespace GameFlow {

COMPONENT(MenuScreen)

void MenuScreen::OnCreate() {
    // The position in a list decides which light belongs to which button, so chosedGameIndexes
    // needs at least two entries and chosedGameModeIndexes five, in the order used here.
    Bind(*singlePlayerButton, *chosedGameIndexes[0], &MenuScreen::SinglePlayerButton_OnClick);
    Bind(*multyPlayerButton, *chosedGameIndexes[1], &MenuScreen::MultyPlayerButton_OnClick);
    Bind(*compainButton, *chosedGameModeIndexes[0], &MenuScreen::CompainButton_OnClick);
    Bind(*duelOneVsOneButton, *chosedGameModeIndexes[1], &MenuScreen::DuelOneVsOneButton_OnClick);
    Bind(*duelTwoVsTwoButton, *chosedGameModeIndexes[2], &MenuScreen::DuelTwoVsTwoButton_OnClick);
    Bind(*arenaButton, *chosedGameModeIndexes[3], &MenuScreen::ArenaButton_OnClick);
    Bind(*duelThreeVsThreeButton, *chosedGameModeIndexes[4], &MenuScreen::DuelThreeVsThreeButton_OnClick);
}

void MenuScreen::Bind(GUIButton& button, SceneObject& light, void (MenuScreen::*click)()) {
    // The handlers keep a reference to the light, which must exist as long as they can be called.
    button.onDown.Add(
        this, [&light] { light.SetActive(true); });
    button.onRelease.Add(this, [&light] { light.SetActive(false); });
    button.onClick.Add(this, click);
}

void MenuScreen::OnEnable() {
    // A light can still be on if the screen was left before the button was released.
    ResetSelection();
    ResetGameModeLayouters();
}

void MenuScreen::ResetSelection() const {
    for (const auto& lights : {chosedGameIndexes, chosedGameModeIndexes})
        for (const auto& light : lights)
            light->SetActive(false);
}

void MenuScreen::ResetGameModeLayouters() const {
    chooseGameModLayouter->SetActive(true);
    singlePlayerLayouter->SetActive(false);
}

void MenuScreen::AndroidBackButtonPressed() {
    if (singlePlayerLayouter->IsActiveSelf())
        ResetGameModeLayouters();
    else
        Leave(GameState::Menu);
}

void MenuScreen::SinglePlayerButton_OnClick() {
    chooseGameModLayouter->SetActive(false);
    singlePlayerLayouter->SetActive(true);
}

}
