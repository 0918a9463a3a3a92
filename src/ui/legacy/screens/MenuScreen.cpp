#include "ui/legacy/screens/MenuScreen.h"

#include "gameflow/LevelManager.h"
#include "legacy/toolkit/GUIButton.h"

namespace GameFlow {

COMPONENT(MenuScreen)

void MenuScreen::OnCreate() {
    Bind(*singlePlayerButton, *chosedGameIndexes[0], &MenuScreen::ShowModes);
    Bind(*multyPlayerButton, *chosedGameIndexes[1], [this] { Leave(GameState::Room); });
    constexpr LevelType Modes[] = {LevelType::VsAILevel, LevelType::OneVsOneLevel, LevelType::TwoVsTwoLevel,
                                   LevelType::Conquest, LevelType::PlayerAndTwoAIVsThreeAI};
    const Ref<GUIButton> buttons[] = {compainButton, duelOneVsOneButton, duelTwoVsTwoButton, arenaButton,
                                      duelThreeVsThreeButton};
    for (std::size_t i = 0; i < std::size(Modes); ++i)
        Bind(*buttons[i], *chosedGameModeIndexes[i], [this, mode = Modes[i]] { Play(mode); });
}

void MenuScreen::OnEnable() {
    for (const auto& lights : {chosedGameIndexes, chosedGameModeIndexes})
        for (const auto& light : lights)
            light->SetActive(false);
    chooseGameModLayouter->SetActive(true);
    singlePlayerLayouter->SetActive(false);
}

void MenuScreen::ShowModes() {
    chooseGameModLayouter->SetActive(false);
    singlePlayerLayouter->SetActive(true);
}

template<typename Action>
void MenuScreen::Bind(GUIButton& button, SceneObject& light, Action action) {
    button.onDown.Add(
        this, [&light] { light.SetActive(true); });
    button.onUp.Add(this, [&light] { light.SetActive(false); });
    button.onClick.Add(this, action);
}

// Without a choice both sides drive the player's tank.
void MenuScreen::Play(LevelType type) {
    LevelManager& match = LevelManager::Instance();
    match.currentLevelType = type;
    for (TankType* tank : {&match.currentSessionTankTypeLeftPlayer, &match.currentSessionTankTypeRightPlayer})
        if (*tank == TankType::None)
            *tank = match.GetCurrentTankType();
    Leave(GameState::Versus);
}

}
