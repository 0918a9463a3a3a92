/*
 * Fades a canvas group between two fixed alpha values. Making the tween sets the first value at
 * once, so the group already has it while a delayed part of a sequence waits for its turn.
 */
#include "foundation/windows/animations/UIFadeAnimations.h"

#include "engine/core/Mix.h"

#include <algorithm>

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(UIFadeAnimations)

void UIFadeAnimations::SetBeginStateImmediately() {
    canvasGroup->alpha = startedFade;
}

void UIFadeAnimations::SetEndStateImmediately() {
    canvasGroup->alpha = targetFade;
}

std::optional<PropertyTween> UIFadeAnimations::AnimationTween() {
    SetBeginStateImmediately();
    const auto apply = [group = canvasGroup.Get(), from = startedFade, to = targetFade](float share) {
        // An easing may overshoot: from 0 to 1, a share of 1.1 gives 1.1, which is cut to 1.
        group->alpha = std::clamp(Mix(from, to, share), 0.0f, 1.0f);
    };
    return PropertyTween{canvasGroup, lenght, apply};
}

}
