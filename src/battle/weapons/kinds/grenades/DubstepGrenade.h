#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// Comes to rest and plays a solo: one blast after another, in its own rhythm.
class DubstepGrenade : public Bounce {
    FIELDS(DubstepGrenade, Bounce, levelSetting, timeDeltas, effects)

public:
    struct ExplosionsCountOnLevel {
        FIELDS(ExplosionsCountOnLevel, void, explosionsCount)
        int explosionsCount = 4;
    };

    std::vector<ExplosionsCountOnLevel> levelSetting = {{}};
    std::vector<float> timeDeltas;          ///< Seconds before each blast,
    std::vector<WeaponEffectType> effects;  ///< and what is seen meanwhile.

    void WeaponLevelActivity() override;
    void BounceActivity() override;
    void PhysicActivity() override;

private:
    Task<> PlaySolo();

    int _explosionsCount = 0;
};

}
