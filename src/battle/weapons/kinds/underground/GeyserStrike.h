#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// Marks a place, and things appear in a row along the ground around it, all at once. Derived classes let
/// them come in other ways.
class GeyserStrike : public Mark {
    FIELDS(GeyserStrike, Mark, indexMultiplier, indexMultiplierSecondLevel, indexMultiplierFourthLevel)

public:
    // How many points of the surface lie between two of them. A point is 40 units wide.
    int indexMultiplier = 20;
    int indexMultiplierSecondLevel = 8;
    int indexMultiplierFourthLevel = 7;

    void WeaponLevelActivity() override;
    void AirStrikeActivity() override;

protected:
    using WeaponGeneral::GetRoutIndex;
    int GetRoutIndex(int i, int count, int distance) const;  ///< Of one in a row around it.

    /// Of a post so many points beside it, but a little inside of the ground.
    int GetBorderIndex(int distance) const;

    /// For strikes that grow: what the first pieces of its level say, or else fallItemCount.
    int GetSpawnObjectsCount() const;

    /// The pause between two of them, from its Emission.
    float GetDelayDivide() const;

    /// Puts one onto a point of the surface, or above it. Numbers count from 0. Beyond the ends of the ground
    /// there is nothing, and it returns null.
    virtual WeaponGeneral* CreateWeapon(const WeaponGeneral& weapon, int index, int number);
};

}
