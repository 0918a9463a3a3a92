#include "battle/terrain/ObjectsOnTerrainManager.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/AnimalObject.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ObjectsOnTerrainManager)

void ObjectsOnTerrainManager::CreateObjects(const Templates& templates, float minOffset, float maxOffset) {
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    const auto& points = terrain.startTerrainPoints;
    const int last = terrain.GetSurfaceCount() - 1;
    const int kinds = int(templates.size());
    int previous = -1;
    for (float x = points[1].x; kinds > 0 && x < points[std::size_t(last)].x - maxOffset;) {
        int kind = Random::Range(0, kinds);
        if (kind == previous)
            kind = (kind + Random::Range(1, kinds)) % kinds;
        previous = kind;
        x += std::max(Random::Range(minOffset, maxOffset), terrain.GetSpacing());
        const int index = std::min(int((x - points[1].x) / terrain.GetSpacing()) + 1, last);
        if (IsPlaceEmptyFromObjects(points[std::size_t(index)].x))
            CreateObject(*templates[std::size_t(kind)], Vec3::From(points[std::size_t(index)]));
    }
}

bool ObjectsOnTerrainManager::IsPlaceEmptyFromObjects(float x) const {
    constexpr float Distance = 300;
    return std::ranges::none_of(objectsOnTerrainList, [x](const Ref<ObjectOnTerrain>& object) {
        return object && std::abs(object->GetTransform().GetPosition().x - x) < Distance;
    });
}

void ObjectsOnTerrainManager::CreateAnimals(const Template<AnimalObject>& animal, int spawnCount) {
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    for (int i = 0; i < spawnCount && CountAnimals() < maxAnimalsCountOnTerrain; ++i)
        if (const int index = FindPlaceForAnimal())
            CreateObject(*animal, Vec3::From(terrain.startTerrainPoints[std::size_t(index)]));
}

// 0 if there is none.
int ObjectsOnTerrainManager::FindPlaceForAnimal() const {
    constexpr int MAX_TRY_SPAWN_COUNT = 10;
    constexpr int Distance = 10;
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    for (int i = 0; i < MAX_TRY_SPAWN_COUNT; ++i) {
        const int index = Random::Range(3, terrain.GetSurfaceCount() - 3);
        if (IsPlaceEmptyFromTanks(index, Distance))
            return index;
    }
    return 0;
}

bool ObjectsOnTerrainManager::IsPlaceEmptyFromTanks(int index, int distance) {
    const Level* level = LevelManager::Instance().GetLevel();
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    return !level || std::ranges::none_of(level->tanks, [&](const Ref<Tank>& tank) {
        return tank && std::abs(terrain.GetRoutIndex(tank->GetTransform().GetPosition()) - index) < distance;
    });
}

int ObjectsOnTerrainManager::CountAnimals() const {
    return int(std::ranges::count_if(
        objectsOnTerrainList,
        [](const Ref<ObjectOnTerrain>& object) { return dynamic_cast<AnimalObject*>(object.Get()); }));
}

ObjectOnTerrain& ObjectsOnTerrainManager::CreateObject(const ObjectOnTerrain& objectTemplate,
                                                       const Vec3& position) {
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    ObjectOnTerrain& object = Instantiate(objectTemplate, *terrain.objectsRoot);
    object.GetTransform().SetPosition(
        {position.x, position.y + offsetPositionY, terrain.objectSpawnPositionZ + position.z});
    AddObject(object);
    return object;
}

void ObjectsOnTerrainManager::RemoveObject(ObjectOnTerrain& object) {
    std::erase(objectsOnTerrainList, Ref<ObjectOnTerrain>(object));
    object.GetOwner().Destroy();
}

}
