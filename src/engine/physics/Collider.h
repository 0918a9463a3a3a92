#pragma once

#include "engine/core/Component.h"
#include "engine/core/Layer.h"
#include "engine/core/Matrix.h"
#include "engine/physics/RayHit.h"

#include <optional>

class b2Fixture;
class b2Shape;

namespace engine {

class Body;
class RigidBody;

/// A shape on a scene object that can push, touch, or be hit by rays. Moves with the RigidBody on its object
/// or on the nearest parent that has one. Without a RigidBody it follows its object.
class Collider : public Component {
    FIELDS(Collider, Component, _isTrigger, _friction, _bounciness)

public:
    /// A trigger pushes nothing. It reports contacts with all layers, but not with the ground or triggers.
    bool IsTrigger() const { return _isTrigger; }
    void SetTrigger(bool isTrigger);

    /// The active RigidBody that moves the collider, or null.
    RigidBody* GetRigidBody() const;

    /// Whether a point of the world lies inside the collider, as of the latest physics step.
    virtual bool Contains(Vec2 point) const;

    /// The bounding box of the collider in the world. Empty while the collider is disabled.
    virtual Rect GetBounds() const;

    void OnEnable() override;
    void OnDisable() override;

protected:
    /// Creates the collider's shape in the coordinates of its body. Returns null if the shape has no area.
    virtual std::unique_ptr<b2Shape> MakeShape(const Matrix& toBody) const = 0;

    /// Makes the collider create its shape again in the next physics step.
    void ChangeShape() { _isChanged = true; }

    /// Returns where a ray hits the collider. Leaves RayHit::collider empty.
    virtual std::optional<RayHit> MeetRay(Vec2 from, Vec2 to) const;
    virtual bool ReachesInto(Vec2 center, float radius) const;

private:
    friend class Body;
    friend class GroundCollider;
    friend class Physics;
    friend class World;

    bool _isTrigger = false;
    float _friction = 0.6f;
    float _bounciness = 0;

    Body* _body = nullptr;
    b2Fixture* _fixture = nullptr;
    Matrix _toBody;
    unsigned long long _lastChange = 0;  // Transform::GetLastChange when _toBody was last checked.
    Layer _layer;
    bool _isChanged = false;
    int _box = -1;  // Index of the bounding box in World::_boxes, or -1.
};

}
