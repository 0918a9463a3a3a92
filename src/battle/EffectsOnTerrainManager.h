#pragma once

#include "battle/LevelTeams.h"
#include "battle/WeaponOnTerrainInfo.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

class Mine;
class TankShieldBarrier;

/// Knows which part of the ground burns, is icy, poisoned or the like, and what that does to the tanks there.
/// Also looks after mines and shields.
class EffectsOnTerrainManager : public SingletonComponent<EffectsOnTerrainManager> {
    FIELDS(EffectsOnTerrainManager, SingletonComponent<EffectsOnTerrainManager>, routDistanceForCheck,
           weaponOnTerrainTypes)

public:
    int routDistanceForCheck = 3;  ///< A tank feels what lies so many points of the surface to its sides.
    std::vector<WeaponOnTerrainType> weaponOnTerrainTypes;  ///< A new effect takes their place.

    std::vector<Ref<Mine>> minesOnTerrain;
    std::vector<Ref<TankShieldBarrier>> tankShieldBarriers;

    void AddWeapon(const Vec3& position, const WeaponOnTerrainInfo& info);

    /// Lets the effects of that kind act on the tanks.
    void CustomUpdate(RoundActivationType activation);

    /// The shield that covers a tank. Null if none does.
    TankShieldBarrier* FindShieldBarrier(const Tank& tank) const;
    void RemoveShieldBarrier(TankShieldBarrier& barrier);
};

}
