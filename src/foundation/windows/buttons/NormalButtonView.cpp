/*
 * Changes the picture to the drawing of the new state. An empty name keeps the present picture, in
 * either state.
 */
#include "foundation/windows/buttons/NormalButtonView.h"

namespace GameFlow {

COMPONENT(NormalButtonView)

void NormalButtonView::Show(const std::string& drawing) {
    if (!drawing.empty())
        buttonImage->SetDrawing(drawing);
}

}
