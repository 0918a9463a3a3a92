#pragma once

#include "engine/core/Color.h"

namespace GameFlow {

/// A component that has a colour without being a Drawable. A TweenColor can change its colour.
class ITweenColor {
public:
    virtual ~ITweenColor() = default;
    virtual engine::Color GetColor() const = 0;
    virtual void SetColor(engine::Color color) = 0;
};

}
