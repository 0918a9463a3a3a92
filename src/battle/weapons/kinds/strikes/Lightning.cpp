/*
 * Replaces Mark's row of falling projectiles with a coroutine that emits bolts one by one at
 * random surface points near the landing place. The coroutine also ends the projectile, since
 * Mark's own AirStrikeActivity isn't called.
 */
#include "battle/weapons/kinds/strikes/Lightning.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

COMPONENT(Lightning)

void Lightning::AirStrikeActivity() {
    IsDisablePhysic = true;
    // Has to be set before the coroutine runs, which counts each bolt's place from here.
    StartRoutIndex = GetRoutIndex();
    ShowIdleEffect(idleEffectRoot ? *idleEffectRoot : GetOwner());
    Run(CreateWeaponRoutine());
}

// A bolt that would strike beyond the ends of the ground isn't shown, but counts as one of the bolts.
Task<> Lightning::CreateWeaponRoutine() {
    co_await Wait(markActionDelay);
    // Without a template the loop ends at once, but the projectile still disappears after the last
    // wait.
    for (int i = 0; fallWeaponTemplate && i < fallItemCount; ++i) {
        const int index =
            StartRoutIndex + GetLevel().GetRandom().Next(-spawnPointcountForRandom, spawnPointcountForRandom);
        // From surface point 10, a random -15 gives -5, and this bolt is left out. Its random
        // number is already drawn by then, and its pause follows all the same.
        if (index >= 2 && index < GetGround().GetSurfaceCount())
            Emit(*fallWeaponTemplate, GetPositionForTerrainIndex(index) + Vec3{0, spawnOffsetY, 0}, i + 1)
                .ChangeMoveParametrs(velocityAngleForEmitedObject, 0, velocityRatioForEmitedObject);
        // The default of 0.8 gives a pause of 0.32 seconds.
        co_await Wait(0.4f * delayBetweenDivide);
    }
    co_await Wait(0.5f * markDestroyDelay);
    SetNeedDestroy();
}

void Lightning::SetEmittedWeaponInfo(WeaponGeneral& child) {
    child.tankOwner = tankOwner;
    child.weaponType = weaponType;
}

}
