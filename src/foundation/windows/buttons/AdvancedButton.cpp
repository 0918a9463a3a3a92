/*
 * Lets SimpleButton handle the press first, so its sound and animation start before the listeners
 * of onDown run.
 */
#include "foundation/windows/buttons/AdvancedButton.h"

namespace GameFlow {

COMPONENT(AdvancedButton)

void AdvancedButton::OnPointerDown(const Touch& touch) {
    SimpleButton::OnPointerDown(touch);
    onDown();
}

}
