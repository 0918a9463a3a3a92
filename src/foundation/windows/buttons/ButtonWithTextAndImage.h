#pragma once

#include "foundation/windows/buttons/ButtonWithText.h"

namespace GameFlow {

/// A button whose text and picture can be changed by code.
class ButtonWithTextAndImage : public ButtonWithText {
    FIELDS(ButtonWithTextAndImage, ButtonWithText, image)

public:
    Ref<Sprite> image;

    /// Changes the picture to the drawing with this name. If the picture is an engine::Button, the name is
    /// that of its look, such as "green".
    virtual void SetSprite(const std::string& drawing);
};

}
