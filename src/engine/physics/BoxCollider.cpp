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

std::unique_ptr<b2Shape> BoxCollider::MakeShape(const Matrix& toBody) const {
    const Vec2 half = _size * 0.5f;
    const Vec2 corners[] = {_offset - half, _offset + Vec2{half.x, -half.y}, _offset + half,
                            _offset + Vec2{-half.x, half.y}};
    return PolygonCollider::MakePolygon(corners, toBody);
}

}
