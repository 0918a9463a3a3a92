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

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void PhysicActivity() override;
    void DestroyTerrainActivity() override;
    void SetMoveLeft(bool isMoveLeft) override;

protected:
    void ActivateOnStart() override {}  ///< It waits for its rule.
    void OnCollision(const CollisionInfo& collision) override;
    void DestroyAnimalActivity() override;

private:
    void ChangeDirection();

    std::vector<Ref<Tank>> _affectedTanks;  // On this way.
    int _totalTurnsCount = 0;
    int _currentTurnsCount = 0;
    int _leftXPoint = 0;  // Points of the surface.
    int _rightXPoint = 0;
    Vec2 _currentRayOffset;  // To its front edge, once it has turned.
    Ref<SceneObject> _bloodEffect;
};

}
