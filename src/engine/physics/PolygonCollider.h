#pragma once

#include "engine/physics/Collider.h"

#include <span>
#include <vector>

namespace engine {

/// A convex polygon with up to eight corners. Corners that lie inside of the others are ignored.
class PolygonCollider : public Collider {
    FIELDS(PolygonCollider, Collider, _points)

public:
    const std::vector<Vec2>& GetPoints() const { return _points; }
    void SetPoints(std::vector<Vec2> points);

    /// Returns the convex hull of some points after a matrix has moved them, or null if it has no area.
    static std::unique_ptr<b2Shape> MakePolygon(std::span<const Vec2> points, const Matrix& matrix);

private:
    std::unique_ptr<b2Shape> MakeShape(const Matrix& toBody) const override;

    std::vector<Vec2> _points;
};

}
