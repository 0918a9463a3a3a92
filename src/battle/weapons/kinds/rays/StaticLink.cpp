#include "battle/weapons/kinds/rays/StaticLink.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/EmissionTile.h"
#include <algorithm>

namespace GameFlow {

COMPONENT(StaticLink)

void StaticLink::CollisionActivity(const CollisionInfo& collision) {
    if (std::exchange(IsDisablePhysic, true))
        return;
    ExplosionActions();
    IncreaseDecreaseTerrain();
    Vanish();
    const Ref<Tank> first =
        collision.tank ? collision.tank : Ref<Tank>(FindNearestEnemy(staticLinkActivationRadius));
    if (first)
        Run(Shock(MakeChain(first)));
    else
        SetNeedDestroy();
}

// The nearest first, and back again if it can.
std::vector<Ref<Tank>> StaticLink::MakeChain(const Ref<Tank>& first) const {
    std::vector<Ref<Tank>> chain = {first};
    if (GetWeaponLevel() < 2)
        return chain;
    for (const Ref<Tank>& tank : GetAliveEnemies())
        if (tank != first)
            chain.push_back(tank);
    std::ranges::sort(chain, {}, [this](const Ref<Tank>& tank) {
        return (tank->GetCenterPoint() - GetPosition()).GetFlat().GetLength();
    });
    if (GetWeaponLevel() >= 4)
        for (int i = int(chain.size()) - 2; i >= 0; --i)
            chain.push_back(chain[std::size_t(i)]);
    return chain;
}

Task<> StaticLink::Shock(std::vector<Ref<Tank>> chain) {
    PlayEffect(WeaponEffectType::OnExplosion, chain.front()->GetCenterPoint());
    Hit(chain.front());
    for (std::size_t i = 1; i < chain.size(); ++i) {
        co_await Wait(0.4f * delayBetweenShocks);
        if (!chain[i - 1] || !chain[i])
            break;
        const Vec3 from = chain[i - 1]->GetCenterPoint();
        const Vec3 to = chain[i]->GetCenterPoint();
        if ((to - from).GetLength() >= staticLinkDistanceHit)
            break;
        DrawLink(from, to);
        PlayEffect(WeaponEffectType::OnExplosion, to);
        Hit(chain[i]);
    }
    co_await Wait(0.4f * railGunTime);
    SetNeedDestroy();
}

void StaticLink::DrawLink(const Vec3& from, const Vec3& to) const {
    EmissionTile* beam = GetEmissionTile();
    if (!beam)
        return;
    const Vec2 way = (to - from).GetFlat();
    beam->Emit(*GetGround().effectsRoot, from, way.GetLength(), way.GetAngle());
}

}
