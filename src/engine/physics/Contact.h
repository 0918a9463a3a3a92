#pragma once

#include "engine/core/Vec2.h"

namespace engine {

class Collider;

/// Describes a contact of two colliders from the view of one of them, which is called "own".
struct Contact {
    Collider& own;
    Collider& other;
    bool isTrigger;  // If true, one is a trigger: nothing was pushed, and point and normal are rough.
    Vec2 point;
    Vec2 normal;    // The normal of the other collider at this point; points outwards.
    Vec2 velocity;  // Velocity of the other collider relative to the own one before the contact.
};

/// Base class of components that react to contacts of the colliders on their scene object. If a RigidBody on
/// a parent moves a collider, the components of that parent receive its contacts instead. At least one of the
/// two colliders needs a RigidBody. The functions may change and destroy anything.
class ContactListener {
public:
    virtual ~ContactListener() = default;
    virtual void OnContactBegin(const Contact&) {}

    /// Called right after OnContactBegin, and then in each physics step while the colliders touch and physics
    /// moves one of them.
    virtual void OnContactStay(const Contact&) {}
};

}
