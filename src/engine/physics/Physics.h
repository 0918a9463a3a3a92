#pragma once

#include "engine/core/Current.h"
#include "engine/core/Layer.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Contact.h"
#include "engine/physics/LayerMask.h"
#include "engine/physics/RayHit.h"

#include <limits>
#include <map>
#include <memory>
#include <optional>
#include <vector>

namespace engine {

class World;

/// Moves rigid bodies, reports their contacts, and finds colliders. All lengths are in units of the scene.
///
///     if (const auto hit = Physics::Get().CastRay(muzzle, direction, 500, {"Terrain"}))
///         Explode(hit->point);
///
/// Rays and circles find colliders where they were after the latest physics step.
class Physics : public Current<Physics> {
public:
    static constexpr float UnitsPerMetre = 470;
    static constexpr float Gravity = 9.81f * UnitsPerMetre;
    static constexpr float Endless = std::numeric_limits<float>::infinity();

    Physics();
    ~Physics();

    /// Sets which layers push and touch each other. Each pair is needed only once. At first, all do.
    void SetCollisions(const std::map<Layer, std::vector<Layer>>& collisions);

    void Step();  ///< To be called in each physics step, after OnStep of all components.

    /// Returns the first hit of a ray. The direction may have any length except 0, which hits nothing.
    std::optional<RayHit> CastRay(Vec2 from, Vec2 direction, float length = Endless,
                                  LayerMask layers = {}) const;

    /// Returns all colliders that a ray hits, each once, the nearest first.
    std::vector<RayHit> CastRayThrough(Vec2 from, Vec2 direction, float length = Endless,
                                       LayerMask layers = {}) const;

    std::vector<Ref<Collider>> FindInCircle(Vec2 center, float radius, LayerMask layers = {}) const;

private:
    friend class Collider;
    friend class RigidBody;

    std::unique_ptr<World> _world;
};

}
