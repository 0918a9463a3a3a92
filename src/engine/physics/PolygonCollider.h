#pragma once

#include "engine/physics/Collider.h"

#include <span>
#include <vector>

namespace engine {

/// Up to eight corners with nothing dented in. Corners that lie inside of the others don't count.
class PolygonCollider : public Collider {
    FIELDS(PolygonCollider, Collider, _points)

public:
    const std::vector<Vec2>& GetPoints() const { return _points; }
    void SetPoints(std::vector<Vec2> points);

    /// The hull around some points that a matrix has moved; null if it has no area.
    static std::unique_ptr<b2Shape> MakePolygon(std::span<const Vec2> points, const Matrix& matrix);

private:
    std::unique_ptr<b2Shape> MakeShape(const Matrix& toBody) const override;

    std::vector<Vec2> _points;
};

}
