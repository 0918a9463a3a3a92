#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that jumps through the hill as if it were water. It explodes whenever it dives in or comes
/// out. If it was fired towards the nearest enemy, it stays close to that enemy.
class InverseBouncer : public WeaponGeneral {
    FIELDS(InverseBouncer, WeaponGeneral, levelSettings)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, bounceCount)

        int bounceCount = 2;  ///< Number of explosions after the first one.
    };
    std::vector<LevelSettings> levelSettings = {{}};

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    bool IsInTerrain() const;
    void ActivateCollision();

    bool _isToRight = false;
    Ref<Tank> _enemyTank;  // The enemy to which the projectile turns back. Null if there is none.
    int _currentBounceCount = 0;
};

}
