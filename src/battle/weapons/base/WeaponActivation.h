#pragma once

#include "battle/CollideObjectType.h"
#include "battle/weapons/base/WeaponActionType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class CollisionInfo;
class WeaponGeneral;

/// What starts an action: a tap, a collision, or a condition that is checked in each physics step.
NAMED_ENUM(WeaponActivationType, int, Tap = 0, Collision = 1, Timer = 2, Position = 3, Rotation = 4,
           Velocity = 5, Distance = 6)

/// An activation rule: says when a projectile performs its action. A projectile may have several rules.
class WeaponActivation : public Component {
    FIELDS(WeaponActivation, Component, activationType, actionType, isAutoRemoved,
           isDisableCameraFollowAfterActivation, collideType, velocityRatio, startActivationTime,
           isRandomTimeInRange, timeRange, activatePosition, activateOnX, activateOnY, activateOnZ,
           isActivateOnXIncrease, isActivateOnXDecrease, activateRotation, activateOnRotationX,
           activateOnRotationY, activateOnRotationZ, isActivateOnDistance, activationDistance,
           isActivateOnHeight, activationHieght, checkingHieghtActivationDelay)

public:
    WeaponActivationType activationType = WeaponActivationType::Tap;
    /// The rule applies only while the projectile has the same actionType.
    WeaponActionType actionType = WeaponActionType::Divided;
    bool isAutoRemoved = false;  ///< If true, the rule applies only once.
    bool isDisableCameraFollowAfterActivation = false;

    /// For rules of type Collision: what the projectile has to hit.
    CollideObjectType collideType = CollideObjectType::All;

    // For rules of type Timer.
    float startActivationTime = -1;  ///< Seconds of flight before the action.
    bool isRandomTimeInRange = false;
    float timeRange = 0;  ///< If isRandomTimeInRange is true, up to this many random seconds are added.

    // For rules of type Position: applies close to activatePosition on each chosen axis.
    Vec3 activatePosition;
    bool activateOnX = false;
    bool activateOnY = false;
    bool activateOnZ = false;

    // If true, the rule applies only up to 400 units to the right or to the left of activatePosition.
    bool isActivateOnXIncrease = false;
    bool isActivateOnXDecrease = false;

    // For rules of type Rotation: the angle of the projectile in degrees. The mirrored angle counts, too. The
    // projectile turns only around Z.
    Vec3 activateRotation;
    bool activateOnRotationX = false;
    bool activateOnRotationY = false;
    bool activateOnRotationZ = false;

    /// For rules of type Velocity: the vertical speed in units a second, so 0 is the top of the flight.
    float velocityRatio = 0;

    // For rules of type Distance: how close an obstacle has to be, ahead of the projectile or below it.
    bool isActivateOnDistance = false;
    float activationDistance = 0;
    bool isActivateOnHeight = false;
    float activationHieght = 1000;
    /// Time of flight, in units of 0.4 seconds, before which activationHieght doesn't count. At first, the
    /// ground is still near.
    float checkingHieghtActivationDelay = 1;

    /// Makes the projectile perform its action if the rule waits for this type of event.
    void Activate(WeaponGeneral& weapon, WeaponActivationType type, const CollisionInfo* collision = nullptr);

    /// Called in each physics step. Performs the action if the condition of the rule is fulfilled.
    void UpdateActivation(float deltaTime, WeaponGeneral& weapon);

    // Not called. Seconds since the start of the flight.
    float GetTime() const { return _time; }
    void SetTime(float seconds) { _time = seconds; }

    /// For rules of type Timer: the time of the action. The first call chooses a random time.
    float GetActivationTime(const WeaponGeneral& weapon);

private:
    bool IsFulfilled(WeaponGeneral& weapon);
    float CalculateWeaponActivationTime(const WeaponGeneral& weapon) const;
    bool IsInPosition(const Vec3& position) const;
    bool IsTurned(float angle) const;
    bool IsClose(WeaponGeneral& weapon) const;

    float _time = 0;
    float _activationTime = -1;
};

}
