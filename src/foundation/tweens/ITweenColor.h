#pragma once

#include "engine/core/Color.h"

namespace GameFlow {

/// A component that has a colour although it is not drawn itself, so that a TweenColor can change it.
class ITweenColor {
public:
    virtual ~ITweenColor() = default;
    virtual engine::Color GetColor() const = 0;
    virtual void SetColor(engine::Color color) = 0;
};

}
