#pragma once

#include "battle/HitCause.h"
#include "battle/weapons/base/DamageInfo.h"

namespace GameFlow {

/// The types from BattleMaster on are long-term achievements. The others are for hits: TankDeath if the tank
/// has died, and otherwise TankHealthPointsChanged.
NAMED_ENUM(AchivementType, int, None = 0, TankHealthPointsChanged = 1, TankDeath = 2, BattleMaster = 3,
           Weaponsmith = 4, ChestMaster = 5, DamageDealer = 6, DeadEye = 7)

/// A hit on a tank, as Level::OnApplyHit reports it.
struct AchivementInfo : HitCause {
    AchivementType type = AchivementType::None;
    Ref<Tank> damagedTank;
    int damageHealthPoints = 0;  ///< The damage. It may be more than the health that was left.
    DamageInfo damageInfo;
};

}
