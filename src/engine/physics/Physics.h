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

/// Moves rigid bodies, tells them whom they touch, and finds colliders. All lengths are those of the scene.
///
///     if (const auto hit = Physics::Get().CastRay(muzzle, direction, 500, {"Terrain"}))
///         Explode(hit->point);
///
/// Rays and the like find colliders where they were after the last step.
class Physics : public Current<Physics> {
public:
    static constexpr float UnitsPerMetre = 470;
    static constexpr float Gravity = 9.81f * UnitsPerMetre;
    static constexpr float Endless = std::numeric_limits<float>::infinity();

    Physics();
    ~Physics();

    /// Which layers push each other; naming a pair once is enough. Until this is called all do.
    void SetCollisions(const std::map<Layer, std::vector<Layer>>& collisions);

    /// To be called after OnStep of all components.
    void Step();

    /// The first collider on the way. The direction may have any length; without one nothing is hit.
    std::optional<RayHit> CastRay(Vec2 from, Vec2 direction, float length = Endless,
                                  LayerMask layers = {}) const;

    /// All colliders on the way, the nearest first, each of them once.
    std::vector<RayHit> CastRayThrough(Vec2 from, Vec2 direction, float length = Endless,
                                       LayerMask layers = {}) const;

    /// All colliders that reach into a circle.
    std::vector<Ref<Collider>> FindInCircle(Vec2 center, float radius, LayerMask layers = {}) const;

private:
    friend class Collider;
    friend class RigidBody;

    std::unique_ptr<World> _world;
};

}
