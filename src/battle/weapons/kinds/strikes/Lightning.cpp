#include "battle/weapons/kinds/strikes/Lightning.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

COMPONENT(Lightning)

void Lightning::AirStrikeActivity() {
    if (std::exchange(IsDisablePhysic, true))
        return;
    StartRoutIndex = GetGround().GetRoutIndex(GetPosition().x + GetGround().GetSpacing() / 2);
    ShowIdleEffect(idleEffectRoot ? *idleEffectRoot : GetOwner());
    Run(CreateWeaponRoutine());
}

// Each bolt is drawn, also one that strikes beside the ground, where nobody sees it.
Task<> Lightning::CreateWeaponRoutine() {
    co_await Wait(markActionDelay);
    const TerrainBase& ground = GetGround();
    for (int i = 0; fallWeaponTemplate && i < fallItemCount; ++i) {
        const int way = GetLevel().GetRandom().Next(-spawnPointcountForRandom, spawnPointcountForRandom);
        const int index = StartRoutIndex + (IsMirrored() ? -way : way);
        if (index >= 2 && index < ground.GetSurfaceCount()) {
            const Vec2 point = ground.startTerrainPoints[std::size_t(index + 1)] +
                               ground.GetTransform().GetWorldPosition().GetFlat();
            Emit(*fallWeaponTemplate, Vec3::From(point + Vec2{0, spawnOffsetY}, GetPosition().z), i + 1)
                .ChangeMoveParametrs(velocityAngleForEmitedObject, 0, velocityRatioForEmitedObject);
        }
        co_await Wait(0.4f * delayBetweenDivide);
    }
    co_await Wait(0.5f * markDestroyDelay);
    SetNeedDestroy();
}

}
