/*
 * Puts a shield on the owner's tank as soon as the weapon starts to move, then asks for the
 * weapon's removal. The shield is an object of its own, known to the tank and to the shared list
 * in EffectsOnTerrainManager. The values for the weapon's level are chosen here and handed to the
 * shield in one call.
 */
#include "battle/weapons/kinds/support/ShieldBarrier.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankShieldBarrier.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ShieldBarrier)

void ShieldBarrier::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    SetDefenseProtocolOnTank();
    SetNeedDestroy();
}

void ShieldBarrier::SetDefenseProtocolOnTank() const {
    Tank& tank = *tankOwner;
    // A tank has one shield object at a time. A second use sets the existing one again instead of
    // creating another.
    if (!tank.tankShieldBarrier)
        tank.tankShieldBarrier =
            Instantiate(*tankShieldBarrierTemplate, tank.GetOwner(), tank.GetCenterPoint());
    TankShieldBarrier& barrier = *tank.tankShieldBarrier;
    std::vector<Ref<TankShieldBarrier>>& all = EffectsOnTerrainManager::Instance().tankShieldBarriers;
    // A reused shield can be in the list already, and without this test it would be there twice.
    if (!std::ranges::count(all, Ref<TankShieldBarrier>(barrier)))
        all.push_back(barrier);
    // The order of the values matters, because AtLevel chooses by level. With the default values,
    // level 1 gives 6 turns, level 3 gives 8 and level 5 gives 12.
    const int roundCount =
        AtLevel(std::vector{firstLevelRoundCount, secondLevelRoundCount, thirdLevelRoundCount,
                            fourthLevelRoundCount, fiveLevelRoundCount});
    const float barrierRadius =
        AtLevel(std::vector{firstLevelBarrierRadius, secondLevelBarrierRadius, thirdLevelBarrierRadius,
                            fourthLevelBarrierRadius, fiveLevelBarrierRadius});
    const int healthPoints = AtLevel(std::vector{
        firstLevelShieldBarrierHealthPointsProtection, secondLevelShieldBarrierHealthPointsProtection,
        thirdLevelShieldBarrierHealthPointsProtection, fourthLevelShieldBarrierHealthPointsProtection,
        fiveLevelShieldBarrierHealthPointsProtection});
    barrier.SetShieldBarrier(tank, GetLevel().GetRoundNumber(), roundCount, healthPoints, barrierRadius,
                             GetWeaponLevel());
}

}
