#pragma once

#include "foundation/GameFlow.h"
#include "progress/GUIWeapon.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// A tank that brings the weapon into a match.
struct WeaponBringer {
    FIELDS(WeaponBringer, void, tank, fromLevel, place)

    TankType tank{};
    int fromLevel = 0;  ///< The level of the tank from which on the shop offers cards for the weapon.
    int place = 5;  ///< Position in the tank's set of weapons. The first one is loaded when a match begins.
};

/// How the garage lists a weapon. It is in the weapon's template, under ".Listing".
class WeaponListing : public Component {
    FIELDS(WeaponListing, Component, priority, tanks)

public:
    WeaponPriority priority = WeaponPriority::None;
    std::vector<WeaponBringer> tanks;
};

}
