#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/buttons/UIButtonState.h"

namespace GameFlow {

class UniversalButton;

/// The game modes in MainMenu. All are locked for new players.
NAMED_ENUM(MenuButtonType, int, LocalMultiplayer = 0, Multiplayer = 1, Tournament = 2)

struct MenuButtonRefs {
    FIELDS(MenuButtonRefs, void, type, button, lockIndicator, icon)

    MenuButtonType type = MenuButtonType::LocalMultiplayer;
    Ref<UniversalButton> button;
    Ref<SceneObject> lockIndicator;
    Ref<Sprite> icon;
};

/// How a button looks when it is open, new or locked.
struct ButtonStateRefs {
    FIELDS(ButtonStateRefs, void, state, color, sprite)

    UIButtonState state = UIButtonState::Normal;
    Color color;         ///< Colour of the button's text and icon.
    std::string sprite;  ///< Name of the button's look, such as "green".
};

}
