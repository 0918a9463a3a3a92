#include "battle/weapons/kinds/rollers/BuzzSaw.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BuzzSaw)

void BuzzSaw::CollisionActivity(const CollisionInfo& collision) {
    HeavyRoller::CollisionActivity(collision);
    if (!collision.tank || std::ranges::count(damagetTanks, collision.tank))
        return;
    PlayEffect(WeaponEffectType::OnHit, collision.tank->GetCenterPoint());
    Hit(collision.tank);
    damagetTanks.push_back(collision.tank);
}

}
