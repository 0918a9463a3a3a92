#pragma once

#include "legacy/toolkit/shapes/DrawableMesh.h"
#include "legacy/toolkit/shapes/Gradient.h"

namespace GameFlow {

/// A ring or a piece of one.
class TorMesh : public DrawableMesh {
    FIELDS(TorMesh, DrawableMesh, vertexCount, _segmentAngle, smallRadius, _bigRadius, _stretchSize,
           _startAngle, direction, gradientColors, smoothWidth)

public:
    NAMED_MEMBER_ENUM(GradientDirection, int, Radial = 1, Circle = 2)

    int vertexCount = 36;  ///< Along the arc.
    float smallRadius = 0;
    GradientDirection direction = GradientDirection::Radial;  ///< From the inner edge, or along the arc.
    Gradient gradientColors;
    int smoothWidth = 0;  ///< How far the inner and the outer edge fade.

    float GetBigRadius() const { return _bigRadius; }
    void SetBigRadius(float radius);

    // Degrees, counter-clockwise from the right.
    float GetStartAngle() const { return _startAngle; }
    void SetStartAngle(float degrees);
    float GetSegmentAngle() const { return _segmentAngle; }
    void SetSegmentAngle(float degrees);

    /// How large the whole ring is if it is no circle.
    Vec2 GetStretchSize() const { return _stretchSize; }
    void SetStretchSize(Vec2 size);
    Vec2 GetBoundingBox() const { return _stretchSize; }
    void SetBoundingBox(Vec2 size) { SetStretchSize(size); }

protected:
    Mesh UpdateMesh() const override;

private:
    /// The share of the way from the inner to the outer edge on which one of them fades.
    float GetFade() const;

    float _segmentAngle = 360;
    float _bigRadius = 20;
    Vec2 _stretchSize;
    float _startAngle = 0;
};

}
