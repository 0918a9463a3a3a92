#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that hops straight up and down and digs a hole with a flat floor. It explodes twice at its
/// first landing, once at the second, twice at the third, and so on.
class Unicorn : public WeaponGeneral {
    FIELDS(Unicorn, WeaponGeneral, craterDepth, velocityRatioOnStartBounce, bounceDamping, levelSettings)

public:
    Unicorn() { actionType = WeaponActionType::Bounces; }

    struct LevelSettings {
        FIELDS(LevelSettings, void, bounceCount)
        int bounceCount = 3;  ///< Number of explosions.
    };

    std::vector<LevelSettings> levelSettings = {{}};
    float craterDepth = 260;
    float velocityRatioOnStartBounce = 0.35f;  ///< Speed of the first hop as a share of the highest speed.
    float bounceDamping = 0.9f;                ///< Share of the speed that is left after each explosion.

    void HandleCollision(const CollisionInfo& collision) override { StartCollision(collision); }
    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;
    void ExplosionActions() override;

private:
    bool IsLastBounce() const { return _currentBounce >= AtLevel(levelSettings).bounceCount - 1; }
    void DestroyTerrain();

    int _currentBounce = 0;
};

}
