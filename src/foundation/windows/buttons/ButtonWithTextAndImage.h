#pragma once

#include "foundation/windows/buttons/ButtonWithText.h"

namespace GameFlow {

/// A button whose words and picture change.
class ButtonWithTextAndImage : public ButtonWithText {
    FIELDS(ButtonWithTextAndImage, ButtonWithText, image)

public:
    Ref<Sprite> image;

    /// Takes a drawing, or a look like "green" if the picture is the button itself.
    virtual void SetSprite(const std::string& drawing);
};

}
