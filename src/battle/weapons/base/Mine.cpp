#include "battle/weapons/base/Mine.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/weapons/base/WeaponDamage.h"

namespace GameFlow {

COMPONENT(Mine)

void Mine::OnCreate() {
    EffectsOnTerrainManager::Instance().minesOnTerrain.push_back(*this);
}

void Mine::ExplodeMine() {
    if (WeaponDamage* damage = GetOwner().Find<WeaponDamage>())
        damage->Explode();
    Run(After(0.5, [this] { GetOwner().Destroy(); }));
}

}
