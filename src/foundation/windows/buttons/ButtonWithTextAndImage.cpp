/*
 * Goes by the runtime type of the image: a Button takes the name as its look, another sprite as
 * its drawing.
 */
#include "foundation/windows/buttons/ButtonWithTextAndImage.h"

namespace GameFlow {

COMPONENT(ButtonWithTextAndImage)

void ButtonWithTextAndImage::SetSprite(const std::string& drawing) {
    if (const auto slab = dynamic_cast<Button*>(image.Get()))
        slab->SetLook(drawing);
    else
        image->SetDrawing(drawing);
}

}
