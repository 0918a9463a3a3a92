#pragma once

#include "engine/core/Vec2.h"

namespace engine {

class Collider;

/// What one collider learns about another that it touches.
struct Contact {
    Collider& own;
    Collider& other;
    bool isTrigger;  // One of both is a trigger: nobody was pushed.
    Vec2 point;
    Vec2 normal;    // Points out of the other one.
    Vec2 velocity;  // Of the other one, as seen from here before they met.
};

/// For components that want to know whom their object touches. It hears of all colliders on its object, and
/// if that has a RigidBody, of those below it too. Called after the bodies have moved, so that it may change
/// and destroy anything.
class ContactListener {
public:
    virtual ~ContactListener() = default;
    virtual void OnContactBegin(const Contact&) {}

    /// In every step in which they touch and one of them flies or rolls, also in the first one.
    virtual void OnContactStay(const Contact&) {}
};

}
