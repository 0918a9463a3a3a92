#pragma once

#include "engine/physics/Contact.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
class TweenScale;

/// Lets an explosion throw a tank. When the tank lands hard, dust flies and the tank is squeezed.
class TankThrow : public Component, public ContactListener {
    FIELDS(TankThrow, Component, bounceAnimationTweenScale, flyTankBounceCurve, weaponFlyInTankBounceCurve,
           tankRigidbodyVelocityLimit, timeForCheckCollision)

public:
    // The animation that squeezes the tank, and its curves for a landing and for Bounce().
    Ref<TweenScale> bounceAnimationTweenScale;
    Curve flyTankBounceCurve;
    Curve weaponFlyInTankBounceCurve;
    /// Explosions don't throw a tank if the square of its speed is above 1000 times this.
    float tankRigidbodyVelocityLimit = 4000;
    float timeForCheckCollision = 0.5;  ///< Seconds from the explosion until the tank can land.

    /// If true, TankEngine moves the flying tank, always on the same path. Used online: physics may bounce a
    /// tank off several slopes, and the result can differ between the two devices.
    bool IsThrownByEngine = false;

    bool IsCanAddForce() const;
    bool IsFlying() const { return _isFlying; }
    void SetFlying(bool flies);
    void Push(Vec2 impulse) const;

    void HitGround(float speed) const;  ///< Called when the tank touches the ground.

    /// Squeezes the tank, as if something heavy fell into it.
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
