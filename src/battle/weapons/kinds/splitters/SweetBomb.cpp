/*
 * Places the pieces one by one from a coroutine while the projectile itself has vanished. It must
 * stay alive until the loop ends, because its position is the middle of the spiral.
 */
#include "battle/weapons/kinds/splitters/SweetBomb.h"

#include "battle/weapons/base/Emission.h"

#include "battle/weapons/base/Emission.h"
#include <algorithm>

namespace GameFlow {

COMPONENT(SweetBomb)

void SweetBomb::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    Run(SpawnExplosions());
}

Task<> SweetBomb::SpawnExplosions() {
    constexpr int LEVEL_WITH_EXPLOSION = 3;
    Vanish();
    const int count = int(GetEmittedObjects().size());
    // The pieces share one full turn: 5 pieces stand 360 / 4 = 90 degrees apart, at 90, 180, 270,
    // 360 and 450, so the last points the same way as the first but lies farther out. The lower
    // limit of 1 avoids a division by zero for a single piece.
    const float turn = 360 / float(std::max(count - 1, 1)) * (IsLeftOfOwner() ? -1.0f : 1.0f);
    for (int i = 0; i < count; ++i) {
        const float distance = startSpawnDistance + spawnDistanceDelta * float(i);
        const float angle = startSpawnAngle + turn * float(i);
        const Vec3 place = GetPosition() + Vec3::From(Vec2{distance, 0}.GetRotated(angle));
        // Every piece comes from the first template; the list of emitted objects gives just the
        // count.
        WeaponGeneral& sweet =
            Emit(*GetEmission()->emittedObjectsTemplates.front().spawnWeapon, place, i + 1);
        sweet.IsDisablePhysic = true;
        sweet.SetStartMoveParametrs(angle, 0, 0, 0);
        co_await Wait(spawnTimeDelta);
    }
    if (GetWeaponLevel() >= LEVEL_WITH_EXPLOSION)
        ExplosionActions();
    SetNeedDestroy();
}

}
