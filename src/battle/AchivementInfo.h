#pragma once

#include "battle/HitCause.h"
#include "battle/weapons/base/DamageInfo.h"

namespace GameFlow {

/// The type of a hit on a tank, or of a long-term achievement. A hit has the type TankDeath if it has killed
/// the tank, and otherwise TankHealthPointsChanged. The types from BattleMaster on are achievements.
NAMED_ENUM(AchivementType, int, None = 0, TankHealthPointsChanged = 1, TankDeath = 2, BattleMaster = 3,
           Weaponsmith = 4, ChestMaster = 5, DamageDealer = 6, DeadEye = 7)

/// A hit on a tank, as Level::OnApplyHit reports it.
struct AchivementInfo : HitCause {
    AchivementType type = AchivementType::None;
    Ref<Tank> damagedTank;
    int damageHealthPoints = 0;  ///< Health that damagedTank has lost by this hit.
    DamageInfo damageInfo;
};

}
