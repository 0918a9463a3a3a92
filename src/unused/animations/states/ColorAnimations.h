#pragma once

#include "engine/render/Drawable.h"
#include "ui/menu/map/animations/FinishableAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Color {

/// Changes the colour of a drawing, from the current one unless playFromCurrentValue is false.
class ColorAnimations : public Base::FinishableAnimation<engine::Drawable, engine::Color> {
    FIELDS(ColorAnimations, Base::FinishableAnimationBase, target, from, to, playFromCurrentValue)

public:
    ColorAnimations() { playFromCurrentValue = true; }

protected:
    engine::Color Get() const override { return target->color; }
    void Set(const engine::Color& value) override { target->color = value; }
};

}
