#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// Kinds of acts. Some belong to older versions and are not sent any more.
NAMED_ENUM(MultiplayerEventCodes, int, StartMatch = 1, AddWeapon = 2, TankTransform = 3, BarrelTransform = 4,
           Fire = 5, TapActivation = 6, StartTimer = 7, Emoji = 8, Map = 9, Damage = 10, BonusBox = 11,
           Sync = 12, Death = 13, MovementStateChange = 14, GeneralFire = 15, CancelRound = 16,
           HealthPoints = 17, GetBonusBox = 18, ShootingInfo = 19, PlayerOnline = 1000)

}
