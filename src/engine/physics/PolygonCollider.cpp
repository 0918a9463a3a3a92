/*
 * Turns points into a convex Box2D polygon, either the collider's own or those given to the static
 * MakePolygon.
 */
#include "engine/physics/PolygonCollider.h"

#include "engine/core/Log.h"
#include "engine/physics/Body.h"

namespace engine {

COMPONENT(PolygonCollider)

void PolygonCollider::SetPoints(std::vector<Vec2> points) {
    _points = std::move(points);
    ChangeShape();
}

std::unique_ptr<b2Shape> PolygonCollider::MakeShape(const Matrix& toBody) const {
    if (_points.size() > b2_maxPolygonVertices)
        Log::Error(GetDescription() + " has more than " + std::to_string(b2_maxPolygonVertices) + " corners");
    return MakePolygon(_points, toBody);
}

std::unique_ptr<b2Shape> PolygonCollider::MakePolygon(std::span<const Vec2> points, const Matrix& matrix) {
    constexpr float Thinnest = 0.01f;  // The least thickness of a polygon in metres, which Box2D needs.
    std::vector<b2Vec2> corners;
    for (const Vec2 point : points.first(std::min<std::size_t>(points.size(), b2_maxPolygonVertices)))
        corners.push_back(ToMetres(matrix * point));
    b2Vec2 widest{0, 0};
    for (const b2Vec2 corner : corners)
        if ((corner - corners[0]).LengthSquared() > widest.LengthSquared())
            widest = corner - corners[0];
    const float length = widest.Normalize();
    // As widest has length 1 by now, the cross product is a corner's distance from the line along
    // it. For (0, 0), (4, 0) and (0, 2) it is 2 at the last corner, while points on one line give
    // 0.
    const bool isThick = std::ranges::any_of(
        corners, [&](b2Vec2 corner) { return std::abs(b2Cross(widest, corner - corners[0])) > Thinnest; });
    // An empty list ends here too, with a length of 0.
    if (length < Thinnest || !isThick)
        return nullptr;
    auto polygon = std::make_unique<b2PolygonShape>();
    polygon->Set(corners.data(), int(corners.size()));
    return polygon;
}

}
