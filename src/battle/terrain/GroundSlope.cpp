#include "battle/terrain/GroundSlope.h"

#include "battle/terrain/TerrainManager.h"
#include "engine/core/Angle.h"
#include "engine/physics/GroundCollider.h"

namespace GameFlow {

namespace {

float GetSlope(Vec2 normal) {
    return ToDegrees(Atan2(-normal.x, normal.y));
}

}

float GetGroundSlope(const std::optional<RayHit>& hit) {
    return hit && hit->normal != Vec2{} ? GetSlope(hit->normal) : 0;
}

void StandOnGround(Transform& transform) {
    const auto& ground = TerrainManager::Instance().currentTerrain->GetOwner().Get<GroundCollider>();
    const Vec3 position = transform.GetWorldPosition();
    transform.SetWorldPosition({position.x, ground.GetHeight(position.x), position.z});
    transform.SetWorldRotation(GetSlope(ground.GetNormal(position.x)));
}

}
