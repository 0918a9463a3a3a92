#pragma once

#include "legacy/toolkit/shapes/SpriteBaseMesh.h"

namespace GameFlow {

/// A disc of one colour. It fills its rectangle, unless SetSize gives it another size.
class CircleColoredMesh : public SpriteBaseMesh {
    FIELDS(CircleColoredMesh, SpriteBaseMesh, _vertexCount)

public:
    /// Number of points, including the one in the middle. More points make the disc rounder.
    int GetVertexCount() const { return _vertexCount; }
    void SetVertexCount(int count);

    void SetSize(Vec2 size);
    void Build();

    void Fill(const Rect& area) override;

private:
    int _vertexCount = 33;
    Rect _area;
};

}
