/*
 * Clears wrecks, tombstones and rubble from a place by letting them sink. ClearPlace collects the
 * candidates and adds this component to those near x. From then on each object works for itself:
 * OnStart cuts it off from physics and falling, and OnStep lowers it until it is deep enough to be
 * hidden.
 */
#include "battle/terrain/SinkingObject.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankDeath.h"
#include "battle/terrain/AnimalObject.h"
#include "battle/terrain/FallingObject.h"
#include "battle/terrain/Grave.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/physics/RigidBody.h"
#include "foundation/extensions/SceneObjectExtension.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "foundation/pool/PoolableObjectInfo.h"

namespace GameFlow {

COMPONENT(SinkingObject)

namespace {

constexpr float Reach = 500;  // To both sides: half of whoever comes, and half of a wreck.

std::vector<SceneObject*> FindLeftovers(const Level& level) {
    std::vector<SceneObject*> found;
    for (const Ref<Tank>& tank : level.tanks)
        if (!tank->IsAlive()) {
            found.push_back(&tank->GetOwner());
            // The tower is an object of its own, so it has to sink separately. It may be null,
            // which ClearPlace checks.
            found.push_back(tank->GetOwner().Find<TankDeath>()->tankTower.Get());
        }
    for (const Ref<Grave>& grave : level.graves)
        if (grave)
            found.push_back(&grave->GetOwner());
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    for (const Ref<SceneObject>& root : {ground.stonesRoot, ground.objectsRoot})
        for (const auto& rubble : root->GetChildren())
            if (!rubble->Find<AnimalObject>())  // It runs away by itself.
                found.push_back(rubble.get());
    return found;
}

}

void SinkingObject::ClearPlace(const Level& level, float x) {
    // An object that already sinks is skipped, because a second component would lower it twice as
    // fast.
    for (SceneObject* object : FindLeftovers(level))
        if (object && !object->Find<SinkingObject>() &&
            std::abs(object->transform.GetWorldPosition().x - x) < Reach)
            object->Add<SinkingObject>();
}

// Nothing else moves it from now on, and the soil is drawn in front of it.
void SinkingObject::OnStart() {
    constexpr float BehindSoil = 20;
    // Pooled effects go back first, or they would be hidden together with the wreck and be missing
    // from their pools.
    for (PoolableObjectInfo* effect : GetOwner().FindAllInChildren<PoolableObjectInfo>())
        ObjectPoolHelper::ReturnToPool(effect->GetOwner());
    if (auto* body = GetOwner().Find<RigidBody>())
        body->SetEnabled(false);
    if (auto* falling = GetOwner().Find<FallingObject>())
        falling->SetEnabled(false);
    SceneObjectExtension::SetSortingLayerRecursively(&GetOwner(), Layer("Default"), 0);
    Vec3 place = GetTransform().GetWorldPosition();
    place.z = TerrainManager::Instance().currentTerrain->GetTransform().GetWorldPosition().z + BehindSoil;
    GetTransform().SetWorldPosition(place);
}

void SinkingObject::OnStep() {
    const float way = speed * Time::Delta();
    GetTransform().SetWorldPosition(GetTransform().GetWorldPosition() - Vec3{0, way, 0});
    _way += way;
    // With a speed of 700 and a depth of 600 this takes about 0.86 seconds. The object is hidden
    // and not destroyed, since FindLeftovers still calls every tank of the level without a null
    // check.
    if (_way > depth)
        GetOwner().SetActive(false);
}

}
