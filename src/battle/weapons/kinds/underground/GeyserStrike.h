#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// In which order things happen along the ground. All but the first come in pairs, or begin at the mark.
NAMED_ENUM(GroundOrder, int, FromLeft, FromMiddle, FromOutside, AwayFromOwner)

/// Marks a place on the ground, and something happens all along it: in a row, one after another or all at
/// once.
class GeyserStrike : public Mark {
    FIELDS(GeyserStrike, Mark, order, indexMultiplier, indexMultiplierSecondLevel, indexMultiplierFourthLevel,
           spawnChildWeaponDelay, bigStoneTemplate, lastStoneFallDelay)

public:
    GeyserStrike() { spawnOffsetY = 0; }

    GroundOrder order = GroundOrder::FromLeft;
    int indexMultiplier = 8;  ///< Points of the surface from one to the next; a point is 40 units wide.
    int indexMultiplierSecondLevel = 8;
    int indexMultiplierFourthLevel = 7;
    float spawnChildWeaponDelay = 0.1f;        ///< Between them; 0 lets all begin at once.
    Template<WeaponGeneral> bigStoneTemplate;  ///< The last one, in the middle,
    float lastStoneFallDelay = 0.5f;           ///< comes so much later.

    void WeaponLevelActivity() override;
    void AirStrikeActivity() override;

private:
    Task<> Strike();
    float GetPlace(int i) const;
    void PlaceItem(const WeaponGeneral& item, float place, int number);
};

}
