#include "battle/weapons/kinds/ground/BlizzardEmpty.h"

#include "battle/Level.h"
#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

COMPONENT(BlizzardEmpty)

void BlizzardEmpty::CollisionActivity(const CollisionInfo& collision) {
    Napalm::CollisionActivity(collision);
    GetLevel().Freeze(GetWeaponDamage()->GetDamageInfo(), FreezeType::CantMove);
}

}
