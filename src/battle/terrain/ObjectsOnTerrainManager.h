#pragma once

#include "battle/terrain/ObjectOnTerrain.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

class AnimalObject;

/// Puts plants, props and animals on a new ground, and knows all that still stand there.
class ObjectsOnTerrainManager : public SingletonComponent<ObjectsOnTerrainManager> {
    FIELDS(ObjectsOnTerrainManager, SingletonComponent<ObjectsOnTerrainManager>, maxAnimalsCountOnTerrain,
           offsetPositionY)

public:
    int maxAnimalsCountOnTerrain = 10;
    float offsetPositionY = 15;  ///< Objects appear so high above the ground and fall onto it.

    std::vector<Ref<ObjectOnTerrain>> objectsOnTerrainList;

    using Templates = std::vector<Template<ObjectOnTerrain>>;

    /// Along the whole surface, with gaps from one length to another. Nothing stands beside its like.
    void CreateObjects(const Templates& templates, float minOffset, float maxOffset);

    /// Somewhere, but not near a tank.
    void CreateAnimals(const Template<AnimalObject>& animal, int spawnCount);

    /// At a place as seen from the ground.
    ObjectOnTerrain& CreateObject(const ObjectOnTerrain& objectTemplate, const Vec3& position);
    void AddObject(ObjectOnTerrain& object) { objectsOnTerrainList.push_back(object); }
    void RemoveObject(ObjectOnTerrain& object);

private:
    bool IsPlaceEmptyFromObjects(float x) const;
    int CountAnimals() const;
    int FindPlaceForAnimal() const;
    static bool IsPlaceEmptyFromTanks(int index, int distance);
};

}
