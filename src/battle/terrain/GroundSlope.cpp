/*
 * Fits objects and drawings to the surface of the ground. Rotations come either from a surface
 * normal or from heights to both sides of a point, while BendAlongGround maps single points of a
 * drawing. Apart from the overload for a ray hit and the one that is given its ground, the
 * functions use the current ground of TerrainManager.
 */
#include "battle/terrain/GroundSlope.h"

#include "battle/terrain/TerrainManager.h"
#include "engine/core/Angle.h"
#include "engine/physics/GroundCollider.h"

#include <algorithm>

namespace GameFlow {

namespace {

float GetSlope(Vec2 normal) {
    // Level ground has the normal (0, 1) and gives 0. Ground that rises to the right has a normal
    // like (-1, 1) and gives 45.
    return ToDegrees(Atan2(-normal.x, normal.y));
}

}

float GetGroundSlope(const std::optional<RayHit>& hit) {
    return hit && hit->normal != Vec2{} ? GetSlope(hit->normal) : 0;
}

// The gentler side counts. Otherwise an object at the edge of a cliff would stick out of its wall sideways.
float GetGroundSlope(const TerrainBase& ground, float x) {
    constexpr float Near = 30;
    constexpr float Far = 100;
    const auto getRise = [&](float start, float end) {
        return ground.GetSurfaceHeight(x + end) - ground.GetSurfaceHeight(x + start);
    };
    const auto [low, high] = std::minmax({getRise(-Far, -Near), getRise(Near, Far)});
    // Clamping 0 picks the rise closest to level: 20 and 50 give 20, -50 and -20 give -20, and -40
    // and 30 give 0, as on a hilltop or in a hollow.
    return ToDegrees(Atan2(std::clamp(0.0f, low, high), Far - Near));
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
    // In the parent's coordinates x becomes the way along the surface from the parent, and y the
    // height above it.
    const Vec2 place = part.transform.GetMatrix() * point;
    const Vec2 origin = ground->GetTransform().GetWorldPosition().GetFlat();
    const float start = part.GetParent()->transform.GetWorldPosition().x - origin.x;
    // The direction comes from two points 60 units apart along the surface. Its perpendicular
    // carries the height, so upright parts lean with the slope.
    const Vec2 slope = ground->GetPlaceAlong(start, place.x + Smoothness) -
                       ground->GetPlaceAlong(start, place.x - Smoothness);
    const Vec2 bent =
        ground->GetPlaceAlong(start, place.x) + slope.GetNormalized().GetPerpendicular() * place.y;
    return part.transform.GetWorldMatrix().GetInverse() * (origin + bent);
}

}
