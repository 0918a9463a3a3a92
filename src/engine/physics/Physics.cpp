/*
 * Passes physics steps and collision rules on to the World it owns, and searches its colliders for
 * rays and circles. Both searches ask the grounds one by one, as these have no bounding box in
 * World, and then the colliders near the ray or circle. The layer filter comes before the exact
 * test.
 */
#include "engine/physics/Physics.h"

#include "engine/physics/GroundCollider.h"
#include "engine/physics/World.h"

#include <algorithm>

namespace engine {

Physics::Physics() : _world(std::make_unique<World>()) {}
Physics::~Physics() = default;

void Physics::SetCollisions(const std::map<Layer, std::vector<Layer>>& collisions) {
    _world->SetCollisions(collisions);
}

void Physics::Step() {
    _world->Step();
}

std::optional<RayHit> Physics::CastRay(Vec2 from, Vec2 direction, float length, LayerMask layers) const {
    const std::vector<RayHit> hits = CastRayThrough(from, direction, length, layers);
    return hits.empty() ? std::nullopt : std::optional(hits.front());
}

std::vector<RayHit> Physics::CastRayThrough(Vec2 from, Vec2 direction, float length, LayerMask layers) const {
    // Keeps the end finite, since Endless is infinity. With it and the direction (0, 3) the ray
    // ends 1'000'000 units above its start.
    constexpr float LongestRay = 1'000'000;
    std::vector<RayHit> hits;
    const Vec2 ahead = direction.GetNormalized();
    const Vec2 to = from + ahead * std::min(length, LongestRay);
    if (to == from || !std::isfinite(to.x + to.y))
        return hits;

    hits.reserve(8);
    const auto meet = [&](Collider& collider) {
        if (!layers.Has(collider.GetOwner().layer))
            return;
        // GroundCollider leaves the collider of its hit empty, so it is filled in here.
        if (const auto hit = collider.MeetRay(from, to))
            hits.push_back({collider, hit->point, hit->normal, hit->distance});
    };
    for (GroundCollider* ground : _world->GetGrounds())
        meet(*ground);
    _world->ForEachNear(ToMetres(from), ToMetres(to), meet);
    std::ranges::sort(hits, {}, &RayHit::distance);
    return hits;
}

std::vector<Ref<Collider>> Physics::FindInCircle(Vec2 center, float radius, LayerMask layers) const {
    std::vector<Ref<Collider>> found;
    const auto add = [&](Collider& collider) {
        if (layers.Has(collider.GetOwner().layer) && collider.ReachesInto(center, radius))
            found.push_back(collider);
    };
    for (GroundCollider* ground : _world->GetGrounds())
        add(*ground);
    const b2Vec2 half = ToMetres({radius, radius});
    _world->ForEachNear({ToMetres(center) - half, ToMetres(center) + half}, add);
    return found;
}

}
