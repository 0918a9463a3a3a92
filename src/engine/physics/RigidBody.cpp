/*
 * Passes velocity, spin and forces on to the body that World assigns in OnEnable and takes away in
 * OnDisable. Without a body the velocity reads as 0 and changes of motion are dropped, as they are
 * with Freeze::All.
 */
#include "engine/physics/RigidBody.h"

#include "engine/core/Angle.h"
#include "engine/core/Time.h"
#include "engine/physics/World.h"

namespace engine {

COMPONENT(RigidBody)

void RigidBody::OnEnable() {
    Physics::Get()._world->Add(*this);
}

void RigidBody::OnDisable() {
    if (Physics::Exists())
        Physics::Get()._world->Remove(*this);
}

Vec2 RigidBody::GetVelocity() const {
    return _body ? ToUnits(_body->GetBody().GetLinearVelocity()) : Vec2{};
}

void RigidBody::SetVelocity(Vec2 velocity) {
    if (IsFree() && _body)
        _body->GetBody().SetLinearVelocity(ToMetres(velocity));
}

void RigidBody::SetSpin(float spin) {
    if (IsFree() && _body)
        _body->GetBody().SetAngularVelocity(ToRadians(spin));
}

void RigidBody::AddForce(Vec2 force, ForceMode mode) {
    const float seconds = mode == ForceMode::Force ? float(Time::Step) : 1;
    // An Impulse of 10 on a mass of 2 adds 5 to the velocity; a Force adds only the part for one
    // step.
    SetVelocity(GetVelocity() + force * (seconds / _mass));
}

void RigidBody::AddTorque(float torque, ForceMode mode) {
    if (!IsFree() || !_body)
        return;
    const float seconds = mode == ForceMode::Force ? float(Time::Step) : 1;
    // Torque contains a squared length, so the conversion to metres divides by 470 twice.
    const float squareUnits = Physics::UnitsPerMetre * Physics::UnitsPerMetre;
    _body->GetBody().ApplyAngularImpulse(torque * seconds / squareUnits, true);
}

void RigidBody::SetFreeze(Freeze freeze) {
    _freeze = freeze;
    if (_body)
        _body->ApplySettings();
}

void RigidBody::SetDrag(float drag) {
    _drag = drag;
    if (_body)
        _body->ApplySettings();
}

}
