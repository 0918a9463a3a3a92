#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that slows down in front of the first enemy on its way and flies a loop. Then it dives at an
/// enemy nearby. If there is none, it just falls.
class DeadWeight : public WeaponGeneral {
    FIELDS(DeadWeight, WeaponGeneral, velocityHigherBorder, velocityLowerBorder, speedOndrawingLoop,
           distanceAfterActivateForDrawingLoop, checkingTankInLoopRadius, stepAngleChange)

public:
    DeadWeight() { actionType = WeaponActionType::Physic; }

    /// Speed in units a second at which the projectile dives after its loop in the air. The loop is flown at
    /// 0.4 of this speed.
    float speedOndrawingLoop = 8400;
    /// The projectile begins its loop in the air at this distance in front of an enemy.
    float distanceAfterActivateForDrawingLoop = 600;
    /// The projectile dives only at enemies within this horizontal distance.
    float checkingTankInLoopRadius = 1850;
    float stepAngleChange = 7;  ///< Degrees that the projectile turns in a sixtieth of a second.

    // The projectile ends its loop in the air when it flies down at an angle between these two, in degrees.
    float velocityHigherBorder = -80;
    float velocityLowerBorder = -100;

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;

protected:
    virtual void StartDrawLoop();

    /// Ends the projectile's loop in the air and makes it dive at an enemy.
    void AimToTank();

    bool IsNeedLoop = false;

private:
    void AddActivationFor(const Tank& enemy);

    float _directionSign = 1;   // Direction of the flight: 1 to the right, -1 to the left.
    bool _wasDrawLoop = false;  // Whether the projectile has flown straight up in its loop in the air.
};

}
