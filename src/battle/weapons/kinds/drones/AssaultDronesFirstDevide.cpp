/*
 * Leads a drone through its attack. Dividing starts the barrel's swing and removes the parent
 * weapon, and an emitted AssaultDronesInBarrel gets a link back to its drone. Through that link
 * the weapon later calls WeaponInBarrelOnDivideFinish(), which sends the drone up or down. A
 * collision ends the drone, and so does reaching activateHeight above its start.
 */
#include "battle/weapons/kinds/drones/AssaultDronesFirstDevide.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/kinds/drones/AssaultDronesInBarrel.h"

#include <cmath>

namespace GameFlow {

COMPONENT(AssaultDronesFirstDevide)

void AssaultDronesFirstDevide::StartMovingAction() {
    SetPosition(GetPosition() + Vec3{spawnOffsetX, 0, 0});
    WeaponGeneralCollision::StartMovingAction();
    if (idleEffectRoot)
        PlayEffectOn(*idleEffectRoot, WeaponEffectType::IdleEffect);
    PlayAudioEverywhere(WeaponSoundType::IdleSound);
}

void AssaultDronesFirstDevide::UpdateWeapon(float deltaTime) {
    WeaponGeneralCollision::UpdateWeapon(deltaTime);
    if (GetPosition().y >= GetStartPosition().y + activateHeight)
        SetNeedDestroy();
}

void AssaultDronesFirstDevide::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneralCollision::CollisionActivity(collision);
    PlayEffect(WeaponEffectType::OnExplosion);
    SetNeedDestroy();
}

void AssaultDronesFirstDevide::DivideExplosionActivity() {
    WeaponGeneralCollision::DivideExplosionActivity();
    // The swing runs on its own for actionDuration, and nothing here waits for its end.
    Run(Sweep());
    if (ParentWeapon)
        ParentWeapon->SetNeedDestroy();
}

void AssaultDronesFirstDevide::ChildEmitAction(WeaponGeneral& child) {
    // The weapon needs this link both to sit in the barrel and to report that it has finished.
    if (auto* weapon = child.As<AssaultDronesInBarrel>())
        weapon->ParentAssaultDrone = this;
}

Task<> AssaultDronesFirstDevide::Sweep() {
    return Animate(
        actionDuration,
        [this](float share) {
            // Goes from 0 up to 1 at half time and back to 0. With startAngle -90 and spreadAngle
            // 24, the barrel turns from -102 to -78 and back to -102.
            const float there = 1 - std::abs(2 * share - 1);
            barrel->transform.SetWorldRotation(startAngle + spreadAngle * (there - 0.5f));
        });
}

void AssaultDronesFirstDevide::WeaponInBarrelOnDivideFinish() {
    constexpr float RisingAcceleration = 20;
    constexpr float DivingAcceleration = 10;
    StopAudio(WeaponSoundType::IdleSound);
    IsDisablePhysic = false;
    // From level 4 on the drone dives at -90, straight down. Below that it climbs at 90 until
    // UpdateWeapon() removes it.
    if (GetWeaponLevel() >= 4)
        return ChangeMoveParametrs(-90, GetVelocity(), 0, DivingAcceleration);
    ChangeMoveParametrs(90, GetVelocity(), 0, RisingAcceleration);
    if (rotatingPart)
        rotatingPart->transform.SetRotation(-90);
}

}
