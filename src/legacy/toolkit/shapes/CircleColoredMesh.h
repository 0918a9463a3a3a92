#pragma once

#include "legacy/toolkit/shapes/SpriteBaseMesh.h"

namespace GameFlow {

/// A plain disc as large as its rectangle, or as somebody says.
class CircleColoredMesh : public SpriteBaseMesh {
    FIELDS(CircleColoredMesh, SpriteBaseMesh, _vertexCount)

public:
    /// With the one in the middle: the more, the rounder.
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
