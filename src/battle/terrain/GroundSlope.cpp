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

float GetGroundSlope(const TerrainBase& ground, float x) {
    constexpr float Reach = 100;
    const float rise = ground.GetSurfaceHeight(x + Reach) - ground.GetSurfaceHeight(x - Reach);
    return ToDegrees(Atan2(rise, 2 * Reach));
}

void StandOnGround(Transform& transform) {
    const auto& ground = TerrainManager::Instance().currentTerrain->GetOwner().Get<GroundCollider>();
    const Vec3 position = transform.GetWorldPosition();
    transform.SetWorldPosition({position.x, ground.GetHeight(position.x), position.z});
    transform.SetWorldRotation(GetSlope(ground.GetNormal(position.x)));
}

Vec2 BendAlongGround(const SceneObject& part, Vec2 point) {
    constexpr float Smoothness = 30;  // Without it, a drawing would break at each corner of the surface.
    const TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    if (!ground)
        return point;
    const Vec2 place = part.transform.GetMatrix() * point;
    const Vec2 origin = ground->GetTransform().GetWorldPosition().GetFlat();
    const float start = part.GetParent()->transform.GetWorldPosition().x - origin.x;
    const Vec2 slope = ground->GetPlaceAlong(start, place.x + Smoothness) -
                       ground->GetPlaceAlong(start, place.x - Smoothness);
    const Vec2 bent =
        ground->GetPlaceAlong(start, place.x) + slope.GetNormalized().GetPerpendicular() * place.y;
    return part.transform.GetWorldMatrix().GetInverse() * (origin + bent);
}

}
