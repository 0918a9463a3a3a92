#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Rolls from where it begins, down into every hole and out again, away from its owner. It bursts at the
/// first tank, or when it has gone far enough: its template has a rule for that position.
class HeavyRoller : public WeaponGeneral {
    FIELDS(HeavyRoller, WeaponGeneral, speed, isBackRoller, firstLevelMovingDistance,
           secondLevelMovingDistance, slideRollAfterCollision)

public:
    static constexpr float RAYCAST_Y_OFFSET = 150;  ///< Where it looks for tanks and animals.

    /// Units a second, from one point of the surface to the next; each takes a step at least. With a
    /// deltaTimeMultiple of 2 it leaves out every second point.
    float speed = 10000;
    bool isBackRoller = false;  ///< It rolls home.
    float firstLevelMovingDistance = 1000;
    float secondLevelMovingDistance = 3000;
    float slideRollAfterCollision = 140;  ///< Its trail rises so much when it begins to roll.

    bool IsMoveLeft() const { return _isMoveLeft; }
    virtual void SetMoveLeft(bool isMoveLeft);
    int CurrentRoutIndex = 0;  ///< The point of the surface to which it rolls.

    float GetMovingDistance() const { return movingDistance; }

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;  ///< It begins to roll.
    void DestroyTerrainActivity() override;

protected:
    virtual void ActivateOnStart() { PhysicActivity(); }
    virtual bool MoveToLeft() const;
    virtual void OnCollision(const CollisionInfo& collision);
    virtual void OnCollisionWithTank();
    virtual void DestroyAnimalActivity() {}

    /// Rolls on to one side. At the end of its way it has another action.
    void StartRoll(bool isToLeft, WeaponActionType actionAtEnd);
    bool IsMove() const { return _isMove && !IsNeedDestroy(); }
    SceneObject& GetTrailRoot() const;

    float movingDistance = 1000;

private:
    void Move();
    Task<> RollTo(Vec3 point);
    void CheckIntersectionWithAnimals();

    bool _isMove = false;
    bool _isMoveLeft = false;
    bool _isBetweenPoints = false;
};

}
