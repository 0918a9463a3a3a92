/*
 * Replaces the landed projectile with a tornado that starts a little farther from the owner.
 */
#include "battle/weapons/kinds/rollers/Tornado.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/kinds/rollers/TornadoEmpty.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Tornado)

void Tornado::PhysicActivity() {
    constexpr int Margin = 5;
    WeaponGeneral::PhysicActivity();
    // With an offset of 2, landing at point 100 gives 98 left of the owner and otherwise 102.
    // Point 3 on the left would give 1 and is raised to 5.
    const int index = std::clamp(GetRoutIndex() + (IsLeftOfOwner() ? -startSpawnOffset : startSpawnOffset),
                                 Margin, GetGround().GetSurfaceCount() - Margin);
    if (tornadoTemplate)
        Emit(*tornadoTemplate, GetPositionForTerrainIndex(index) + Vec3{0, TORNADO_INSTANTIATE_OFFSET, 0}, 1);
    SetNeedDestroy();
}

}
