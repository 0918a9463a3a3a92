#pragma once

#include "foundation/GameFlow.h"
#include "progress/GUIWeapon.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// A tank that brings a weapon into a match.
struct WeaponBringer {
    FIELDS(WeaponBringer, void, tank, fromLevel, place)

    TankType tank{};
    int fromLevel = 0;  ///< Of the tank: from then on the shop offers cards for the weapon.
    int place = 5;      ///< In its set. The first one is loaded when a match begins.
};

/// How the garage lists a weapon: a part .Listing of its template.
class WeaponListing : public Component {
    FIELDS(WeaponListing, Component, priority, tanks)

public:
    WeaponPriority priority = WeaponPriority::None;
    std::vector<WeaponBringer> tanks;
};

}
