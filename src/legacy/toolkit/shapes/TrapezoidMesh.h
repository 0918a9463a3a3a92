#pragma once

#include "legacy/toolkit/shapes/DrawableMesh.h"

namespace GameFlow {

/// A shape with a narrow and a wide end, like a beam of light.
class TrapezoidMesh : public DrawableMesh {
    FIELDS(TrapezoidMesh, DrawableMesh, _topWidth, _bottomWidth, _height, smoothFactorX, smoothFactorY)

public:
    // Shares of the width and the height over which each edge fades.
    float smoothFactorX = 0;
    float smoothFactorY = 0;

    float GetTopWidth() const { return _topWidth; }
    void SetTopWidth(float width);
    float GetBottomWidth() const { return _bottomWidth; }
    void SetBottomWidth(float width);
    float GetHeight() const { return _height; }
    void SetHeight(float height);

protected:
    Mesh UpdateMesh() const override;

private:
    float _topWidth = 0;
    float _bottomWidth = 0;
    float _height = 0;
};

}
