#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// A saw that rolls to and fro between two points on both sides of its start. It hits each tank once on each
/// way from one point to the other. After its last turn it explodes at the point that it reaches next.
class BloodSaw : public HeavyRoller {
    FIELDS(BloodSaw, HeavyRoller, horizontalRayCastOffset, verticalRayCastOffset)

public:
    // Position of the saw's front edge, relative to its middle, when the saw rolls to the right. The front
    // edge hits tanks, too.
    float horizontalRayCastOffset = 200;
    float verticalRayCastOffset = 150;

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void PhysicActivity() override;
    void DestroyTerrainActivity() override;
    void SetMoveLeft(bool isMoveLeft) override;

protected:
    /// Empty, because the saw rolls only when its activation rule applies.
    void ActivateOnStart() override {}
    void OnCollision(const CollisionInfo& collision) override;
    void DestroyAnimalActivity() override;

private:
    void ChangeDirection();

    std::vector<Ref<Tank>> _affectedTanks;  // Tanks that were hit since the saw last turned back.
    int _totalTurnsCount = 0;
    int _currentTurnsCount = 0;
    // The surface points of the ground at which the saw turns back.
    int _leftXPoint = 0;
    int _rightXPoint = 0;
    // Position of the front edge for the saw's current direction. Zero until the saw first rolls to the left.
    Vec2 _currentRayOffset;
    Ref<SceneObject> _bloodEffect;
};

}
