#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Hops on the spot. Every stamp is a square hole, and the last one shakes the house. Where a contact begins
/// it stamps twice, and once where one ends: on the ground that is every second landing.
class Unicorn : public WeaponGeneral {
    FIELDS(Unicorn, WeaponGeneral, craterDepth, velocityRatioOnStartBounce, bounceDamping, levelSettings)

public:
    Unicorn() { actionType = WeaponActionType::Bounces; }

    struct LevelSettings {
        FIELDS(LevelSettings, void, bounceCount)
        int bounceCount = 3;  ///< Stamps.
    };

    std::vector<LevelSettings> levelSettings = {{}};
    float craterDepth = 260;
    float velocityRatioOnStartBounce = 0.35f;  ///< Of its first hop, in shares of its highest speed,
    float bounceDamping = 0.9f;                ///< and what is left of that after each stamp.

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
