/*
 * Completes the damage settings of a projectile, patch or mine and hands them to the level, as an
 * explosion or as a hit on one tank. Both ways call InitializeWeapon first, because the position
 * and the owner are known only at that moment, and then read the result back with GetDamageInfo.
 */
#include "battle/weapons/base/WeaponDamage.h"

#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "battle/weapons/base/Mine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "battle/weapons/base/WeaponSound.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "foundation/audio/SoundManager.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(WeaponDamage)

namespace {

constexpr float ShakeSeconds = 0.5f;
constexpr float TankSize = 300;  // Distance from the middle of a tank to its outline.

float GetMaxForce(const DamageInfo& explosion) {
    // Chosen so that a tank whose outline touches the centre gets full strength. A radius of 400
    // gives 1 - 300 / 400 = 0.25; a radius of 600 or more gives 0.5.
    return explosion.maxForce > 0 ? explosion.maxForce
                                  : std::clamp(1 - TankSize / explosion.radius, 0.05f, 0.5f);
}

}

void WeaponDamage::InitializeWeapon() {
    DamageInfo info = GetDamageInfo();
    info.position = GetTransform().GetWorldPosition();
    if (const auto* weapon = GetOwner().Find<WeaponGeneral>()) {
        info.position = weapon->GetCollidePosition();
        info.weaponType = weapon->weaponType;
        info.ownerTank = weapon->tankOwner;
        info.terrainDestroyRadius = weapon->terrainDestroyRadius;
    }
    if (const auto* effect = GetOwner().Find<EffectOnTerrain>()) {
        info.weaponType = effect->weaponType;
        info.ownerTank = effect->OwnerTank;
    }
    // A patch or mine replaces the type and the owner, but keeps a position and radius taken from
    // a projectile.
    if (const auto* mine = GetOwner().Find<Mine>()) {
        info.weaponType = mine->weaponType;
        info.ownerTank = mine->tankOwner;
    }
    SetDamageInfo(info);
}

void WeaponDamage::Explode(bool isWithShake, bool isWithTaptic) {
    Level* level = LevelManager::Instance().GetLevel();
    if (!isExplosion || !level)
        return;
    InitializeWeapon();
    const DamageInfo info = GetDamageInfo();
    level->Explode(info, {.weapon = GetOwner().Find<WeaponGeneral>(), .mine = GetOwner().Find<Mine>()});
    // Listeners are told after the level has handled the explosion.
    OnExplosion();
    if (isWithShake)
        CameraController::Instance().ApplyShakeWithDuration(ShakeSeconds, info.explosionDamage / SCALE,
                                                            isWithTaptic, info.cameraShakeType);
    const auto* sound = GetOwner().Find<WeaponSound>();
    const std::string key =
        sound ? sound->SoundKeyForWeaponSoundType(WeaponSoundType::OnExplosion, info.weaponType) : "";
    if (!key.empty())
        SoundManager::Instance().PlayAudioWithKey(key, info.position);
}

void WeaponDamage::Hit(Tank& damagedTank) {
    Level* level = LevelManager::Instance().GetLevel();
    if (!isHit || !level)
        return;
    InitializeWeapon();
    level->ApplyHit(damagedTank, GetDamageInfo(), {.weapon = GetOwner().Find<WeaponGeneral>()});
}

// Expects a radius above 0. With a radius of 400 and a maximum of 0.25, a distance of 200 gives a
// share of 0.5, which is cut to 0.25 and returns 1. A distance of 350 gives 0.125 / 0.25 = 0.5.
float WeaponDamage::AddExplodeForce(const Vec3& position, const DamageInfo& explosion) {
    const float distance = (position - explosion.position).GetLength();
    const float share = (explosion.radius - distance) / explosion.radius;
    const float most = GetMaxForce(explosion);
    return std::min(share, most) / most;
}

}
