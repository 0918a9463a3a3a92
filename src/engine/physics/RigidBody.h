#pragma once

#include "engine/core/Component.h"
#include "engine/core/Enum.h"
#include "engine/core/Vec2.h"

namespace engine {

class Body;

/// What a body may not do by itself. One that is frozen stays where its object is put and pushes others.
NAMED_ENUM(Freeze, int, Nothing, Rotation, All)

/// A force works for one step, an impulse at once.
enum class ForceMode { Force, Impulse };

/// Lets its object fall, roll and be pushed, with all colliders on it and below it.
class RigidBody : public Component {
    FIELDS(RigidBody, Component, _mass, _freeze, _drag, _spinDrag, _gravity)

public:
    Vec2 GetVelocity() const;
    void SetVelocity(Vec2 velocity);

    float GetMass() const { return _mass; }

    /// Degrees per second, counter-clockwise.
    float GetSpin() const;
    void SetSpin(float spin);

    /// Nothing happens to a frozen body.
    void AddForce(Vec2 force, ForceMode mode = ForceMode::Force);
    void AddTorque(float torque, ForceMode mode = ForceMode::Force);

    Freeze GetFreeze() const { return _freeze; }
    void SetFreeze(Freeze freeze);

    /// How much of its speed it loses in a second.
    float GetDrag() const { return _drag; }
    void SetDrag(float drag);

    /// Whether forces move it at the moment.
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
    float _gravity = 1;  // In shares of the usual one.

    Body* _body = nullptr;
};

}
