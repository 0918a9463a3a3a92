#pragma once

#include "foundation/kinds/LevelType.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class GUIButton;

/// Chooses what to play: alone or online, and then the kind of match.
class MenuScreen : public GUIScreen {
    FIELDS(MenuScreen, GUIScreen, singlePlayerButton, multyPlayerButton, compainButton, duelOneVsOneButton,
           duelTwoVsTwoButton, duelThreeVsThreeButton, arenaButton, chooseGameModLayouter,
           singlePlayerLayouter, chosedGameIndexes, chosedGameModeIndexes)

public:
    Ref<SceneObject> chooseGameModLayouter;  ///< The first choice.
    Ref<GUIButton> singlePlayerButton;
    Ref<GUIButton> multyPlayerButton;
    std::vector<Ref<SceneObject>> chosedGameIndexes;  ///< Light up below a finger, in this order.

    Ref<SceneObject> singlePlayerLayouter;  ///< The second one.
    Ref<GUIButton> compainButton;
    Ref<GUIButton> duelOneVsOneButton;
    Ref<GUIButton> duelTwoVsTwoButton;
    Ref<GUIButton> arenaButton;
    Ref<GUIButton> duelThreeVsThreeButton;
    std::vector<Ref<SceneObject>> chosedGameModeIndexes;

    void OnCreate() override;
    void OnEnable() override;

private:
    /// The light shines as long as a finger lies on the button.
    template<typename Action>
    void Bind(GUIButton& button, SceneObject& light, Action action);

    void ShowModes();
    void Play(LevelType type);
};

}
