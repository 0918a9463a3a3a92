#pragma once

#include "engine/physics/Collider.h"

#include <array>

namespace engine {

/// A rectangle that turns with its object.
class BoxCollider : public Collider {
    FIELDS(BoxCollider, Collider, _size, _offset)

public:
    Vec2 GetSize() const { return _size; }

    /// Without width or height there is nothing to bump into.
    void SetSize(Vec2 size);

    /// From the object to the middle of the box.
    Vec2 GetOffset() const { return _offset; }
    void SetOffset(Vec2 offset);

    /// Where its corners are in the world: clockwise from the lower left one, as its object sees them.
    std::array<Vec2, 4> GetCorners() const { return GetCorners(GetTransform().GetWorldMatrix()); }

private:
    std::array<Vec2, 4> GetCorners(const Matrix& place) const;
    std::unique_ptr<b2Shape> MakeShape(const Matrix& toBody) const override;

    Vec2 _size;
    Vec2 _offset;
};

}
