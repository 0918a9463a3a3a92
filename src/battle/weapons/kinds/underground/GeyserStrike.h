#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that makes other projectiles appear around the place where it has landed, in a row along the
/// ground and all at once. Subclasses make them appear in other ways.
class GeyserStrike : public Mark {
    FIELDS(GeyserStrike, Mark, indexMultiplier, indexMultiplierSecondLevel, indexMultiplierFourthLevel)

public:
    // Number of surface points from one projectile to the next. Surface points are 40 units apart.
    int indexMultiplier = 20;
    int indexMultiplierSecondLevel = 8;
    int indexMultiplierFourthLevel = 7;

    void WeaponLevelActivity() override;
    void AirStrikeActivity() override;

protected:
    using WeaponGeneral::GetRoutIndex;
    /// Returns the surface point of projectile i in a row of "count", with "distance" surface points from one
    /// projectile to the next.
    int GetRoutIndex(int i, int count, int distance) const;

    /// Returns the surface point that is "distance" points away from the projectile, but none close to the
    /// ground's ends.
    int GetBorderIndex(int distance) const;

    /// Returns how many projectiles appear: as many as the weapon's level says, or otherwise fallItemCount.
    int GetSpawnObjectsCount() const;

    float GetDelayDivide() const;  ///< Seconds between two projectiles.

    /// Creates a projectile spawnOffsetY above a surface point. Its DivideNumber is one more than "number".
    /// Returns null beyond the ends of the ground.
    virtual WeaponGeneral* CreateWeapon(const WeaponGeneral& weapon, int index, int number);
};

}
