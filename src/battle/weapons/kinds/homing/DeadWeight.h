#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Slows down before the first enemy on its way, flies a loop for the crowd and dives at somebody below. If
/// nobody is there it just falls.
class DeadWeight : public WeaponGeneral {
    FIELDS(DeadWeight, WeaponGeneral, velocityHigherBorder, velocityLowerBorder, speedOndrawingLoop,
           distanceAfterActivateForDrawingLoop, checkingTankInLoopRadius, stepAngleChange)

public:
    DeadWeight() { actionType = WeaponActionType::Physic; }

    float speedOndrawingLoop = 8400;                  ///< Of the dive; the loop is flown with 0.4 of it.
    float distanceAfterActivateForDrawingLoop = 600;  ///< Before the enemy.
    float checkingTankInLoopRadius = 1850;
    float stepAngleChange = 7;  ///< Degrees in a sixtieth of a second.

    // The loop ends when it flies down: at an angle between these.
    float velocityHigherBorder = -80;
    float velocityLowerBorder = -100;

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;

protected:
    virtual void StartDrawLoop();

    /// The show is over: it dives.
    void AimToTank();

    bool IsNeedLoop = false;

private:
    void AddActivationFor(const Tank& enemy);

    float _directionSign = 1;   // -1 if it flies to the left.
    bool _wasDrawLoop = false;  // It has flown straight up.
};

}
