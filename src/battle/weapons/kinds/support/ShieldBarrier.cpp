#include "battle/weapons/kinds/support/ShieldBarrier.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankShieldBarrier.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ShieldBarrier)

void ShieldBarrier::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    _roundCount = AtLevel(std::vector{firstLevelRoundCount, secondLevelRoundCount, thirdLevelRoundCount,
                                      fourthLevelRoundCount, fiveLevelRoundCount});
    _barrierRadius =
        AtLevel(std::vector{firstLevelBarrierRadius, secondLevelBarrierRadius, thirdLevelBarrierRadius,
                            fourthLevelBarrierRadius, fiveLevelBarrierRadius});
    _shieldBarrierHealthPointsProtection = AtLevel(std::vector{
        firstLevelShieldBarrierHealthPointsProtection, secondLevelShieldBarrierHealthPointsProtection,
        thirdLevelShieldBarrierHealthPointsProtection, fourthLevelShieldBarrierHealthPointsProtection,
        fiveLevelShieldBarrierHealthPointsProtection});
}

void ShieldBarrier::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    SetDefenseProtocolOnTank();
    SetNeedDestroy();
}

void ShieldBarrier::SetDefenseProtocolOnTank() const {
    Tank& tank = *tankOwner;
    if (!tank.tankShieldBarrier)
        tank.tankShieldBarrier =
            Instantiate(*tankShieldBarrierTemplate, tank.GetOwner(), tank.GetCenterPoint());
    TankShieldBarrier& barrier = *tank.tankShieldBarrier;
    std::vector<Ref<TankShieldBarrier>>& all = EffectsOnTerrainManager::Instance().tankShieldBarriers;
    if (!std::ranges::count(all, Ref<TankShieldBarrier>(barrier)))
        all.push_back(barrier);
    barrier.SetShieldBarrier(tank, GetLevel().GetRoundNumber(), _roundCount,
                             _shieldBarrierHealthPointsProtection, _barrierRadius, GetWeaponLevel());
}

}
