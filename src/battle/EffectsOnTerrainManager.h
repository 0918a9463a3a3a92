#pragma once

#include "battle/WeaponOnTerrainInfo.h"
#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <map>
#include <memory>

namespace GameFlow {

DECLARE_ENUM(FreezeType)
DECLARE_ENUM(GameState)
DECLARE_ENUM(LevelState)
class Mine;
class TankShieldBarrier;

/// Knows which parts of the ground burn, are icy, poisoned or the like, and what that does to the tanks
/// there. Also looks after mines and shields.
class EffectsOnTerrainManager : public SingletonComponent<EffectsOnTerrainManager> {
    FIELDS(EffectsOnTerrainManager, SingletonComponent<EffectsOnTerrainManager>, routDistanceForCheck,
           weaponOnTerrainTypes, startSpawnBufferMineIndex, spawnRoutIndexOffset, spawnBufferMineCount)

public:
    /// What lies at each point of the surface; null where there is nothing.
    using Patch = std::shared_ptr<const WeaponOnTerrainInfo>;
    using Patches = std::vector<Patch>;

    int routDistanceForCheck = 3;  ///< A tank feels what lies within so many points of the surface.
    std::vector<WeaponOnTerrainType> weaponOnTerrainTypes;  ///< What a new effect of another type replaces.

    int startSpawnBufferMineIndex = 200;
    int spawnRoutIndexOffset = 5;  ///< Between two of these mines.
    int spawnBufferMineCount = 10;

    std::vector<Ref<Mine>> minesOnTerrain;

    /// Whoever stands there steps on all mines that are near. False if there is none.
    bool SetOffMines(const Vec3& place);

    std::vector<Ref<TankShieldBarrier>> tankShieldBarriers;

    void AddWeapon(const Vec3& position, const WeaponOnTerrainInfo& info);
    const Patches& GetElementsOnTerrain(WeaponOnTerrainType type) { return GetElements().at(type); }

    /// Lets the effects of a kind act on the tanks, and the others show that they are there.
    void CustomUpdate(RoundActivationType activation);

    // Ice takes hold of a tank, or lets go of it.
    static void FreezeTank(Tank& tank, FreezeType type);
    static void UnFreezeTank(Tank& tank, FreezeType type);

    /// Where the surface has that point, counted as in GetElementsOnTerrain.
    static Vec3 GetPositionForTerrainIndex(int index);

    // From which point of the surface to which a match could have mines from the beginning.
    int GetStartSpawnMineIndex() const { return startSpawnBufferMineIndex; }
    int GetEndSpawnMineIndex() const {
        return startSpawnBufferMineIndex + spawnRoutIndexOffset * spawnBufferMineCount;
    }

    /// The shield that covers a tank, or null.
    TankShieldBarrier* IsTankUnderShieldBarier(const Tank& tank) const;
    void RemoveShieldBarrier(TankShieldBarrier& barrier);

    void OnEnable() override;

private:
    using Elements = std::map<WeaponOnTerrainType, Patches>;

    Elements& GetElements();
    void Clear();

    void UpdateWeaponsOnTerrain(RoundActivationType activation);
    void UpdateTank(Tank& tank, WeaponOnTerrainType type, const Patches& patches,
                    RoundActivationType activation) const;
    void ActivateActions(Tank& tank, const Patch& patch) const;
    void ActivateHudEffects(Tank& tank, const Patch& patch) const;
    static void DeactivateHudEffect(Tank& tank, WeaponOnTerrainType type);
    void DestroyAnimals() const;
    void UpdateTankShieldBarriers() const;
    void ShowShield() const;
    void UpdateMines();
    bool ExplodeMines(const std::function<bool(const Mine&)>& isReached);

    void Level_OnRoundChanged(int round);
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Level_OnExplode(const DamageInfo& explosion);
    void GameManager_OnGameStateChanged(GameState previous, GameState state);

    Elements _elementsOnTerrain;
};

}
