#include "battle/weapons/base/LightningDamage.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

COMPONENT(LightningDamage)

void LightningDamage::Explode(bool isWithShake, bool) {
    const DamageInfo info = GetDamageInfo();
    std::vector<Vec3> reached;
    for (const Ref<Tank>& tank : LevelManager::Instance().GetLevel()->tanks) {
        const Vec3 place = tank ? tank->GetTransform().GetWorldPosition() : Vec3{};
        if (tank && tank->IsAlive() && (place - info.position).GetLength() < info.radius)
            reached.push_back(place);
    }
    WeaponDamage::Explode(isWithShake, true);
    if (auto* weapon = GetOwner().Find<WeaponGeneral>(); weapon && isExplosion)
        for (const Vec3& place : reached)
            weapon->PlayEffect(WeaponEffectType::OnExplosion, place);
}

}
