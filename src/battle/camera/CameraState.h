#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What the battle camera is doing. None: a match is being prepared. Nothing: the camera follows nothing, for
/// example while it springs back after a swipe. ViewTankDamage, ViewTankDamageToMe and FollowMoveByTank never
/// occur.
NAMED_ENUM(CameraState, int, None = 0, ViewWinnerTank = 1, ViewTankDeath = 2, ViewTankDamage = 3,
           ViewTankDamageToMe = 4, ViewTankDamageFromMe = 5, FollowWeaponsFromMe = 6, FollowWeapons = 7,
           FollowTank = 8, TweenPosition = 9, Nothing = 10, FollowMoveByTank = 11)

/// How the battle camera speeds up and slows down during a movement.
NAMED_ENUM(CameraTweenType, int, StartWeaponFly = 0, StartTankReview = 1, Linear = 2, RailgunFly = 3,
           Default = 4, FastSwipe = 5, WeaponFly = 6, ToTankFly = 7, ScaleBounce = 8, TankSwitcherCurve = 9,
           ScaleBounceOnPosition = 10, ExtremeWeaponCurve = 11)

}
