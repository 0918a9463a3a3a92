#pragma once

#include "foundation/windows/buttons/ButtonWithText.h"

namespace GameFlow {

/// A button whose text and picture can be changed by code.
class ButtonWithTextAndImage : public ButtonWithText {
    FIELDS(ButtonWithTextAndImage, ButtonWithText, image)

public:
    Ref<Sprite> image;

    /// Changes the picture to the drawing with this name. If the picture is itself an engine::Button, takes
    /// the name of a look, such as "green".
    virtual void SetSprite(const std::string& drawing);
};

}
