/*
 * Lets the base class handle the explosion, and then plays the explosion effect at each living
 * tank closer than the damage radius.
 */
#include "battle/weapons/base/LightningDamage.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

COMPONENT(LightningDamage)

void LightningDamage::Explode(bool isWithShake, bool) {
    WeaponDamage::Explode(isWithShake, true);
    const auto* weapon = GetOwner().Find<WeaponGeneral>();
    if (!weapon || !isExplosion)
        return;
    const DamageInfo info = GetDamageInfo();
    for (const Ref<Tank>& tank : LevelManager::Instance().GetLevel()->tanks) {
        // The list can hold empty references. The zero vector only stands in for them, since the
        // next line tests the tank again.
        const Vec3 place = tank ? tank->GetTransform().GetWorldPosition() : Vec3{};
        if (tank && tank->IsAlive() && (place - info.position).GetLength() < info.radius)
            weapon->PlayEffect(WeaponEffectType::OnExplosion, place);
    }
}

}
