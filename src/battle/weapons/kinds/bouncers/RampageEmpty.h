#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that bounces between four invisible borders, also through the ground. It explodes when it
/// touches a tank, or after turnCount bounces.
class RampageEmpty : public WeaponGeneral {
    FIELDS(RampageEmpty, WeaponGeneral, turnCount, leftTerrainBorder, rightTerrainBorder, downTerrainBorder,
           upTerrainBorder)

public:
    int turnCount = 10;

    // Positions of the four borders in the scene.
    float leftTerrainBorder = -3400;
    float rightTerrainBorder = 3400;
    float downTerrainBorder = 0;
    float upTerrainBorder = 4000;

    void UpdateWeapon(float deltaTime) override;
    void StartCollision(const CollisionInfo& collision) override;
    void EndCollision(const CollisionInfo&) override { DestroyTerrainActivity(); }
    void HandleCollision(const CollisionInfo& collision) override;
    void DestroyTerrainActivity() override;

private:
    void Ricochet(float angle);
    void End(bool isWithCrater);

    int _currentTurnCount = 0;
};

}
