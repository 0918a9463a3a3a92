#pragma once

#include "engine/physics/Contact.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
class TweenScale;

/// Lets a blast throw a tank. It lands hard: dust flies, and the tank is squeezed.
class TankThrow : public Component, public ContactListener {
    FIELDS(TankThrow, Component, bounceAnimationTweenScale, flyTankBounceCurve, weaponFlyInTankBounceCurve,
           tankRigidbodyVelocityLimit, timeForCheckCollision)

public:
    Ref<TweenScale> bounceAnimationTweenScale;  ///< Squeezes it when it lands,
    Curve flyTankBounceCurve;
    Curve weaponFlyInTankBounceCurve;  ///< and when something heavy lands in it.
    float tankRigidbodyVelocityLimit = 4000;
    float timeForCheckCollision = 0.5;  ///< It lands after so many seconds at the earliest.

    /// Its own engine lets it fly, always on the same path. The physics may bounce it off several slopes at
    /// once, and then each phone has another idea of where it goes.
    bool IsThrownByEngine = false;

    bool IsCanAddForce() const;
    bool IsFlying() const { return _isFlying; }
    void SetFlying(bool flies);
    void Push(Vec2 impulse) const;

    /// Whoever was thrown and comes fast raises dust and is squeezed.
    void HitGround(float speed) const;

    /// Something heavy lands in it.
    void Bounce();

    void OnStep() override;
    void OnContactBegin(const Contact& contact) override;
    void OnContactStay(const Contact& contact) override;

private:
    void Squeeze() const;
    void Land();
    Tank& GetTank() const;

    bool _isFlying = false;
    float _flightSeconds = 0;
};

}
