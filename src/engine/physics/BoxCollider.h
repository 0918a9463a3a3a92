#pragma once

#include "engine/physics/Collider.h"

#include <array>

namespace engine {

/// A rectangular collider that turns with its object.
class BoxCollider : public Collider {
    FIELDS(BoxCollider, Collider, _size, _offset)

public:
    Vec2 GetSize() const { return _size; }

    /// Sets the width and height of the box. A box without width or height touches nothing.
    void SetSize(Vec2 size);

    /// The vector from the scene object to the middle of the box.
    Vec2 GetOffset() const { return _offset; }
    void SetOffset(Vec2 offset);

    /// Returns the corners of the box in the world. Seen from the object, they begin at the lower left and go
    /// clockwise.
    std::array<Vec2, 4> GetCorners() const { return GetCorners(GetTransform().GetWorldMatrix()); }

private:
    std::array<Vec2, 4> GetCorners(const Matrix& place) const;
    std::unique_ptr<b2Shape> MakeShape(const Matrix& toBody) const override;

    Vec2 _size;
    Vec2 _offset;
};

}
