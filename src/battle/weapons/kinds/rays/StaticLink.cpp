/*
 * Explodes on collision, then sends a spark along a chain of tanks. CollisionActivity picks the
 * first tank and stores the chain in _tanksForHit; PhysicActivity starts Shock, which walks
 * through that list with pauses and ends the weapon. The first entry is only the starting point of
 * the spark, so Shock hits the tanks from the second entry on.
 */
#include "battle/weapons/kinds/rays/StaticLink.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/EmissionTile.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/flight/CollisionInfo.h"

#include "battle/Level.h"
#include <algorithm>

namespace GameFlow {

COMPONENT(StaticLink)

void StaticLink::CollisionActivity(const CollisionInfo& collision) {
    ExplosionActions();
    const Ref<Tank> hitedTank = collision.tank ? collision.tank : FindFirstLink();
    PlayEffect(WeaponEffectType::OnCollision, GetCollidePosition());
    if (!hitedTank)
        return SetNeedDestroy();
    // The chain must be stored before the activation, because Shock reads it.
    _tanksForHit = MakeChain(hitedTank);
    Activate(WeaponActivationType::Collision, &collision);
}

float StaticLink::GetDistanceTo(const Ref<Tank>& tank) const {
    return (tank->GetTransform().GetWorldPosition() - GetPosition()).GetFlat().GetLength();
}

Ref<Tank> StaticLink::FindFirstLink() const {
    Ref<Tank> nearest;
    // The limit is the activation radius at first and then the distance of the best tank so far. A
    // tank exactly at the radius doesn't count, and without a tank in reach the result is null.
    for (const Ref<Tank>& tank : GetAliveEnemies())
        if (GetDistanceTo(tank) < (nearest ? GetDistanceTo(nearest) : staticLinkActivationRadius))
            nearest = tank;
    return nearest;
}

// The spark reaches the nearest enemy first. It also jumps to dead tanks.
std::vector<Ref<Tank>> StaticLink::MakeChain(const Ref<Tank>& hitedTank) const {
    std::vector<Ref<Tank>> chain = {hitedTank};
    for (const Ref<Tank>& tank : GetLevel().GetEnemyTeam())
        if (tank && tank != hitedTank)
            chain.push_back(tank);
    std::ranges::stable_sort(chain, {}, [this](const Ref<Tank>& tank) { return GetDistanceTo(tank); });
    if (GetWeaponLevel() < 2)
        chain.resize(1);
    // Adds the way back without repeating the last tank: A, B, C becomes A, B, C, B, A. The index
    // is signed because a chain of one tank starts the loop at -1 and adds nothing.
    if (GetWeaponLevel() >= 4)
        for (int i = int(chain.size()) - 2; i >= 0; --i)
            chain.push_back(chain[std::size_t(i)]);
    return chain;
}

void StaticLink::PhysicActivity() {
    IsDisablePhysic = true;
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    ClearTrail();
    Run(Shock());
}

Task<> StaticLink::Shock() {
    for (std::size_t i = 1; i < _tanksForHit.size(); ++i) {
        co_await Wait(0.4f * delayBetweenShocks);
        const Ref<Tank>& from = _tanksForHit[i - 1];
        const Ref<Tank>& to = _tanksForHit[i];
        // Checked after the wait, because tanks may have moved or vanished by then. A gap ends the
        // whole spark; it doesn't skip to the next tank.
        if (!from || !to ||
            (to->GetTransform().GetWorldPosition() - from->GetTransform().GetWorldPosition()).GetLength() >=
                staticLinkDistanceHit)
            break;
        Hit(to);
        DrawLink(*from, *to);
    }
    co_await Wait(0.4f * railGunTime);
    SetNeedDestroy();
}

void StaticLink::DrawLink(const Tank& from, const Tank& to) const {
    const Vec3 start = from.GetTransform().GetWorldPosition();
    const Vec3 end = to.GetTransform().GetWorldPosition();
    if (EmissionTile* beam = GetEmissionTile())
        beam->Emit(*GetGround().effectsRoot, start, (end - start).GetLength(),
                   (to.GetCenterPoint() - start).GetFlat().GetAngle());
    PlayEffect(WeaponEffectType::OnExplosion, end);
}

}
