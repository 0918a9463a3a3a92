#pragma once

#include "engine/physics/Body.h"

#include <box2d/b2_dynamic_tree.h>

#include <array>

namespace engine {

class GroundCollider;

/// All bodies of the scene, and a tree that finds their colliders by place. The ground is not in the tree: it
/// answers for itself, so that it may change between two steps.
class World : private b2ContactFilter, private b2ContactListener {
public:
    World();

    void SetCollisions(const std::map<Layer, std::vector<Layer>>& collisions);
    void Step();

    void Add(Collider& collider);
    void Remove(Collider& collider);
    void Add(RigidBody& rigidBody);
    void Remove(RigidBody& rigidBody);

    const std::vector<GroundCollider*>& GetGrounds() const { return _grounds; }

    /// Calls an action for each collider that may reach into a box, or lie on the way between two points.
    template<typename Action>
    void ForEachNear(const b2AABB& box, const Action& action) const;
    template<typename Action>
    void ForEachNear(b2Vec2 from, b2Vec2 to, const Action& action) const;

private:
    /// The ids of two colliders, the older one first.
    using Pair = std::pair<int, int>;

    /// Two colliders that touch. Whoever leaves the world is taken out.
    struct Touch {
        Pair ids;
        Collider* first;
        Collider* second;
        Vec2 point;
        Vec2 normal;          // Points from the second to the first.
        bool isAwake = true;  // One of both is.
    };

    Body& GetBodyOf(SceneObject& owner);
    void RemoveIfUnused(Body& body);
    void RefreshBox(Collider& collider);

    bool CanTouch(const Collider& first, const Collider& second) const;
    void SettleOnGround();
    void KeepOutOfGround(Body& body, Vec2 centerBefore);

    void FindTouches();
    void FindTouchesOfFrozen(Collider& collider);
    void AddTouch(b2Contact& contact);
    void AddTouch(Collider& first, Collider& second);
    void AddTouch(Collider& first, Collider& second, Vec2 point, Vec2 normal);
    void TellTouches();
    static void Tell(Collider& own, Collider& other, const Touch& touch, Vec2 normal, bool isNew);

    // Called by Box2D.
    bool ShouldCollide(b2Fixture* first, b2Fixture* second) override;
    void BeginContact(b2Contact* contact) override { AddTouch(*contact); }

    b2World _world;
    b2DynamicTree _tree;
    std::vector<std::unique_ptr<Body>> _bodies;
    std::vector<GroundCollider*> _grounds;
    std::array<std::uint64_t, 64> _collisions;  // For each layer, a bit for each other one.
    std::vector<Touch> _touches;
    std::vector<Pair> _touchesBefore;
};

template<typename Action>
void World::ForEachNear(const b2AABB& box, const Action& action) const {
    struct Callback {
        const b2DynamicTree& tree;
        const Action& action;
        bool QueryCallback(int32 box) {
            action(*static_cast<Collider*>(tree.GetUserData(box)));
            return true;
        }
    } callback{_tree, action};
    _tree.Query(&callback, box);
}

template<typename Action>
void World::ForEachNear(b2Vec2 from, b2Vec2 to, const Action& action) const {
    struct Callback {
        const b2DynamicTree& tree;
        const Action& action;
        float RayCastCallback(const b2RayCastInput& ray, int32 box) {
            action(*static_cast<Collider*>(tree.GetUserData(box)));
            return ray.maxFraction;
        }
    } callback{_tree, action};
    _tree.RayCast(&callback, {from, to, 1});
}

}
