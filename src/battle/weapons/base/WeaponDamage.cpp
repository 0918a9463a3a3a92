#include "battle/weapons/base/WeaponDamage.h"

#include "battle/Level.h"
#include "battle/weapons/base/Mine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(WeaponDamage)

namespace {

constexpr float Scale = 10;  // Health points for one unit of damage.

}

void WeaponDamage::Explode() {
    if (isExplosion)
        LevelManager::Instance().GetLevel()->Explode(
            Complete(), {.weapon = GetOwner().Find<WeaponGeneral>(), .mine = GetOwner().Find<Mine>()});
}

void WeaponDamage::Hit(Tank& damagedTank) {
    if (isHit)
        LevelManager::Instance().GetLevel()->ApplyHit(damagedTank, Complete(),
                                                      {.weapon = GetOwner().Find<WeaponGeneral>()});
}

DamageInfo WeaponDamage::Complete() const {
    DamageInfo info = damageInfo;
    info.explosionDamage *= Scale;
    info.hitDamage *= Scale;
    info.position = GetTransform().GetWorldPosition();
    if (const auto* weapon = GetOwner().Find<WeaponGeneral>()) {
        info.weaponType = weapon->weaponType;
        info.ownerTank = weapon->tankOwner;
    }
    return info;
}

float WeaponDamage::AddExplodeForce(const Vec3& position, const DamageInfo& explosion) {
    const float distance = (position - explosion.position).GetLength();
    const float share = (explosion.radius - distance) / explosion.radius;
    return std::min(share, explosion.maxForce) / explosion.maxForce;
}

}
