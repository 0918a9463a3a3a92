/*
 * Keeps a Box2D body and its scene object in step. Before a physics step, FollowObject renews
 * changed shapes and settings and sends the body to where its object has gone; after it,
 * MoveObject writes the result back for bodies that can be pushed. MoveObject also stores the
 * object's place, by which the next FollowObject tells whether other code has moved the object.
 * Shapes are made in the body's unscaled coordinates, so the object's scale goes into them through
 * _stretch.
 */
#include "engine/physics/Body.h"

#include "engine/core/Angle.h"
#include "engine/core/SceneObject.h"
#include "engine/core/Time.h"
#include "engine/physics/RigidBody.h"

#include <utility>

namespace engine {

namespace {

constexpr float StepTime = float(Time::Step);

// An object that moves or turns more than this in one physics step has jumped, and pushes nothing.
constexpr float LongestWay = 1;           // Metres.
constexpr float LongestTurn = b2_pi / 4;  // Radians.

// Without a tolerance for rounding, shapes would be created again in each physics step.
bool IsAlike(const Matrix& a, const Matrix& b) {
    // Share limits the difference of the axes: a scale going from 1 to 1.0005 keeps the shape, one
    // going to 1.01 replaces it.
    constexpr float Share = 0.001f;
    constexpr float Way = 0.05f;
    const auto isNear = [](Vec2 a, Vec2 b, float distance) {
        return std::abs(a.x - b.x) < distance && std::abs(a.y - b.y) < distance;
    };
    return isNear(a.right, b.right, Share) && isNear(a.up, b.up, Share) && isNear(a.origin, b.origin, Way);
}

}

Body::Body(b2World& world, SceneObject& owner) : _world(world), _owner(owner) {
    b2BodyDef definition;
    _position = owner.transform.GetWorldPosition().GetFlat();
    _rotation = owner.transform.GetWorldRotation();
    definition.position = ToMetres(_position);
    definition.angle = ToRadians(_rotation);
    _body = world.CreateBody(&definition);
    ApplySettings();
}

Body::~Body() {
    // Box2D destroys the remaining fixtures together with the body, so colliders have to be
    // removed before.
    _world.DestroyBody(_body);
}

void Body::SetRigidBody(RigidBody* rigidBody) {
    _rigidBody = rigidBody;
    ApplySettings();
}

bool Body::IsFree() const {
    return _rigidBody && _rigidBody->IsFree();
}

void Body::Add(Collider& collider) {
    _colliders.push_back(&collider);
    collider._body = this;
    // The shape has to exist before ApplySettings, which looks for chains and computes the mass
    // from the fixtures.
    RefreshShape(collider);
    ApplySettings();
}

void Body::Remove(Collider& collider) {
    std::erase(_colliders, &collider);
    if (collider._fixture)
        _body->DestroyFixture(collider._fixture);
    collider._fixture = nullptr;
    collider._body = nullptr;
    ApplySettings();
}

void Body::RefreshStretch() {
    const auto change = _owner.transform.GetLastChange();
    if (std::exchange(_stretchChange, change) == change)
        return;
    const Matrix world = _owner.transform.GetWorldMatrix();
    if (world.right == _worldRight && world.up == _worldUp)
        return;
    _worldRight = world.right;
    _worldUp = world.up;
    // Turning the world axes back by the object's rotation leaves scale and mirroring. An object
    // turned by 90 degrees with scale (2, 1) has the axes (0, 2) and (-1, 0), which become (2, 0)
    // and (0, 1).
    _stretch = Matrix({}, -_owner.transform.GetWorldRotation()) * Matrix(world.right, world.up, {});
}

Matrix Body::GetPathFrom(const SceneObject& object) const {
    if (&object == &_owner)
        return _stretch;
    Matrix path;
    // Each parent's matrix goes on the left, so that a point passes through the innermost object
    // first.
    for (const SceneObject* part = &object; part && part != &_owner; part = part->GetParent())
        path = part->transform.GetMatrix() * path;
    return _stretch * path;
}

void Body::RefreshShape(Collider& collider) {
    if (collider._fixture)
        _body->DestroyFixture(collider._fixture);
    collider._fixture = nullptr;
    collider._isChanged = false;
    RefreshStretch();
    collider._toBody = GetPathFrom(collider.GetOwner());
    collider._layer = collider.GetOwner().layer;
    const std::unique_ptr<b2Shape> shape = collider.MakeShape(collider._toBody);
    // A collider without a shape stays in _colliders with a null _fixture, and is tried again when
    // it changes.
    if (!shape)
        return;
    b2FixtureDef definition;
    definition.shape = shape.get();
    definition.isSensor = collider._isTrigger;
    // Triggers add no mass. For the others the density only sets proportions, because
    // ApplySettings scales the total.
    definition.density = collider._isTrigger ? 0 : 1;
    definition.friction = collider._friction;
    definition.restitution = collider._bounciness;
    definition.userData.pointer = reinterpret_cast<uintptr_t>(&collider);
    collider._fixture = _body->CreateFixture(&definition);
}

bool Body::HasNewShape(Collider& collider, const SceneObject& place) const {
    if (collider._isChanged)
        return true;
    // Relies on RefreshStretch having run. _toBody dates from the last shape made, so small
    // changes add up until they exceed the tolerance.
    if (&place == &_owner)
        return !IsAlike(collider._toBody, _stretch);
    const auto change = place.transform.GetLastChange();
    return std::exchange(collider._lastChange, change) != change &&
           !IsAlike(collider._toBody, GetPathFrom(place));
}

void Body::ApplySettings() {
    _hasChanged = true;
    const bool isGround = std::ranges::any_of(_colliders, [](const Collider* collider) {
        return collider->_fixture && collider->_fixture->GetType() == b2Shape::e_chain;
    });
    _body->SetEnabled(true);
    // A RigidBody that is free wins over a chain. Without either, the body is kinematic and
    // follows its object.
    _body->SetType(IsFree() ? b2_dynamicBody : isGround ? b2_staticBody : b2_kinematicBody);
    if (!IsFree())
        return;
    _body->SetFixedRotation(_rigidBody->GetFreeze() == Freeze::Rotation);
    _body->SetLinearDamping(_rigidBody->_drag);
    _body->SetAngularDamping(_rigidBody->_spinDrag);
    _body->SetGravityScale(_rigidBody->_gravity);

    // Scales Box2D's mass and moment of inertia, which come from the shapes, to the mass of the RigidBody.
    _body->ResetMassData();
    b2MassData mass;
    _body->GetMassData(&mass);
    // If the shapes give a mass of 4 and the RigidBody has 2, the moment of inertia is halved too.
    mass.I *= _rigidBody->_mass / mass.mass;
    mass.mass = _rigidBody->_mass;
    _body->SetMassData(&mass);
}

void Body::FollowObject() {
    bool isChanged = false;
    RefreshStretch();
    for (Collider* collider : _colliders) {
        const SceneObject& place = collider->GetOwner();
        if (HasNewShape(*collider, place)) {
            RefreshShape(*collider);
            isChanged = true;
        } else if (collider->_fixture && collider->_layer != place.layer) {
            collider->_layer = place.layer;
            // Box2D keeps its earlier decisions about which pairs may touch until the fixture is
            // refiltered.
            collider->_fixture->Refilter();
            _body->SetAwake(true);
            _hasChanged = true;
        }
    }
    // Runs once after the loop, as the mass and type depend on all shapes together.
    if (isChanged)
        ApplySettings();
    const bool hasObjectMoved = HasObjectMoved();
    // The exchange stands first because a true condition before it would skip it and leave the
    // flag set for another step.
    _hasMoved = std::exchange(_hasChanged, false) || hasObjectMoved || IsAwake();
    if (hasObjectMoved)
        _body->GetType() == b2_kinematicBody ? FollowWithVelocity() : JumpToObject();
    // Read last, so that it includes the velocity FollowWithVelocity has just set.
    _velocityBefore = _body->GetLinearVelocity();
}

bool Body::HasObjectMoved() const {
    if (_owner.transform.GetLastChange() == _lastChange)
        return false;
    // A transform can change without moving, for example in scale, so the values are compared as
    // well.
    return _owner.transform.GetWorldPosition().GetFlat() != _position ||
           _owner.transform.GetWorldRotation() != _rotation;
}

// The velocity takes the body to its object in this physics step. A jump wouldn't push other bodies.
void Body::FollowWithVelocity() {
    const b2Vec2 way = ToMetres(_owner.transform.GetWorldPosition().GetFlat()) - _body->GetPosition();
    // The remainder picks the shorter way round: from 350 to 10 degrees the body turns by 20, not
    // by -340.
    const float turn =
        std::remainder(ToRadians(_owner.transform.GetWorldRotation()) - _body->GetAngle(), 2 * b2_pi);
    if (way.Length() > LongestWay || std::abs(turn) > LongestTurn)
        return JumpToObject();
    // With a step of 0.02 seconds, for example, a way of 0.1 metres needs 5 metres per second.
    _body->SetLinearVelocity((1 / StepTime) * way);
    _body->SetAngularVelocity(turn / StepTime);
    if (!_body->IsEnabled())  // Box2D doesn't move disabled bodies, so they are moved here.
        _body->SetTransform(_body->GetPosition() + way, _body->GetAngle() + turn);
}

void Body::JumpToObject() {
    _body->SetTransform(ToMetres(_owner.transform.GetWorldPosition().GetFlat()),
                        ToRadians(_owner.transform.GetWorldRotation()));
    // SetTransform doesn't wake a sleeping body, which would otherwise hang in its new place.
    _body->SetAwake(true);
}

void Body::MoveObject() {
    Transform& transform = _owner.transform;
    if (_body->GetType() == b2_kinematicBody) {
        // Otherwise the body would drift on once its object stands still, since FollowWithVelocity
        // only runs after a movement.
        _body->SetLinearVelocity({0, 0});
        _body->SetAngularVelocity(0);
    } else if (IsAwake()) {
        // Physics is flat, so the object keeps its z.
        transform.SetWorldPosition(Vec3::From(ToUnits(_body->GetPosition()), transform.GetWorldPosition().z));
        if (!_body->IsFixedRotation())
            transform.SetWorldRotation(ToDegrees(_body->GetAngle()));
    }
    // Read back from the transform, not the body, so that rounding in the conversion doesn't look
    // like a movement in HasObjectMoved.
    _position = transform.GetWorldPosition().GetFlat();
    _rotation = transform.GetWorldRotation();
    _lastChange = transform.GetLastChange();
}

}
