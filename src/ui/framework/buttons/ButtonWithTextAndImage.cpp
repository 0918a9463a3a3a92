/*
 * Lets other code change the image on the button.
 */
#include "ui/framework/buttons/ButtonWithTextAndImage.h"

namespace GameFlow {

COMPONENT(ButtonWithTextAndImage)

void ButtonWithTextAndImage::SetSprite(const std::string& drawing) {
    image->SetDrawing(drawing);
}

}
