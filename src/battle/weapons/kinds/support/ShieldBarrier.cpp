#include "battle/weapons/kinds/support/ShieldBarrier.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankShieldBarrier.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ShieldBarrier)

void ShieldBarrier::SetLevelValues(int rounds, float radius, int protection) {
    _roundCount = rounds;
    _barrierRadius = radius;
    _shieldBarrierHealthPointsProtection = protection;
}

void ShieldBarrier::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    switch (GetWeaponLevel()) {
        case 1:
            return SetLevelValues(firstLevelRoundCount, firstLevelBarrierRadius,
                                  firstLevelShieldBarrierHealthPointsProtection);
        case 2:
            return SetLevelValues(secondLevelRoundCount, secondLevelBarrierRadius,
                                  secondLevelShieldBarrierHealthPointsProtection);
        case 3:
            return SetLevelValues(thirdLevelRoundCount, thirdLevelBarrierRadius,
                                  thirdLevelShieldBarrierHealthPointsProtection);
        case 4:
            return SetLevelValues(fourthLevelRoundCount, fourthLevelBarrierRadius,
                                  fourthLevelShieldBarrierHealthPointsProtection);
        default:
            return SetLevelValues(fiveLevelRoundCount, fiveLevelBarrierRadius,
                                  fiveLevelShieldBarrierHealthPointsProtection);
    }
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
