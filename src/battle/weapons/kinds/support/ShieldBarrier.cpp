#include "battle/weapons/kinds/support/ShieldBarrier.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include <algorithm>

namespace GameFlow {

COMPONENT(ShieldBarrier)

void ShieldBarrier::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    SetNeedDestroy();
    if (!tankOwner->tankShieldBarrier)
        tankOwner->tankShieldBarrier =
            Instantiate(*tankShieldBarrierTemplate, tankOwner->GetOwner(), tankOwner->GetCenterPoint());
    TankShieldBarrier& barrier = *tankOwner->tankShieldBarrier;
    std::vector<Ref<TankShieldBarrier>>& all = EffectsOnTerrainManager::Instance().tankShieldBarriers;
    if (!std::ranges::count(all, Ref<TankShieldBarrier>(barrier)))
        all.push_back(barrier);
    barrier.SetShieldBarrier(*tankOwner, GetLevel().GetRoundNumber(), AtLevel(roundCount),
                             AtLevel(shieldBarrierHealthPointsProtection), barrierRadius, GetWeaponLevel());
}

}
