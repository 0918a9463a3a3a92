/*
 * Follows a thrown tank from the push to its landing. SetFlying(true) starts the flight and its
 * clock, and Push() gives the speed, through either the physics body or TankEngine, as
 * IsThrownByEngine says. Touching the ground can squeeze the tank but doesn't end the flight. That
 * is left to Land(), which OnContactStay() or OnStep() calls once timeForCheckCollision has
 * passed.
 */
#include "battle/tanks/TankThrow.h"

#include "battle/camera/CameraController.h"
#include "battle/CollideObjectType.h"
#include "battle/EffectManager.h"
#include "battle/LevelObject.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "engine/physics/Collider.h"
#include "engine/physics/RigidBody.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenScale.h"

#include <utility>

namespace GameFlow {

COMPONENT(TankThrow)

namespace {

constexpr float HardLandingSpeed = 40;  // A thrown tank that lands more slowly than this raises no dust.
constexpr float LandingDustSeconds = 1.5f;

bool IsGround(const Contact& contact) {
    return LevelObject::KindOf(contact.other) == CollideObjectType::Terrain;
}

}

Tank& TankThrow::GetTank() const {
    return GetOwner().Get<Tank>();
}

// Compares squares, which saves a root: a limit of 4000 gives 4000000, so the speed must be below
// 2000. A tank thrown by the engine has its speed there and not in the physics body.
bool TankThrow::IsCanAddForce() const {
    const Vec2 velocity = IsThrownByEngine ? GetTank().GetEngine().GetFlightVelocity()
                                           : GetOwner().Get<RigidBody>().GetVelocity();
    return velocity.x * velocity.x + velocity.y * velocity.y < tankRigidbodyVelocityLimit * 1000;
}

void TankThrow::SetFlying(bool flies) {
    // Setting the same state again does nothing, so a second explosion during a flight doesn't
    // restart the clock.
    if (std::exchange(_isFlying, flies) == flies)
        return;
    _flightSeconds = 0;
    // On the ground the body is frozen entirely, and in flight it can move but not turn. Push()
    // therefore needs SetFlying(true) before it to move a resting body.
    if (!IsThrownByEngine)
        GetOwner().Get<RigidBody>().SetFreeze(flies ? engine::Freeze::Rotation : engine::Freeze::All);
    else if (flies)
        GetTank().GetEngine().Throw({});
}

void TankThrow::Push(Vec2 impulse) const {
    RigidBody& body = GetOwner().Get<RigidBody>();
    // The engine takes a velocity, so the impulse is divided by the mass: 600 on a mass of 3 gives
    // 200.
    if (IsThrownByEngine)
        GetTank().GetEngine().Throw(impulse * (1 / body.GetMass()));
    else
        body.AddForce(impulse, ForceMode::Impulse);
}

void TankThrow::OnContactBegin(const Contact& contact) {
    if (IsGround(contact))
        HitGround(contact.velocity.GetLength());
}

void TankThrow::HitGround(float speed) const {
    // The flight goes on after a contact, so every hard bounce squeezes the tank again.
    if (_isFlying && speed > HardLandingSpeed)
        Squeeze();
    GetTank().OnTankCollidedWithTerrain();
}

void TankThrow::Squeeze() const {
    if (SceneObject* dust =
            EffectManager::Instance().PlayEffectWith(EffectType::TankDustTwo, *GetOwner().GetParent(),
                                                     GetTransform().GetPosition(), LandingDustSeconds))
        dust->transform.SetRotation(GetTank().GetRealTankZAngle());
    CameraController::Instance().ApplyShakeWithDuration(0.5f, 1.5f, true, CameraShakeType::EasyShake);
    TweenScale& bounce = *bounceAnimationTweenScale;
    bounce.animationCurve = flyTankBounceCurve;
    bounce.useCurve = true;
    bounce.scaleDuration = 1;
    bounce.ResetTween();
    bounce.Play();
}

void TankThrow::OnContactStay(const Contact& contact) {
    // A tank may still touch the ground just after the explosion, and without the wait it would
    // land at once. One thrown by the engine lands only through OnStep(), when the engine's flight
    // is over.
    if (_isFlying && _flightSeconds >= timeForCheckCollision && IsGround(contact) && !IsThrownByEngine)
        Land();
}

// Physics doesn't report the contact of a tank that already lies still.
void TankThrow::OnStep() {
    if (!_isFlying)
        return;
    _flightSeconds += Time::Delta();
    if (_flightSeconds >= timeForCheckCollision && !GetTank().GetEngine().IsFlight() &&
        GetOwner().Get<RigidBody>().GetVelocity().GetLength() == 0)
        Land();
}

void TankThrow::Land() {
    // Ends the flight first, which freezes the body again even if the tank is dead.
    SetFlying(false);
    if (GetTank().IsAlive())
        GetTank().GetEngine().CollisionActivity();
}

void TankThrow::Bounce() {
    TweenScale& bounce = *bounceAnimationTweenScale;
    // Squeeze() sets its own curve but not this duration, so the callback below must restore it,
    // or later landings would keep 0.3.
    const float usualDuration = std::exchange(bounce.duration, 0.3f);
    bounce.animationCurve = weaponFlyInTankBounceCurve;
    bounce.scaleDuration = 0.5f;
    bounce.Restart(0, {this, [this, usualDuration](ITweener&) {
                           bounceAnimationTweenScale->duration = usualDuration;
                           bounceAnimationTweenScale->animationCurve = flyTankBounceCurve;
                       }});
}

}
