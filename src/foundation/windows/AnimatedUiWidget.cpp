/*
 * Makes the window part visible first, then plays its animation from the beginning.
 */
#include "foundation/windows/AnimatedUiWidget.h"

namespace GameFlow {

COMPONENT(AnimatedUiWidget)

void AnimatedUiWidget::Show() {
    UiWidget::Show();
    animation->PlayAnimationAsync();
}

}
