#include "battle/weapons/kinds/rollers/Tornado.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/kinds/rollers/TornadoEmpty.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Tornado)

void Tornado::PhysicActivity() {
    constexpr int Margin = 5;
    WeaponGeneral::PhysicActivity();
    const TerrainBase& ground = GetGround();
    const float margin = Margin * ground.GetSpacing();
    const float offset = float(IsLeftOfOwner() ? -startSpawnOffset : startSpawnOffset) * ground.GetSpacing();
    const float x =
        std::clamp(GetPosition().x + offset, ground.leftBorder + margin, ground.rightBorder - margin);
    if (tornadoTemplate)
        Emit(*tornadoTemplate, GetSurfacePosition(x) + Vec3{0, TORNADO_INSTANTIATE_OFFSET, 0}, 1);
    SetNeedDestroy();
}

}
