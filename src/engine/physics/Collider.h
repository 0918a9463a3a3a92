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

/// A shape that others bump into, notice, or find with rays. It moves with the RigidBody on its object or on
/// the nearest one above; without any it goes wherever its object goes.
class Collider : public Component {
    FIELDS(Collider, Component, _isTrigger, _friction, _bounciness)

public:
    /// A trigger notices others and lets them pass. The ground is the one thing it doesn't notice.
    bool IsTrigger() const { return _isTrigger; }
    void SetTrigger(bool isTrigger);

    /// The active one that carries it, or null.
    RigidBody* GetRigidBody() const;

    /// Whether a point of the world lies inside. Like all questions it is answered for the place where the
    /// collider was after the last step.
    virtual bool Contains(Vec2 point) const;

    /// The smallest upright rectangle of the world around it; empty while it is switched off.
    virtual Rect GetBounds() const;

    void OnEnable() override;
    void OnDisable() override;

protected:
    /// The shape as seen from its body, or null if there is nothing of it.
    virtual std::unique_ptr<b2Shape> MakeShape(const Matrix& toBody) const = 0;

    /// Makes the shape anew at the next step.
    void ChangeShape() { _isChanged = true; }

    /// Where a ray meets it. The collider itself is not filled in.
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
    unsigned long long _lastChange = 0;  // Of its place when that was compared last.
    Layer _layer;
    bool _isChanged = false;
    int _box = -1;  // Its place among the boxes of the world.
};

}
