/*
 * Raises onClick once for each press, since the first release, cancel or disable clears the flag.
 */
#include "ui/battle/TouchArea.h"

#include <utility>

namespace GameFlow {

COMPONENT(TouchArea)

void TouchArea::OnPointerDown(const Touch& touch) {
    _isDown = true;
    AdvancedButton::OnPointerDown(touch);
}

void TouchArea::OnPointerUp(const Touch&) {
    if (std::exchange(_isDown, false))
        onClick();
}

}
