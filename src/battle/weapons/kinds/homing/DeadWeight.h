#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that slows down in front of the first enemy on its way and flies a loop. Then it dives at a
/// random enemy nearby. If there is none, it just falls.
class DeadWeight : public WeaponGeneral {
    FIELDS(DeadWeight, WeaponGeneral, velocityHigherBorder, velocityLowerBorder, speedOndrawingLoop,
           distanceAfterActivateForDrawingLoop, checkingTankInLoopRadius, stepAngleChange)

public:
    DeadWeight() { actionType = WeaponActionType::Physic; }

    /// Speed of the dive in units a second. The loop is flown at 0.4 of this speed.
    float speedOndrawingLoop = 8400;
    float distanceAfterActivateForDrawingLoop = 600;  ///< Distance from the enemy at which the loop begins.
    float checkingTankInLoopRadius = 1850;            ///< Largest horizontal distance of the dive.
    float stepAngleChange = 7;  ///< Degrees that the projectile turns in a sixtieth of a second.

    // The loop ends when the projectile flies down at an angle between these two, in degrees.
    float velocityHigherBorder = -80;
    float velocityLowerBorder = -100;

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;

protected:
    virtual void StartDrawLoop();

    void AimToTank();  ///< Ends the loop and makes the projectile dive at an enemy.

    bool IsNeedLoop = false;

private:
    void AddActivationFor(const Tank& enemy);

    float _directionSign = 1;   // Direction of the flight: 1 to the right, -1 to the left.
    bool _wasDrawLoop = false;  // Whether the projectile has flown straight up in its loop.
};

}
