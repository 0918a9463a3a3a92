#pragma once

#include "engine/physics/Body.h"
#include "engine/physics/Collider.h"

#include <array>

namespace engine {

class GroundCollider;

/// All bodies of the scene, and the bounding boxes of their colliders, in which rays and circles search.
/// Ground has no bounding box: it is always asked directly, because it may change between two physics steps.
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

    /// Calls an action for each collider whose bounding box overlaps a box, or the line between two points.
    template<typename Action>
    void ForEachNear(const b2AABB& bounds, const Action& action) const;
    template<typename Action>
    void ForEachNear(b2Vec2 from, b2Vec2 to, const Action& action) const;

private:
    /// A pair of colliders, the older one first. If one of them leaves the world, both pointers become null.
    struct Pair {
        std::pair<int, int> ids;
        Collider* first;
        Collider* second;
    };

    /// A contact: two colliders that touch. The normal points from the second to the first.
    struct Touch : Pair {
        Vec2 point;
        Vec2 normal;
    };

    /// The bounding box of a collider. There are so few boxes that checking all of them is quickest.
    struct Box {
        b2AABB bounds;
        Collider* collider;
    };

    Body& GetBodyOf(SceneObject& owner);
    void RemoveIfUnused(Body& body);
    void RefreshBox(Collider& collider);
    void RemoveBox(Collider& collider);

    bool CanTouch(const Collider& first, const Collider& second) const;
    b2AABB GetBoundsOf(const Body& body) const;
    std::uint64_t GetPushed(const Body& body) const;
    void EnableFollowers();
    void Push();
    void SettleOnGround();
    float GetDepth(const GroundCollider& ground, const Body& body) const;
    void KeepOutOfGround(Body& body, Vec2 centerBefore);

    void FindTouches();
    void FindPushes();
    void FindMeetings();
    void FindMeetings(Collider& own, const std::vector<const Box*>& others);
    void FindGroundOf(Collider& own);
    bool IsPush(const Collider& first, const Collider& second) const;
    void AddMeeting(Collider& first, Collider& second);
    void AddTouch(b2Contact& contact);
    void AddTouch(Collider& first, Collider& second);
    void AddTouch(Collider& first, Collider& second, Vec2 point, Vec2 normal);
    static Pair MakePair(Collider& first, Collider& second);
    bool WereTouching(const Pair& pair) const;
    void TellTouches();
    static void Tell(Collider& own, Collider& other, const Touch& touch, Vec2 normal, bool isNew);

    // Called by Box2D.
    bool ShouldCollide(b2Fixture* first, b2Fixture* second) override;
    void BeginContact(b2Contact* contact) override { AddTouch(*contact); }

    b2World _world;
    std::vector<std::unique_ptr<Body>> _bodies;
    std::vector<GroundCollider*> _grounds;
    std::array<std::uint64_t, 64> _collisions;  // For each layer, the bits of those with which it collides.
    std::vector<Box> _boxes;
    bool _hasMoved = true;              // If true, something has moved in the latest physics step or since.
    std::vector<Touch> _touches;        // The contacts that are reported in this physics step.
    std::vector<Pair> _touching;        // All pairs of colliders that touch, even at rest, sorted.
    std::vector<Pair> _touchingBefore;  // All pairs that touched in the previous physics step.
};

/// Quicker than the function of Box2D, which always compares all four sides.
inline bool DoOverlap(const b2AABB& first, const b2AABB& second) {
    return first.lowerBound.x <= second.upperBound.x && second.lowerBound.x <= first.upperBound.x &&
           first.lowerBound.y <= second.upperBound.y && second.lowerBound.y <= first.upperBound.y;
}

template<typename Action>
void World::ForEachNear(const b2AABB& bounds, const Action& action) const {
    for (const Box& box : _boxes)
        if (DoOverlap(box.bounds, bounds))
            action(*box.collider);
}

template<typename Action>
void World::ForEachNear(b2Vec2 from, b2Vec2 to, const Action& action) const {
    const b2Vec2 aside = b2Cross(1, to - from);
    ForEachNear({b2Min(from, to), b2Max(from, to)}, [&](Collider& collider) {
        const b2AABB& bounds = _boxes[std::size_t(collider._box)].bounds;
        if (std::abs(b2Dot(aside, from - bounds.GetCenter())) <= b2Dot(b2Abs(aside), bounds.GetExtents()))
            action(collider);
    });
}

}
