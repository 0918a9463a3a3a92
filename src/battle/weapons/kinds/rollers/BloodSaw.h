#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// Saws to and fro between two points on both sides of where it began, and bumps everybody once on each way.
/// After its last turn it bursts at the next point.
class BloodSaw : public HeavyRoller {
    FIELDS(BloodSaw, HeavyRoller, horizontalRayCastOffset, verticalRayCastOffset)

public:
    // Where its front edge is, which also bumps into tanks.
    float horizontalRayCastOffset = 200;
    float verticalRayCastOffset = 150;

    void WeaponLevelActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void PhysicActivity() override;

protected:
    void OnCollision(const CollisionInfo& collision) override;
    void OnCollisionWithTank() override {}
    void DestroyAnimalActivity() override;

private:
    void ChangeTrail() const;
    void ChangeDirection();

    std::vector<Ref<Tank>> _affectedTanks;  // On this way.
    int _totalTurnsCount = 0;
    int _currentTurnsCount = 0;
    float _leftXPoint = 0;
    float _rightXPoint = 0;
    Ref<SceneObject> _bloodEffect;
};

}
