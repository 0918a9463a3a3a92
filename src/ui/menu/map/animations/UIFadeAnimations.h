#pragma once

#include "engine/ui/CanvasGroup.h"
#include "ui/menu/map/animations/FinishableAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Color {

/// An animation that fades a CanvasGroup in or out. The values are its alpha, from 0 to 1.
class UIFadeAnimations : public Base::FinishableAnimation<engine::CanvasGroup, float> {
    FIELDS(UIFadeAnimations, Base::FinishableAnimationBase, target, from, to, playFromCurrentValue)

protected:
    float Get() const override;
    void Set(const float& value) override;
};

}
