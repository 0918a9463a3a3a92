#pragma once

#include "battle/terrain/ObjectOnTerrain.h"
#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(GameState)

/// Puts plants, props and animals on a new ground, and lists those that are still there.
class ObjectsOnTerrainManager : public SingletonComponent<ObjectsOnTerrainManager> {
    FIELDS(ObjectsOnTerrainManager, SingletonComponent<ObjectsOnTerrainManager>, objectOnTerrainTemplates,
           maxAnimalsCountOnTerrain, offsetPositionY)

public:
    static constexpr int MAX_TRY_SPAWN_COUNT = 10;  ///< How often a type or a place is tried.

    /// If two templates have the same type, the first one is used.
    std::vector<Template<ObjectOnTerrain>> objectOnTerrainTemplates;
    int maxAnimalsCountOnTerrain = 10;  ///< Never read: each ground says how many animals it has.
    float offsetPositionY = 15;         ///< Objects appear this high above the ground, and fall onto it.

    std::vector<Ref<ObjectOnTerrain>> objectsOnTerrainList;

    /// Returns null if the type has no template.
    const ObjectOnTerrain* GetObjectOnTerrainByType(ObjectOnTerrainType type) const;

    /// Places random objects along the surface. Neighbours differ, and are minOffset to maxOffset apart.
    void CreateObjects(const std::vector<ObjectOnTerrainType>& types, float minOffset, float maxOffset);

    /// Places this many animals at random, but not near tanks.
    void CreateAnimals(ObjectOnTerrainType type, int spawnCount);

    /// The position is relative to the ground.
    ObjectOnTerrain& CreateObject(const ObjectOnTerrain& objectTemplate, const Vec3& position);
    void AddObject(ObjectOnTerrain& object) { objectsOnTerrainList.push_back(object); }
    void RemoveObject(ObjectOnTerrain& object);

    // The surface points between which animals may be placed.
    static int GetStartIndexBorder();
    static int GetEndIndexBorder();
    int GetCurrentAnimalsCountOnTerrain() const;

    /// Whether all tanks are at least delta surface points away from the point with this index.
    static bool IsPlaceEmptyFromTanks(int index, int delta);

    void OnEnable() override;

private:
    void GameManager_OnGameStateChanged(GameState previous, GameState state);
    const ObjectOnTerrain* ChooseObject(const std::vector<ObjectOnTerrainType>& types, int& lastIndex) const;
    static int GetRandomObjectTypeIndex(int maxIndex, int lastIndex);
    static int FindPlaceForAnimal();
};

}
