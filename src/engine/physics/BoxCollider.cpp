/*
 * Makes a rectangle from a size and an offset, whose corners pass through a matrix and become a
 * polygon for Box2D.
 */
#include "engine/physics/BoxCollider.h"

#include "engine/physics/PolygonCollider.h"

#include <box2d/b2_shape.h>

namespace engine {

COMPONENT(BoxCollider)

void BoxCollider::SetSize(Vec2 size) {
    _size = size;
    ChangeShape();
}

void BoxCollider::SetOffset(Vec2 offset) {
    _offset = offset;
    ChangeShape();
}

std::array<Vec2, 4> BoxCollider::GetCorners(const Matrix& place) const {
    // Size (2, 4) and offset (1, 0) give (0, -2), (0, 2), (2, 2) and (2, -2) before the matrix.
    const Vec2 half = _size * 0.5f;
    return {place * (_offset - half), place * (_offset + Vec2{-half.x, half.y}), place * (_offset + half),
            place * (_offset + Vec2{half.x, -half.y})};
}

std::unique_ptr<b2Shape> BoxCollider::MakeShape(const Matrix& toBody) const {
    return PolygonCollider::MakePolygon(GetCorners(toBody), {});
}

}
