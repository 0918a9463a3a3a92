#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A grenade that comes to rest and then explodes several times in its own rhythm.
class DubstepGrenade : public Bounce {
    FIELDS(DubstepGrenade, Bounce, levelSetting, timeDeltas, effects)

public:
    struct ExplosionsCountOnLevel {
        FIELDS(ExplosionsCountOnLevel, void, explosionsCount)
        int explosionsCount = 4;
    };

    std::vector<ExplosionsCountOnLevel> levelSetting = {{}};
    std::vector<float> timeDeltas;  ///< Seconds before the first explosion, before the second, and so on.
    std::vector<WeaponEffectType> effects;  ///< The effects before the explosions, in the same order.

    void WeaponLevelActivity() override;
    void BounceActivity() override;
    void PhysicActivity() override;

private:
    Task<> ExplodeInRhythm();

    int _explosionsCount = 0;
};

}
