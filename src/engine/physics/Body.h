#pragma once

#include "engine/core/Matrix.h"
#include "engine/core/Ref.h"
#include "engine/physics/Physics.h"

#include <box2d/box2d.h>

// What Box2D knows of the scene. Only the .cpp files of this folder include this, and nobody else Box2D.
namespace engine {

class RigidBody;
class SceneObject;

inline b2Vec2 ToMetres(Vec2 units) {
    return {units.x / Physics::UnitsPerMetre, units.y / Physics::UnitsPerMetre};
}
inline Vec2 ToUnits(b2Vec2 metres) {
    return {metres.x * Physics::UnitsPerMetre, metres.y * Physics::UnitsPerMetre};
}

/// An object with all colliders that move as one with it.
class Body {
public:
    Body(b2World& world, SceneObject& owner);
    ~Body();
    Body(const Body&) = delete;

    SceneObject& GetOwner() const { return _owner; }
    b2Body& GetBody() const { return *_body; }

    /// The active one on the object, or null: then it goes only where the object goes.
    RigidBody* GetRigidBody() const { return _rigidBody; }
    void SetRigidBody(RigidBody* rigidBody);
    bool IsFree() const;

    /// It has a RigidBody that nothing can push.
    bool IsFrozen() const { return _rigidBody && !IsFree(); }

    /// It goes only where its object goes, unlike the ground.
    bool IsCarried() const { return _body->GetType() == b2_kinematicBody; }

    /// It is free, and hasn't come to rest.
    bool IsAwake() const;

    /// How fast it was when the step began.
    b2Vec2 GetVelocityBefore() const { return _velocityBefore; }

    void Add(Collider& collider);
    void Remove(Collider& collider);
    const std::vector<Collider*>& GetColliders() const { return _colliders; }

    /// Before a step: goes where the game has put the object, and takes over its new shape and settings.
    void Follow();

    /// After a step: moves the object along.
    void Lead();

    /// Whether anything of it is elsewhere or another since the last step, or may be.
    bool HasMoved() const;

    /// It is the ground, and has hills or craters elsewhere than in the last step.
    void NoteNewSurface() { _hasMoved = true; }

    /// Takes over how it may move and what it weighs.
    void ApplySettings();

private:
    /// From a collider's object to this body, which is neither scaled nor mirrored.
    Matrix GetPathFrom(const SceneObject& object) const;
    void RefreshStretch();
    bool HasObjectMoved() const;
    void FollowSlowly();
    void FollowAtOnce();
    void RefreshShape(Collider& collider);
    bool HasNewShape(Collider& collider, const SceneObject& place) const;

    b2World& _world;
    SceneObject& _owner;
    RigidBody* _rigidBody = nullptr;
    b2Body* _body;
    std::vector<Collider*> _colliders;
    Vec2 _position;  // Of the object, after the last step.
    float _rotation = 0;
    b2Vec2 _velocityBefore = {0, 0};
    unsigned long long _lastChange = 0;       // Of the object's place then.
    Vec2 _worldRight;                         // How the object stood in the world
    Vec2 _worldUp;                            // when this was worked out:
    Matrix _stretch{Vec2{}, Vec2{}, Vec2{}};  // how it is scaled and mirrored.
    unsigned long long _stretchChange = ~0ull;
    bool _hasChanged = true;  // Its settings or layers, since the last step.
    bool _hasMoved = true;    // Before the step began, or then.
};

}
