#pragma once

#include "battle/weapons/kinds/bouncers/MegaDigger.h"

namespace GameFlow {

/// Every landing is a square hole, and the last one shakes the house.
class Unicorn : public MegaDigger {
    FIELDS(Unicorn, MegaDigger, craterDepth, levelSettings)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, bounceCount)

        int bounceCount = 3;  ///< Landings.
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float craterDepth = 260;

    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void ExplosionActions() override;

private:
    void DestroyTerrain();
};

}
