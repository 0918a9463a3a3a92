#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Slows down near an enemy, flies a loop for the crowd and dives.
class DeadWeight : public WeaponGeneral {
    FIELDS(DeadWeight, WeaponGeneral, speedOndrawingLoop, distanceAfterActivateForDrawingLoop,
           checkingTankInLoopRadius, stepAngleChange)

public:
    float speedOndrawingLoop = 8400;                  ///< Of the dive; the loop is flown with 0.4 of it.
    float distanceAfterActivateForDrawingLoop = 600;  ///< Before the enemy.
    float checkingTankInLoopRadius = 1850;
    float stepAngleChange = 420;  ///< Degrees a second.

    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;

protected:
    /// A step of the show. True when it is over.
    virtual bool DrawLoop(float deltaTime);
    virtual void StartDrawLoop();

private:
    bool IsNearEnemy() const;
    void AimToTank();

    enum class Show { Before, Running, Over };
    Show _show = Show::Before;
    float _turned = 0;
    bool _isToLeft = false;
};

}
