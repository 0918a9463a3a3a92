#pragma once

#include "battle/LevelObject.h"
#include "engine/physics/GroundCollider.h"
#include "engine/physics/Physics.h"

namespace GameFlow {

/// Whether a collider belongs to something of that kind, and not to a stone or a crate: these hang below the
/// ground, and are not the same on both devices of an online match.
inline bool IsOfType(const Collider& collider, CollideObjectType type) {
    const auto* object = collider.GetOwner().FindInParents<LevelObject>();
    if (!object || (type != CollideObjectType::All && object->collideObjectType != type))
        return false;
    return object->collideObjectType != CollideObjectType::Terrain ||
           dynamic_cast<const GroundCollider*>(&collider);
}

/// Where the first thing of a kind looks to, from a little above a point downwards: 90 is up, 0 is nothing.
inline float FindNormalAngle(CollideObjectType type, const Vec3& point) {
    constexpr float Height = 100;
    constexpr float Length = 20000;
    for (const RayHit& hit :
         Physics::Get().CastRayThrough(point.GetFlat() + Vec2{0, Height}, {0, -1}, Length))
        if (IsOfType(*hit.collider, type))
            return hit.normal.GetAngle();
    return 0;
}

/// The same from so high up that it begins above a tank that stands there.
inline float FindNormalAngleFromAbove(CollideObjectType type, const Vec3& point) {
    constexpr float RAYCAST_Y_OFFSET = 700;
    return FindNormalAngle(type, point + Vec3{0, RAYCAST_Y_OFFSET, 0});
}

}
