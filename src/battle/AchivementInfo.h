#pragma once

#include "battle/HitCause.h"
#include "battle/weapons/base/DamageInfo.h"

namespace GameFlow {

/// What achievements count. A hit on a tank is one of the first two.
NAMED_ENUM(AchivementType, int, None = 0, TankHealthPointsChanged = 1, TankDeath = 2, BattleMaster = 3,
           Weaponsmith = 4, ChestMaster = 5, DamageDealer = 6, DeadEye = 7)

/// One hit on a tank, as Level::OnApplyHit tells it.
struct AchivementInfo : HitCause {
    AchivementType type = AchivementType::None;
    Ref<Tank> damagedTank;
    int damageHealthPoints = 0;  ///< The health that the hit took.
    DamageInfo damageInfo;
};

}
