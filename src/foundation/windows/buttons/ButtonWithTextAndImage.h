#pragma once

#include "foundation/windows/buttons/ButtonWithText.h"

namespace GameFlow {

/// A button whose text and picture can be changed by code.
class ButtonWithTextAndImage : public ButtonWithText {
    FIELDS(ButtonWithTextAndImage, ButtonWithText, image)

public:
    Ref<Sprite> image;

    /// Takes the name of a drawing or, if the picture is an engine::Button, of its look, such as "green".
    virtual void SetSprite(const std::string& drawing);
};

}
