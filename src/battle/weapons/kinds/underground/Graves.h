#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

class EffectHolder;
class GravesEmpty;

/// A projectile that calls garden gnomes. They come up one by one in a bed of flowers around the place where
/// it has landed, beginning on the owner's side. When all of them are there, they explode together.
class Graves : public GeyserStrike {
    FIELDS(Graves, GeyserStrike, onTerrainEffect, distanceBetweenGraves, distanceBetweenEffects)

public:
    Template<EffectHolder> onTerrainEffect;  ///< One part of the flower bed.
    // Distances between two gnomes, and between two parts of the flower bed, in surface points.
    int distanceBetweenGraves = 7;
    int distanceBetweenEffects = 2;

    void AirStrikeActivity() override;
    void BeforeDestroyActions() override;

protected:
    WeaponGeneral* CreateWeapon(const WeaponGeneral& weapon, int index, int number) override;

private:
    /// Returns a surface point. Negative distances are on the owner's side of the landed projectile.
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
