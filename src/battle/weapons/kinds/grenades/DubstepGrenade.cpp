/*
 * Bounces while it can, then runs a timed series of explosions whose number depends on the
 * weapon's level.
 */
#include "battle/weapons/kinds/grenades/DubstepGrenade.h"

namespace GameFlow {

COMPONENT(DubstepGrenade)

void DubstepGrenade::WeaponLevelActivity() {
    Bounce::WeaponLevelActivity();
    _explosionsCount = AtLevel(levelSetting).explosionsCount;
}

void DubstepGrenade::BounceActivity() {
    if (CanBounce())
        Reflect();
    else
        PhysicActivity();
}

void DubstepGrenade::PhysicActivity() {
    Bounce::PhysicActivity();
    Run(ExplodeInRhythm());
}

Task<> DubstepGrenade::ExplodeInRhythm() {
    for (std::size_t i = 0; i < std::size_t(_explosionsCount); ++i) {
        // Both lists need at least _explosionsCount entries, 4 by default, because at() throws
        // beyond the end.
        PlayEffect(effects.at(i));
        co_await Wait(timeDeltas.at(i));
        ExplosionActions();
    }
    // The terrain changes once, after the last explosion, and not with each one.
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

}
