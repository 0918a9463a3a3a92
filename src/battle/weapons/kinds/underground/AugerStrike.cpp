/*
 * Creates projectiles one after another at the height of the ground object, spread horizontally by
 * their index. AirStrikeActivity only starts the Strike task and puts the weapon to rest; the task
 * then does the work over time.
 */
#include "battle/weapons/kinds/underground/AugerStrike.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponFlyType.h"

namespace GameFlow {

COMPONENT(AugerStrike)

namespace {

constexpr float DelayScale = 0.4f;

}

void AugerStrike::AirStrikeActivity() {
    PlayMarkWeaponSound();
    Run(Strike());
    IsDisablePhysic = true;
    RestUntilEnd();
}

Task<> AugerStrike::Strike() {
    co_await Wait(markActionDelay * DelayScale);
    for (int i = 0; fallWeaponTemplate && i < fallItemCount; ++i) {
        // i is the order in time and index the place in the row, so the projectiles needn't appear
        // from one side to the other.
        const int index = GetRoutIndex(i, fallItemCount, indexMultiplier);
        if (WeaponGeneral* auger = CreateWeapon(*fallWeaponTemplate, index, i)) {
            auger->SetPosition({GetPositionForTerrainIndex(index).x,
                                GetGround().GetTransform().GetWorldPosition().y, GetPosition().z});
            auger->SetWeaponFlyType(WeaponFlyType::Direct);
        }
        // The default delay of 0.1 gives 0.1 * 0.4 = 0.04 seconds between two projectiles.
        co_await Wait(spawnChildWeaponDelay * DelayScale);
    }
}

}
