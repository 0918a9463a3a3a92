#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Ricochets between cushions that nobody sees, through soil and all, until it touches a tank or has had
/// enough.
class RampageEmpty : public WeaponGeneral {
    FIELDS(RampageEmpty, WeaponGeneral, turnCount, leftTerrainBorder, rightTerrainBorder, downTerrainBorder,
           upTerrainBorder)

public:
    int turnCount = 10;

    // The cushions, as seen from where it begins.
    float leftTerrainBorder = -900;
    float rightTerrainBorder = 900;
    float downTerrainBorder = -300;
    float upTerrainBorder = 600;

    void UpdateWeapon(float deltaTime) override;
    void StartCollision(const CollisionInfo&) override {}
    void DestroyTerrainActivity() override;

private:
    void Ricochet(float angle);

    int _currentTurnCount = 0;
};

}
