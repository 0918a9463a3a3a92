/*
 * Waits a random time after landing, by default 0.5 to 1 second, then explodes, digs and ends.
 */
#include "battle/weapons/kinds/shells/Needler.h"

#include "battle/Level.h"

namespace GameFlow {

COMPONENT(Needler)

void Needler::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    Later(GetLevel().RandomFloat(explosionStartDelay, explosionEndDelay), [this] {
        ExplosionActions();
        IncreaseDecreaseTerrain();
        SetNeedDestroy();
    });
}

}
