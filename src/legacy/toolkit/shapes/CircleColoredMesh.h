#pragma once

#include "legacy/toolkit/shapes/ColorQuad.h"

namespace GameFlow {

/// A plain disc as large as its rectangle.
class CircleColoredMesh : public ColorQuad {
    FIELDS(CircleColoredMesh, ColorQuad, vertexCount)

public:
    int vertexCount = 33;  ///< With the one in the middle: the more, the rounder.

protected:
    Mesh UpdateMesh(const Rect& area) const override;
};

}
