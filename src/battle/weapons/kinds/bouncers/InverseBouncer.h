#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Jumps through the hill as if it were the sea, and bursts whenever it dives in or has come out. If there is
/// an enemy on the side to which it was fired, it stays close to him.
class InverseBouncer : public WeaponGeneral {
    FIELDS(InverseBouncer, WeaponGeneral, levelSettings)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, bounceCount)

        int bounceCount = 2;  ///< Blasts after the first one.
    };
    std::vector<LevelSettings> levelSettings = {{}};

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    bool IsInTerrain() const;
    void ActivateCollision();

    bool _isToRight = false;
    Ref<Tank> _enemyTank;  // Null if it does not steer.
    int _currentBounceCount = 0;
};

}
