#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

class EffectHolder;
class GravesEmpty;

/// What it calls comes up one by one in a bed of flowers, from the side of its owner on. When all are there,
/// they go off together.
class Graves : public GeyserStrike {
    FIELDS(Graves, GeyserStrike, onTerrainEffect, distanceBetweenGraves, distanceBetweenEffects)

public:
    Template<EffectHolder> onTerrainEffect;  ///< One piece of the bed.
    int distanceBetweenGraves = 7;           ///< Points of the surface.
    int distanceBetweenEffects = 2;

    void AirStrikeActivity() override;
    void BeforeDestroyActions() override;

protected:
    WeaponGeneral* CreateWeapon(const WeaponGeneral& weapon, int index, int number) override;

private:
    /// The point of the surface so far from its middle; below 0 is on the side from which it was thrown.
    int GetIndexOnWay(int distance) const;
    Task<> EmissionRoutine();
    void CreateEffects();
    void GravesEmpty_OnGraveCollision();

    std::vector<Ref<EffectHolder>> _effectsOnTerrain;
    std::vector<Ref<GravesEmpty>> _gravesOnTerrain;
    int _gravesCollisionEventsCount = 0;
    bool _areAllOnTerrain = false;
};

}
