#pragma once

#include "legacy/toolkit/shapes/ColorQuad.h"
#include "legacy/toolkit/shapes/Gradient.h"

namespace GameFlow {

/// A rectangle with a gradient from left to right, or from the bottom to the top.
class GradientQuad : public ColorQuad {
    FIELDS(GradientQuad, ColorQuad, gradientDirection, gradientColors)

public:
    NAMED_MEMBER_ENUM(GradientDirectionEnum, int, Horizontal = 0, Vertical = 1)

    GradientDirectionEnum gradientDirection = GradientDirectionEnum::Horizontal;
    Gradient gradientColors;

protected:
    Mesh UpdateMesh(const Rect& area) const override;
};

}
