#include "battle/tanks/TankShieldBarrier.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(TankShieldBarrier)

void TankShieldBarrier::ApplyDamage(int damage) {
    ShieldBarrierHealthPointsProtection -= damage;
    if (ShieldBarrierHealthPointsProtection > 0)
        return;
    if (OwnerTank)
        OwnerTank->tankShieldBarrier = nullptr;
    EffectsOnTerrainManager::Instance().RemoveShieldBarrier(*this);
}

}
