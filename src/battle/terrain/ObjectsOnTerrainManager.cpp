/*
 * Places plants, props and animals on the current ground and takes them away again. CreateObjects
 * walks from left to right and lets ChooseObject pick a template for each place, while
 * CreateAnimals tries random places away from tanks. Both end in CreateObject, which puts the copy
 * under the ground's objectsRoot and passes it to AddObject. The spawning methods dereference the
 * current ground, so it has to exist before they are called.
 */
#include "battle/terrain/ObjectsOnTerrainManager.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/AnimalObject.h"
#include "battle/terrain/ObjectOnTerrainType.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "foundation/kinds/GameState.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ObjectsOnTerrainManager)

namespace {

constexpr float BorderWidth = 100;

}

void ObjectsOnTerrainManager::OnEnable() {
    Listen(GameManager::OnGameStateChanged, &ObjectsOnTerrainManager::GameManager_OnGameStateChanged);
}

// The objects themselves are destroyed with the ground.
void ObjectsOnTerrainManager::GameManager_OnGameStateChanged(GameState, GameState state) {
    if (state == GameState::Menu)
        objectsOnTerrainList.clear();
}

const ObjectOnTerrain* ObjectsOnTerrainManager::GetObjectOnTerrainByType(ObjectOnTerrainType type) const {
    // The first template of the type wins. The entries are dereferenced unchecked, so the list
    // must not contain null.
    const auto found =
        std::ranges::find(objectOnTerrainTemplates, type, [](const auto& object) { return object->type; });
    return found == objectOnTerrainTemplates.end() ? nullptr : found->Get();
}

void ObjectsOnTerrainManager::CreateObjects(const std::vector<ObjectOnTerrainType>& types, float minOffset,
                                            float maxOffset) {
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    const auto& points = terrain.startTerrainPoints;
    const int last = terrain.GetSurfaceCount() - 1;
    int lastType = -1;
    // Stops one largest gap before the end, so that the next gap normally still fits on the
    // ground.
    const float limit = points[std::size_t(last)].x - maxOffset;
    for (int index = 1; points[std::size_t(index)].x < limit;) {
        const ObjectOnTerrain* original = ChooseObject(types, lastType);
        if (!original)
            return;
        const float gap = Random::Range(minOffset, maxOffset);
        // Turns the gap into a number of surface points: 250 units at a spacing of 50 are 5
        // points. A gap below the spacing would round to 0 and the loop would stay in place, hence
        // at least 1. The upper bound keeps the index within the surface.
        index = std::min(index + std::max(int(gap / terrain.GetSpacing()), 1), last);
        CreateObject(*original, Vec3::From(points[std::size_t(index)]));
    }
}

// A random type that differs from the previous one. Types without a template are skipped.
const ObjectOnTerrain* ObjectsOnTerrainManager::ChooseObject(const std::vector<ObjectOnTerrainType>& types,
                                                             int& lastIndex) const {
    for (int i = 0; i < MAX_TRY_SPAWN_COUNT && !types.empty(); ++i) {
        // lastIndex is a place in types, and it changes even if that type has no template. The
        // next try therefore moves on to another entry. Starting at -1 leaves the first choice
        // free.
        lastIndex = GetRandomObjectTypeIndex(int(types.size()), lastIndex);
        if (const ObjectOnTerrain* original = GetObjectOnTerrainByType(types[std::size_t(lastIndex)]))
            return original;
    }
    return nullptr;
}

int ObjectsOnTerrainManager::GetRandomObjectTypeIndex(int maxIndex, int lastIndex) {
    // maxIndex is the size of the list, so this relies on Range leaving out its upper end.
    int index = Random::Range(0, maxIndex);
    // With a single type there is nothing else to draw, and without the check for maxIndex the
    // loop would not end.
    while (maxIndex > 1 && index == lastIndex)
        index = Random::Range(0, maxIndex);
    return index;
}

void ObjectsOnTerrainManager::CreateAnimals(ObjectOnTerrainType type, int spawnCount) {
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    const ObjectOnTerrain* original = GetObjectOnTerrainByType(type);
    // Index 0 means that no place was found. That animal is skipped, so fewer than spawnCount may
    // appear.
    for (int i = 0; original && i < spawnCount; ++i)
        if (const int index = FindPlaceForAnimal())
            CreateObject(*original, Vec3::From(terrain.startTerrainPoints[std::size_t(index)]));
}

int ObjectsOnTerrainManager::GetStartIndexBorder() {
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    // The border is moved inwards by BorderWidth in units of the scene before it becomes an index,
    // which keeps animals off the edges.
    return terrain.GetRoutIndex(terrain.leftBorder + BorderWidth);
}

int ObjectsOnTerrainManager::GetEndIndexBorder() {
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    return terrain.GetRoutIndex(terrain.rightBorder - BorderWidth);
}

// Returns the index of a surface point that isn't near a tank, or 0 if none was found.
int ObjectsOnTerrainManager::FindPlaceForAnimal() {
    // Counted in surface points, not in units of the scene. A tank at index 50 blocks the indices
    // 41 to 59.
    constexpr int Delta = 10;
    for (int i = 0; i < MAX_TRY_SPAWN_COUNT; ++i) {
        const int index = Random::Range(GetStartIndexBorder(), GetEndIndexBorder());
        if (IsPlaceEmptyFromTanks(index, Delta))
            return index;
    }
    return 0;
}

bool ObjectsOnTerrainManager::IsPlaceEmptyFromTanks(int index, int delta) {
    const Level* level = LevelManager::Instance().GetLevel();
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    // Without a level there are no tanks to avoid, so the place counts as empty.
    return !level || std::ranges::none_of(level->tanks, [&](const Ref<Tank>& tank) {
        return tank && std::abs(terrain.GetRoutIndex(tank->GetTransform().GetPosition()) - index) < delta;
    });
}

int ObjectsOnTerrainManager::GetCurrentAnimalsCountOnTerrain() const {
    // The cast yields null for plants and props, and for null references, so these are not
    // counted.
    return int(std::ranges::count_if(
        objectsOnTerrainList,
        [](const Ref<ObjectOnTerrain>& object) { return dynamic_cast<AnimalObject*>(object.Get()); }));
}

ObjectOnTerrain& ObjectsOnTerrainManager::CreateObject(const ObjectOnTerrain& objectTemplate,
                                                       const Vec3& position) {
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    ObjectOnTerrain& object = Instantiate(objectTemplate, *terrain.objectsRoot);
    // The position is relative to objectsRoot, not to the world. The offset shifts the object in
    // height, and objectSpawnPositionZ sets its depth.
    object.GetTransform().SetPosition(position + Vec3{0, offsetPositionY, terrain.objectSpawnPositionZ});
    AddObject(object);
    return object;
}

void ObjectsOnTerrainManager::RemoveObject(ObjectOnTerrain& object) {
    // Leaves the list before the object is destroyed, while a reference to it can still be made
    // for the comparison.
    std::erase(objectsOnTerrainList, Ref<ObjectOnTerrain>(object));
    object.GetOwner().Destroy();
}

}
