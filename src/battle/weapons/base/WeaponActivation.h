#pragma once

#include "battle/CollideObjectType.h"
#include "battle/weapons/base/WeaponActionType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class CollisionInfo;
class WeaponGeneral;

/// What can make a projectile perform its action, for example split: a tap of the player, a collision, or a
/// condition that is checked in each physics step.
NAMED_ENUM(WeaponActivationType, int, Tap = 0, Collision = 1, Timer = 2, Position = 3, Rotation = 4,
           Velocity = 5, Distance = 6)

/// An activation rule: it says when a projectile performs its action, for example when it splits. A
/// projectile may have several rules.
class WeaponActivation : public Component {
    FIELDS(WeaponActivation, Component, activationType, actionType, isAutoRemoved,
           isDisableCameraFollowAfterActivation, collideType, velocityRatio, startActivationTime,
           isRandomTimeInRange, timeRange, activatePosition, activateOnX, activateOnY, activateOnZ,
           isActivateOnXIncrease, isActivateOnXDecrease, activateRotation, activateOnRotationX,
           activateOnRotationY, activateOnRotationZ, isActivateOnDistance, activationDistance,
           isActivateOnHeight, activationHieght, checkingHieghtActivationDelay)

public:
    WeaponActivationType activationType = WeaponActivationType::Tap;
    /// The activation rule applies only to a projectile whose own actionType has this value.
    WeaponActionType actionType = WeaponActionType::Divided;
    bool isAutoRemoved = false;  ///< If true, the activation rule applies only once.
    bool isDisableCameraFollowAfterActivation = false;

    /// For rules of type Collision: what the projectile has to hit.
    CollideObjectType collideType = CollideObjectType::All;

    // For rules of type Timer: the rule applies after a time.
    float startActivationTime = -1;  ///< Seconds of flight after which the projectile performs its action.
    bool isRandomTimeInRange = false;
    /// If isRandomTimeInRange is set, a random time of up to this many seconds is added.
    float timeRange = 0;

    // For rules of type Position: the rule applies when the projectile is close to activatePosition on each
    // chosen axis.
    Vec3 activatePosition;
    bool activateOnX = false;
    bool activateOnY = false;
    bool activateOnZ = false;
    /// If true, the projectile performs its action only while it is up to 400 units to the right of
    /// activatePosition.
    bool isActivateOnXIncrease = false;
    /// If true, the projectile performs its action only while it is up to 400 units to the left of
    /// activatePosition.
    bool isActivateOnXDecrease = false;

    // For rules of type Rotation: the rule applies when the projectile has this angle in degrees, or the
    // mirrored one. In this flat world only Z can change.
    Vec3 activateRotation;
    bool activateOnRotationX = false;
    bool activateOnRotationY = false;
    bool activateOnRotationZ = false;

    /// For rules of type Velocity: the vertical speed in units a second at which the rule applies. It is 0 at
    /// the highest point of the flight.
    float velocityRatio = 0;

    // For rules of type Distance: the rule applies when an obstacle is closer than activationDistance ahead
    // of the projectile, or closer than activationHieght below it.
    bool isActivateOnDistance = false;
    float activationDistance = 0;
    bool isActivateOnHeight = false;
    float activationHieght = 1000;
    /// Time of flight, in units of 0.4 seconds, before which activationHieght has no effect. At the start the
    /// projectile is still near the ground.
    float checkingHieghtActivationDelay = 1;

    /// Makes the projectile perform its action if the rule waits for this type of event.
    void Activate(WeaponGeneral& weapon, WeaponActivationType type, const CollisionInfo* collision = nullptr);

    /// Checks the condition of the rule, and makes the projectile perform its action. Called in each physics
    /// step.
    void UpdateActivation(float deltaTime, WeaponGeneral& weapon);

    // For rules of type Timer: the time that has passed, and the time at which the rule applies. The first
    // call of GetActivationTime chooses a random time.
    float GetTime() const { return _time; }
    void SetTime(float seconds) { _time = seconds; }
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
