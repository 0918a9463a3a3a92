#pragma once

#include "battle/terrain/ObjectOnTerrain.h"
#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(GameState)

/// Puts plants, props and animals on a new ground, and knows all that still stand there.
class ObjectsOnTerrainManager : public SingletonComponent<ObjectsOnTerrainManager> {
    FIELDS(ObjectsOnTerrainManager, SingletonComponent<ObjectsOnTerrainManager>, objectOnTerrainTemplates,
           maxAnimalsCountOnTerrain, offsetPositionY)

public:
    static constexpr int MAX_TRY_SPAWN_COUNT = 10;  ///< Then it gives up looking for a kind or a place.

    std::vector<Template<ObjectOnTerrain>> objectOnTerrainTemplates;  ///< The first one of a type counts.
    int maxAnimalsCountOnTerrain = 10;  ///< A note for designers: each ground says how many it has.
    float offsetPositionY = 15;         ///< Objects appear so high above the ground and fall onto it.

    std::vector<Ref<ObjectOnTerrain>> objectsOnTerrainList;

    /// Null if there is none.
    const ObjectOnTerrain* GetObjectOnTerrainByType(ObjectOnTerrainType type) const;

    /// Along the whole surface, with gaps from one length to another. Nothing stands beside its like.
    void CreateObjects(const std::vector<ObjectOnTerrainType>& types, float minOffset, float maxOffset);

    /// Somewhere, but not near a tank.
    void CreateAnimals(ObjectOnTerrainType type, int spawnCount);

    /// At a place as seen from the ground.
    ObjectOnTerrain& CreateObject(const ObjectOnTerrain& objectTemplate, const Vec3& position);
    void AddObject(ObjectOnTerrain& object) { objectsOnTerrainList.push_back(object); }
    void RemoveObject(ObjectOnTerrain& object);

    /// The points of the surface between which animals may stand.
    static int GetStartIndexBorder();
    static int GetEndIndexBorder();
    int GetCurrentAnimalsCountOnTerrain() const;

    /// Whether all tanks are at least so many points of the surface away from one of them.
    static bool IsPlaceEmptyFromTanks(int index, int delta);

    void OnEnable() override;

private:
    void GameManager_OnGameStateChanged(GameState previous, GameState state);
    const ObjectOnTerrain* ChooseObject(const std::vector<ObjectOnTerrainType>& types, int& lastIndex) const;
    static int GetRandomObjectTypeIndex(int maxIndex, int lastIndex);
    static int FindPlaceForAnimal();
};

}
