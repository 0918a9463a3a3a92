#pragma once

#include "battle/CollideObjectType.h"
#include "battle/weapons/base/WeaponActionType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class CollisionInfo;
class WeaponGeneral;

/// What can set off the action of a weapon: a tap of the player, a contact, or a condition that is looked at
/// in each step.
NAMED_ENUM(WeaponActivationType, int, Tap = 0, Collision = 1, Timer = 2, Position = 3, Rotation = 4,
           Velocity = 5, Distance = 6)

/// A rule of a weapon: when this happens, it does the one thing it can do. A weapon may have several rules;
/// with isAutoRemoved each of them counts once.
class WeaponActivation : public Component {
    FIELDS(WeaponActivation, Component, activationType, actionType, isAutoRemoved,
           isDisableCameraFollowAfterActivation, collideType, velocityRatio, startActivationTime,
           isRandomTimeInRange, timeRange, activatePosition, activateOnX, activateOnY, activateOnZ,
           isActivateOnXIncrease, isActivateOnXDecrease, activateRotation, activateOnRotationX,
           activateOnRotationY, activateOnRotationZ, isActivateOnDistance, activationDistance,
           isActivateOnHeight, activationHieght, checkingHieghtActivationDelay)

public:
    WeaponActivationType activationType = WeaponActivationType::Tap;
    WeaponActionType actionType =
        WeaponActionType::Divided;  ///< Counts only while the weapon has this action.
    bool isAutoRemoved = false;
    bool isDisableCameraFollowAfterActivation = false;

    CollideObjectType collideType = CollideObjectType::All;  ///< Collision: with whom.

    // Timer: after so many seconds of flight, and a part of timeRange if it is random.
    float startActivationTime = -1;
    bool isRandomTimeInRange = false;
    float timeRange = 0;

    // Position: close to it in the chosen directions, or just past it.
    Vec3 activatePosition;
    bool activateOnX = false;
    bool activateOnY = false;
    bool activateOnZ = false;
    bool isActivateOnXIncrease = false;
    bool isActivateOnXDecrease = false;

    // Rotation: turned so far about the chosen axes. The same angles count on the way to the left. In a flat
    // world only the last axis turns.
    Vec3 activateRotation;
    bool activateOnRotationX = false;
    bool activateOnRotationY = false;
    bool activateOnRotationZ = false;

    float velocityRatio = 0;  ///< Velocity: the speed upwards; 0 is the top of an arc.

    // Distance: something is so close ahead, or so far below once the delay is over.
    bool isActivateOnDistance = false;
    float activationDistance = 0;
    bool isActivateOnHeight = false;
    float activationHieght = 1000;
    float checkingHieghtActivationDelay = 1;  ///< The muzzle is close to the ground too.

    /// Something has happened. Sets off the weapon if this rule waits for it.
    void Activate(WeaponGeneral& weapon, WeaponActivationType type, const CollisionInfo* collision = nullptr);

    /// Looks at its condition.
    void UpdateActivation(float deltaTime, WeaponGeneral& weapon);

    // Timer: how long it has waited, and how long it will. That is drawn when somebody asks first.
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
