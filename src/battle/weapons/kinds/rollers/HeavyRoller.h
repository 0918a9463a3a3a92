#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that rolls over the ground, away from its owner, down into every hole and out again. It
/// explodes at the first tank, or at the end of its way if the template has an activation rule of type
/// Position.
class HeavyRoller : public WeaponGeneral {
    FIELDS(HeavyRoller, WeaponGeneral, speed, isBackRoller, firstLevelMovingDistance,
           secondLevelMovingDistance, slideRollAfterCollision)

public:
    /// Height above the projectile at which it looks for tanks, and from which it looks down for animals.
    static constexpr float RAYCAST_Y_OFFSET = 150;

    /// Speed in units a second. In each physics step the projectile rolls at most to the next surface point,
    /// or to the one after it with a deltaTimeMultiple of 2.
    float speed = 10000;
    bool isBackRoller = false;  ///< If true, the projectile rolls towards its owner.
    float firstLevelMovingDistance = 1000;
    float secondLevelMovingDistance = 3000;
    float slideRollAfterCollision = 140;  ///< Height of the trail when the projectile rolls.

    bool IsMoveLeft() const { return _isMoveLeft; }
    virtual void SetMoveLeft(bool isMoveLeft);
    int CurrentRoutIndex = 0;  ///< The surface point of the ground to which the projectile rolls.

    float GetMovingDistance() const { return movingDistance; }

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;  ///< Makes the projectile start to roll.
    void DestroyTerrainActivity() override;

protected:
    virtual void ActivateOnStart() { PhysicActivity(); }
    virtual bool MoveToLeft() const;
    virtual void OnCollision(const CollisionInfo& collision);
    virtual void OnCollisionWithTank();
    virtual void DestroyAnimalActivity() {}

    /// Makes the projectile start to roll to one side. It performs the given action at the end of its way.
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
