#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Rolls on from where it lands: down into every hole and out again, away from its owner. It bursts at the
/// first tank, or when it has gone far enough.
class HeavyRoller : public WeaponGeneral {
    FIELDS(HeavyRoller, WeaponGeneral, speed, isBackRoller, firstLevelMovingDistance,
           secondLevelMovingDistance, height)

public:
    float speed = 2000;         ///< Units a second.
    bool isBackRoller = false;  ///< It rolls home.
    float firstLevelMovingDistance = 1000;
    float secondLevelMovingDistance = 3000;
    float height = 50;  ///< Of its middle above the ground.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void PhysicActivity() override;
    void DestroyTerrainActivity() override;

protected:
    virtual float GetMovingDistance() const;

    /// It meets a tank on its way, and maybe once more in the next step.
    virtual void OnCollision(Tank& tank);

    /// It has gone far enough.
    virtual void EndRoll() { DestroyTerrainActivity(); }

    bool IsMoving() const { return _isMove && !IsNeedDestroy(); }
    void StartRoll(bool isToLeft);
    bool IsMoveLeft = false;

private:
    void Roll(float way);
    void MeetOthers();

    bool _isMove = false;
    float _wayLeft = 0;
};

}
