#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that hops straight up and down. Each explosion digs a hole with a flat floor. The first
/// landing causes two explosions, the second one, the third two again, and so on: every second landing on the
/// ground counts as the moment at which the projectile leaves the ground, since its hole has removed the
/// ground around it.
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
