/*
 * Lets a HeavyRoller go on after it meets a tank. The base collision handling still runs, but the
 * two tank hooks that it calls are empty here, so CollisionActivity does the hit itself.
 */
#include "battle/weapons/kinds/rollers/BuzzSaw.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/flight/CollisionInfo.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BuzzSaw)

void BuzzSaw::ExplosionActions() {
    HeavyRoller::ExplosionActions();
    PlayAudio(WeaponSoundType::OnExplosion);
}

void BuzzSaw::BeforeDestroyActions() {
    HeavyRoller::BeforeDestroyActions();
    if (additionalEffect)
        WeaponEffect::MoveEffectAndDestroy(*additionalEffect);
}

void BuzzSaw::CollisionActivity(const CollisionInfo& collision) {
    HeavyRoller::CollisionActivity(collision);
    // The list isn't cleared when the saw moves on, so a tank that touches it for many updates is
    // hit once.
    if (!collision.tank || std::ranges::count(damagetTanks, collision.tank))
        return;
    PlayEffect(WeaponEffectType::OnHit, collision.tank->GetTransform().GetWorldPosition());
    Hit(collision.tank);
    damagetTanks.push_back(collision.tank);
}

}
