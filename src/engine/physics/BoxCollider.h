#pragma once

#include "engine/core/Transform.h"
#include "engine/physics/Collider.h"

#include <array>

namespace engine {

/// A rectangular collider that turns with its object.
class BoxCollider : public Collider {
    FIELDS(BoxCollider, Collider, _size, _offset)

public:
    Vec2 GetSize() const { return _size; }

    void SetSize(Vec2 size);  ///< A box without width or height touches nothing.

    Vec2 GetOffset() const { return _offset; }  ///< From the scene object to the middle of the box.
    void SetOffset(Vec2 offset);

    /// The corners in the world: clockwise from the lower left one, as seen from the object.
    std::array<Vec2, 4> GetCorners() const { return GetCorners(GetTransform().GetWorldMatrix()); }

private:
    std::array<Vec2, 4> GetCorners(const Matrix& place) const;
    std::unique_ptr<b2Shape> MakeShape(const Matrix& toBody) const override;

    Vec2 _size;
    Vec2 _offset;
};

}
