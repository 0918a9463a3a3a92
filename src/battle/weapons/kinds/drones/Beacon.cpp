/*
 * Settles where it lands, changes the terrain and divides after a delay. The landing also swaps
 * the picture and schedules the projectile's end after markDestroyDelay. From level 3 on,
 * AfterDivideAction() adds one more piece.
 */
#include "battle/weapons/kinds/drones/Beacon.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "engine/render/Sprite.h"

namespace GameFlow {

COMPONENT(Beacon)

void Beacon::CollisionActivity(const CollisionInfo& collision) {
    Activate(WeaponActivationType::Collision, &collision);
    PlayEffect(WeaponEffectType::OnCollision);
    RotateToNormal();
    Hit(collision.tank);
    if (auto* sprite = GetOwner().FindInChildren<Sprite>(); sprite && !newSpriteName.empty())
        sprite->SetDrawing(newSpriteName);
    Later(markDestroyDelay, [this] { SetNeedDestroy(); });
}

void Beacon::DivideExplosionActivity() {
    IncreaseDecreaseTerrain();
    IsDisablePhysic = true;
    // Only the dividing waits for markActionDelay. The terrain has already changed by then.
    Later(markActionDelay, [this] { Mark::DivideExplosionActivity(); });
}

void Beacon::AfterDivideAction() {
    if (GetWeaponLevel() < 3 || !thirdLevelAdditionalWeapon)
        return;
    // Continues the numbering of the pieces emitted so far: after 4 of them, the additional one
    // gets number 5.
    const int number = int(GetEmittedObjects().size()) + 1;
    Emit(*thirdLevelAdditionalWeapon, GetPosition() + Vec3{0, spawnOffsetY, 0}, number)
        .SetStartMoveParametrs(90, 0, 0, thirdLevelAdditionalWeaponVelocityRatioOnStart);
}

}
