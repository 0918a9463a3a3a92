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

/// Knows where patches, mines and shields are, and applies them to tanks.
class EffectsOnTerrainManager : public SingletonComponent<EffectsOnTerrainManager> {
    FIELDS(EffectsOnTerrainManager, SingletonComponent<EffectsOnTerrainManager>, routDistanceForCheck,
           weaponOnTerrainTypes, startSpawnBufferMineIndex, spawnRoutIndexOffset, spawnBufferMineCount)

public:
    /// The patch that covers a surface point, or null.
    using Patch = std::shared_ptr<const WeaponOnTerrainInfo>;
    using Patches = std::vector<Patch>;

    /// A patch affects tanks that are up to this many surface points away.
    int routDistanceForCheck = 3;
    /// Types of patches that vanish where a patch of another type is laid.
    std::vector<WeaponOnTerrainType> weaponOnTerrainTypes;

    // Read only by functions that aren't called. These fields describe mines that could lie on the ground
    // from the start of a match.
    int startSpawnBufferMineIndex = 200;
    int spawnRoutIndexOffset = 5;
    int spawnBufferMineCount = 10;

    std::vector<Ref<Mine>> minesOnTerrain;

    /// Explodes all mines near a place. Returns false if there are none.
    bool SetOffMines(const Vec3& place);

    std::vector<Ref<TankShieldBarrier>> tankShieldBarriers;

    void AddWeapon(const Vec3& position, const WeaponOnTerrainInfo& info);
    const Patches& GetElementsOnTerrain(WeaponOnTerrainType type) { return GetElements().at(type); }

    /// Applies the patches with this activation to the tanks on them. Other patches only show an effect on
    /// the screen, and acid sticks to the tanks. Also explodes the mines that tanks have reached. Called in
    /// each physics step while a team aims.
    void CustomUpdate(RoundActivationType activation);

    static void FreezeTank(Tank& tank, FreezeType type);
    static void UnFreezeTank(Tank& tank, FreezeType type);

    /// Not called. Returns the surface point with this index, with the z position 200.
    static Vec3 GetPositionForTerrainIndex(int index);

    // Not called. See startSpawnBufferMineIndex.
    int GetStartSpawnMineIndex() const { return startSpawnBufferMineIndex; }
    int GetEndSpawnMineIndex() const {
        return startSpawnBufferMineIndex + spawnRoutIndexOffset * spawnBufferMineCount;
    }

    /// Returns the shield that covers a tank, or null.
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
