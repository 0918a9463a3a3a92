#pragma once

#include "legacy/toolkit/shapes/DrawableMesh.h"
#include "legacy/toolkit/shapes/Gradient.h"

namespace GameFlow {

/// A ring or a part of one.
class TorMesh : public DrawableMesh {
    FIELDS(TorMesh, DrawableMesh, vertexCount, _segmentAngle, smallRadius, _bigRadius, _stretchSize,
           _startAngle, direction, gradientColors, smoothWidth)

public:
    NAMED_MEMBER_ENUM(GradientDirection, int, Radial = 1, Circle = 2)

    int vertexCount = 36;  ///< Number of pieces along the arc of the ring.
    float smallRadius = 0;
    /// Whether the colours of the ring change from the inner to the outer edge, or along the arc.
    GradientDirection direction = GradientDirection::Radial;
    Gradient gradientColors;
    int smoothWidth = 0;  ///< Width of the part of each edge that fades.

    float GetBigRadius() const { return _bigRadius; }
    void SetBigRadius(float radius);

    // Angles in degrees, counter-clockwise. The start angle is measured from the right.
    float GetStartAngle() const { return _startAngle; }
    void SetStartAngle(float degrees);
    float GetSegmentAngle() const { return _segmentAngle; }
    void SetSegmentAngle(float degrees);

    /// Size of the whole ring if it is stretched, or zero for a circle.
    Vec2 GetStretchSize() const { return _stretchSize; }
    void SetStretchSize(Vec2 size);
    Vec2 GetBoundingBox() const { return _stretchSize; }
    void SetBoundingBox(Vec2 size) { SetStretchSize(size); }

protected:
    Mesh UpdateMesh() const override;

private:
    /// Returns the share of the ring's width over which each edge fades.
    float GetFade() const;

    float _segmentAngle = 360;
    float _bigRadius = 20;
    Vec2 _stretchSize;
    float _startAngle = 0;
};

}
