#include "ui/battle/TouchArea.h"

#include <utility>

namespace GameFlow {

COMPONENT(TouchArea)

void TouchArea::OnPointerDown(const Touch&) {
    _isDown = true;
    onDown();
}

void TouchArea::OnPointerUp(const Touch&) {
    if (std::exchange(_isDown, false))
        onClick();
}

}
