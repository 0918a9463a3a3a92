/*
 * Connects FinishableAnimation to the alpha of a CanvasGroup, and passes the values on without
 * limiting them.
 */
#include "ui/menu/map/animations/UIFadeAnimations.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Color {

COMPONENT(UIFadeAnimations)

float UIFadeAnimations::Get() const {
    return target->alpha;
}

void UIFadeAnimations::Set(const float& value) {
    target->alpha = value;
}

}
