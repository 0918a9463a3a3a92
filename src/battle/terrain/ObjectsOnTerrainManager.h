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
    /// Number of tries to find a type or a place for an object.
    static constexpr int MAX_TRY_SPAWN_COUNT = 10;

    /// The templates of plants, props and animals. If two templates have the same type, the first one is
    /// used.
    std::vector<Template<ObjectOnTerrain>> objectOnTerrainTemplates;
    /// Largest number of animals. Not used: each ground says how many animals it has.
    int maxAnimalsCountOnTerrain = 10;
    float offsetPositionY = 15;  ///< Objects appear this high above the ground, and fall onto it.

    std::vector<Ref<ObjectOnTerrain>> objectsOnTerrainList;

    /// Returns the template for a type of plant, prop or animal, or null if there is none.
    const ObjectOnTerrain* GetObjectOnTerrainByType(ObjectOnTerrainType type) const;

    /// Places random plants and props of these types along the whole surface. The gaps are from minOffset to
    /// maxOffset long. Neighbours are of different types.
    void CreateObjects(const std::vector<ObjectOnTerrainType>& types, float minOffset, float maxOffset);

    /// Places this many animals at random, but not near tanks.
    void CreateAnimals(ObjectOnTerrainType type, int spawnCount);

    /// Places a plant, prop or animal. The position is relative to the ground.
    ObjectOnTerrain& CreateObject(const ObjectOnTerrain& objectTemplate, const Vec3& position);
    void AddObject(ObjectOnTerrain& object) { objectsOnTerrainList.push_back(object); }
    void RemoveObject(ObjectOnTerrain& object);

    /// Indices of the surface points between which animals may be placed.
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
