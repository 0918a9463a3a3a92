#include "battle/weapons/kinds/splitters/SweetBomb.h"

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
    const auto& sweets = GetEmittedObjects();
    const float turn = 360 / float(std::max(int(sweets.size()) - 1, 1)) * (IsFlyingLeft() ? -1.0f : 1.0f);
    for (int i = 0; i < int(sweets.size()); ++i) {
        const float distance = startSpawnDistance + spawnDistanceDelta * float(i);
        const Vec2 offset = Vec2{distance, 0}.GetRotated(startSpawnAngle + turn * float(i));
        Emit(*sweets[std::size_t(i)], GetPosition() + Vec3::From(offset), i + 1).IsDisablePhysic = true;
        co_await Wait(spawnTimeDelta);
    }
    if (GetWeaponLevel() >= LEVEL_WITH_EXPLOSION)
        ExplosionActions();
    SetNeedDestroy();
}

}
