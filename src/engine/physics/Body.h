#pragma once

#include "engine/core/Matrix.h"
#include "engine/core/Ref.h"
#include "engine/physics/Physics.h"

#include <box2d/box2d.h>

// Only World.h and the .cpp files of this folder may include this header, so that nothing else uses Box2D.
namespace engine {

class RigidBody;
class SceneObject;

inline b2Vec2 ToMetres(Vec2 units) {
    return {units.x / Physics::UnitsPerMetre, units.y / Physics::UnitsPerMetre};
}
inline Vec2 ToUnits(b2Vec2 metres) {
    return {metres.x * Physics::UnitsPerMetre, metres.y * Physics::UnitsPerMetre};
}

/// A body of Box2D: a scene object with all colliders that move together with it.
class Body {
public:
    Body(b2World& world, SceneObject& owner);
    ~Body();
    Body(const Body&) = delete;

    SceneObject& GetOwner() const { return _owner; }
    b2Body& GetBody() const { return *_body; }

    /// The active RigidBody on the object, or null. Without a RigidBody the body only follows its object.
    RigidBody* GetRigidBody() const { return _rigidBody; }
    void SetRigidBody(RigidBody* rigidBody);
    bool IsFree() const;

    /// Whether the body has a RigidBody that is fully frozen, so that nothing can push it.
    bool IsFrozen() const { return _rigidBody && !IsFree(); }

    /// Whether the body only follows its object. False for bodies that can be pushed, and for the ground.
    bool OnlyFollows() const { return _body->GetType() == b2_kinematicBody; }

    /// Whether the body can be pushed and hasn't come to rest.
    bool IsAwake() const { return _body->GetType() == b2_dynamicBody && _body->IsAwake(); }

    /// The velocity of the body at the beginning of the current physics step, in metres per second.
    b2Vec2 GetVelocityBefore() const { return _velocityBefore; }

    void Add(Collider& collider);
    void Remove(Collider& collider);
    const std::vector<Collider*>& GetColliders() const { return _colliders; }

    // Called before and after each physics step.
    void FollowObject();  ///< Moves the body to its object, and applies changed shapes and settings.
    void MoveObject();    ///< Moves the object to its body.

    /// Whether the body has moved or changed since the previous physics step, or is still moving.
    bool HasMoved() const { return _hasMoved || IsAwake(); }

    /// Marks a ground as moved, because its surface has changed since the previous physics step.
    void NoteNewSurface() { _hasMoved = true; }

    /// Applies the RigidBody's freeze, mass, drag and gravity.
    void ApplySettings();

private:
    /// The matrix from a collider's object to this body, with the scale: bodies are never scaled or mirrored.
    Matrix GetPathFrom(const SceneObject& object) const;
    void RefreshStretch();
    bool HasObjectMoved() const;
    void FollowWithVelocity();
    void JumpToObject();
    void RefreshShape(Collider& collider);
    bool HasNewShape(Collider& collider, const SceneObject& place) const;

    b2World& _world;
    SceneObject& _owner;
    RigidBody* _rigidBody = nullptr;
    b2Body* _body;
    std::vector<Collider*> _colliders;
    Vec2 _position;  // Position of the object after the previous physics step.
    float _rotation = 0;
    b2Vec2 _velocityBefore = {0, 0};
    unsigned long long _lastChange = 0;  // Transform::GetLastChange after the previous physics step.
    /// The object's axes in the world, and the scale and mirroring computed from them.
    Vec2 _worldRight;
    Vec2 _worldUp;
    Matrix _stretch{Vec2{}, Vec2{}, Vec2{}};
    unsigned long long _stretchChange = ~0ull;  // Transform::GetLastChange when _stretch was last checked.
    bool _hasChanged = true;  // If true, settings or layers have changed since the previous physics step.
    bool _hasMoved = true;    // The value of HasMoved at the beginning of the physics step.
};

}
