#pragma once

#include "engine/core/Component.h"
#include "engine/core/Enum.h"
#include "engine/core/Vec2.h"

namespace engine {

class Body;

/// Which movements of a body are frozen. With All the body only follows its object, and still pushes others.
NAMED_ENUM(Freeze, int, Nothing, Rotation, All)

/// How a force acts on a body: a Force during one physics step, an Impulse at once.
enum class ForceMode { Force, Impulse };

/// Lets its scene object fall, roll and be pushed, together with all colliders on it and its children.
class RigidBody : public Component {
    FIELDS(RigidBody, Component, _mass, _freeze, _drag, _spinDrag, _gravity)

public:
    Vec2 GetVelocity() const;
    void SetVelocity(Vec2 velocity);

    float GetMass() const { return _mass; }

    void SetSpin(float spin);  ///< In degrees per second, counter-clockwise.

    /// Push or turn the body. Have no effect with Freeze::All.
    void AddForce(Vec2 force, ForceMode mode = ForceMode::Force);
    void AddTorque(float torque, ForceMode mode = ForceMode::Force);

    Freeze GetFreeze() const { return _freeze; }
    void SetFreeze(Freeze freeze);

    /// Sets how quickly the body loses speed: with 0.1 about a tenth in a second.
    void SetDrag(float drag);

    /// Whether forces can move the body at present.
    bool IsFree() const { return IsActive() && _freeze != Freeze::All; }

    void OnEnable() override;
    void OnDisable() override;

private:
    friend class Body;
    friend class World;

    float _mass = 1;
    Freeze _freeze = Freeze::Nothing;
    float _drag = 0;
    float _spinDrag = 0.05f;
    float _gravity = 1;  // Factor for the gravity that acts on the body.

    Body* _body = nullptr;
};

}
