#include "battle/weapons/kinds/rays/StaticLink.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/EmissionTile.h"
#include "battle/weapons/base/WeaponEffectType.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(StaticLink)

void StaticLink::CollisionActivity(const CollisionInfo& collision) {
    if (IsDisablePhysic)
        return;
    ExplosionActions();
    IncreaseDecreaseTerrain();
    PlayEffect(WeaponEffectType::OnCollision, GetCollidePosition());
    const Ref<Tank> hitedTank =
        collision.tank ? collision.tank : Ref<Tank>(FindNearestEnemy(staticLinkActivationRadius));
    if (!hitedTank)
        return SetNeedDestroy();
    _tanksForHit = MakeChain(hitedTank);
    Activate(WeaponActivationType::Collision, &collision);
}

// The nearest first, and back again if it can.
std::vector<Ref<Tank>> StaticLink::MakeChain(const Ref<Tank>& hitedTank) const {
    std::vector<Ref<Tank>> chain = {hitedTank};
    if (GetWeaponLevel() < 2)
        return chain;
    for (const Ref<Tank>& tank : GetAliveEnemies())
        if (tank != hitedTank)
            chain.push_back(tank);
    std::ranges::sort(chain, {}, [this](const Ref<Tank>& tank) {
        return (tank->GetCenterPoint() - GetPosition()).GetFlat().GetLength();
    });
    if (GetWeaponLevel() >= 4)
        for (int i = int(chain.size()) - 2; i >= 0; --i)
            chain.push_back(chain[std::size_t(i)]);
    return chain;
}

void StaticLink::PhysicActivity() {
    IsDisablePhysic = true;
    Vanish();
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    Run(Shock());
}

Task<> StaticLink::Shock() {
    for (std::size_t i = 1; i < _tanksForHit.size(); ++i) {
        co_await Wait(0.4f * delayBetweenShocks);
        const Ref<Tank>& from = _tanksForHit[i - 1];
        const Ref<Tank>& to = _tanksForHit[i];
        if (!from || !to ||
            (to->GetCenterPoint() - from->GetCenterPoint()).GetLength() >= staticLinkDistanceHit)
            break;
        DrawLink(from->GetCenterPoint(), to->GetCenterPoint());
        Hit(to);
    }
    co_await Wait(0.4f * railGunTime);
    SetNeedDestroy();
}

void StaticLink::DrawLink(const Vec3& from, const Vec3& to) const {
    PlayEffect(WeaponEffectType::OnExplosion, to);
    EmissionTile* beam = GetEmissionTile();
    if (!beam)
        return;
    const Vec2 way = (to - from).GetFlat();
    beam->Emit(*GetGround().effectsRoot, from, way.GetLength(), way.GetAngle());
}

}
