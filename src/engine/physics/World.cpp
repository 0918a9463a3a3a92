#include "engine/physics/World.h"

#include "engine/core/Log.h"
#include "engine/core/SceneObject.h"
#include "engine/core/Time.h"
#include "engine/physics/GroundCollider.h"
#include "engine/physics/RigidBody.h"

#include <algorithm>
#include <limits>

namespace engine {

namespace {

Collider& ColliderOf(b2Fixture& fixture) {
    return *reinterpret_cast<Collider*>(fixture.GetUserData().pointer);
}

// Box2D calls the ground awake for ever.
bool CanMove(const b2Body& body) {
    return body.GetType() != b2_staticBody && body.IsAwake();
}

std::pair<int, int> GetIds(const Collider& first, const Collider& second) {
    return std::minmax({first.GetId(), second.GetId()});
}

}

World::World() : _world({0, -Physics::Gravity / Physics::UnitsPerMetre}) {
    _collisions.fill(~std::uint64_t(0));
    _world.SetContactFilter(this);
    _world.SetContactListener(this);
}

void World::SetCollisions(const std::map<Layer, std::vector<Layer>>& collisions) {
    _collisions.fill(0);
    for (const auto& [layer, others] : collisions) {
        for (const Layer other : others) {
            _collisions[layer.GetIndex()] |= std::uint64_t(1) << other.GetIndex();
            _collisions[other.GetIndex()] |= std::uint64_t(1) << layer.GetIndex();
        }
    }
}

Body& World::GetBodyOf(SceneObject& owner) {
    for (const auto& body : _bodies)
        if (&body->GetOwner() == &owner)
            return *body;
    return *_bodies.emplace_back(std::make_unique<Body>(_world, owner));
}

void World::RemoveIfUnused(Body& body) {
    if (!body.GetRigidBody() && body.GetColliders().empty())
        std::erase_if(
            _bodies, [&](const auto& other) { return other.get() == &body; });
}

void World::Add(Collider& collider) {
    const RigidBody* rigidBody = collider.GetOwner().FindInParents<RigidBody>();
    GetBodyOf(rigidBody ? rigidBody->GetOwner() : collider.GetOwner()).Add(collider);
    if (const auto ground = dynamic_cast<GroundCollider*>(&collider))
        _grounds.push_back(ground);
    RefreshBox(collider);
}

void World::Remove(Collider& collider) {
    std::erase(_grounds, &collider);
    for (Touch& touch : _touches)
        if (touch.first == &collider || touch.second == &collider)
            touch.first = touch.second = nullptr;
    RemoveBox(collider);
    Body& body = *collider._body;
    body.Remove(collider);
    RemoveIfUnused(body);
}

void World::Add(RigidBody& rigidBody) {
    rigidBody._body = &GetBodyOf(rigidBody.GetOwner());
    rigidBody._body->SetRigidBody(&rigidBody);
}

void World::Remove(RigidBody& rigidBody) {
    Body& body = *std::exchange(rigidBody._body, nullptr);
    body.SetRigidBody(nullptr);
    RemoveIfUnused(body);
}

// A collider without a shape has no box.
void World::RefreshBox(Collider& collider) {
    const bool isFound = collider._fixture && collider._fixture->GetType() == b2Shape::e_polygon;
    if (!isFound)
        return RemoveBox(collider);
    if (collider._box < 0) {
        collider._box = int(_boxes.size());
        _boxes.push_back({{}, &collider});
    }
    collider._fixture->GetShape()->ComputeAABB(&_boxes[std::size_t(collider._box)].bounds,
                                               collider._fixture->GetBody()->GetTransform(), 0);
}

// The others keep their order, and so do the answers to all questions.
void World::RemoveBox(Collider& collider) {
    if (collider._box < 0)
        return;
    _boxes.erase(_boxes.begin() + std::exchange(collider._box, -1));
    for (std::size_t i = 0; i < _boxes.size(); ++i)
        _boxes[i].collider->_box = int(i);
}

b2AABB World::GetBoundsOf(const Body& body) const {
    constexpr float Far = std::numeric_limits<float>::max();
    b2AABB bounds{{Far, Far}, {-Far, -Far}};
    for (const Collider* collider : body.GetColliders())
        if (collider->_box >= 0)
            bounds.Combine(_boxes[std::size_t(collider->_box)].bounds);
    return bounds;
}

// Frozen things take part in the physics only near free ones, which they could push.
void World::SwitchFrozen() {
    const b2Vec2 Near{0.25f, 0.25f};  // In metres: hardly anything frozen goes farther in one step.
    std::vector<b2AABB> ways;
    for (const auto& body : _bodies) {
        if (!body->IsFree())
            continue;
        const b2AABB bounds = GetBoundsOf(*body);
        const b2Vec2 way = float(Time::Step) * body->GetBody().GetLinearVelocity();
        ways.push_back({b2Min(bounds.lowerBound, bounds.lowerBound + way) - Near,
                        b2Max(bounds.upperBound, bounds.upperBound + way) + Near});
    }
    for (const auto& body : _bodies) {
        if (!body->IsFrozen())
            continue;
        const b2AABB bounds = GetBoundsOf(*body);
        body->GetBody().SetEnabled(
            std::ranges::any_of(ways, [&](const b2AABB& way) { return DoOverlap(way, bounds); }));
    }
}

void World::Step() {
    SwitchFrozen();
    for (const auto& body : _bodies)
        body->Follow();
    SettleOnGround();
    std::vector<Vec2> centersBefore;
    for (const auto& body : _bodies)
        centersBefore.push_back(ToUnits(body->GetBody().GetWorldCenter()));

    // Only what is fast can slip through something within a step. The others would be kept awake by the
    // search.
    constexpr float Thin = 0.04f;  // In metres.
    _world.SetContinuousPhysics(std::ranges::any_of(_bodies, [](const auto& body) {
        return body->IsAwake() && body->GetBody().GetLinearVelocity().Length() * float(Time::Step) > Thin;
    }));
    _touches.clear();
    _world.Step(float(Time::Step), 8, 3);

    for (std::size_t i = 0; i < _bodies.size(); ++i) {
        if (_bodies[i]->IsAwake())
            KeepOutOfGround(*_bodies[i], centersBefore[i]);
        _bodies[i]->Lead();
        if (_bodies[i]->HasMoved())
            for (Collider* collider : _bodies[i]->GetColliders())
                RefreshBox(*collider);
    }
    FindTouches();
    TellTouches();
}

// What stood on changed ground falls, or is lifted out of it.
void World::SettleOnGround() {
    for (GroundCollider* ground : _grounds) {
        const Rect change = ground->TakeChange();
        if (change.IsEmpty())
            continue;
        for (const auto& body : _bodies) {
            for (const Collider* collider : body->GetColliders()) {
                const Rect bounds = collider->GetBounds();
                if (!body->IsFree() || bounds.GetEndX() < change.x || bounds.x > change.GetEndX() ||
                    !CanTouch(*ground, *collider))
                    continue;
                b2Body& moved = body->GetBody();
                moved.SetAwake(true);
                if (const float depth = ground->GetDepth(*collider); depth > 0)
                    moved.SetTransform(moved.GetPosition() + ToMetres({0, depth}), moved.GetAngle());
            }
        }
    }
}

float World::GetDepth(const GroundCollider& ground, const Body& body) const {
    float depth = 0;
    for (const Collider* collider : body.GetColliders())
        if (CanTouch(ground, *collider))
            depth = std::max(depth, ground.GetDepth(*collider));
    return depth;
}

// Where two parts of the surface meet, Box2D lets a fast body slip through now and then.
void World::KeepOutOfGround(Body& body, Vec2 centerBefore) {
    b2Body& moved = body.GetBody();
    for (const GroundCollider* ground : _grounds) {
        const Vec2 center = ToUnits(moved.GetWorldCenter());
        const bool isStopped = std::ranges::any_of(body.GetColliders(), [&](const Collider* collider) {
            return collider->_fixture && CanTouch(*ground, *collider);
        });
        if (!isStopped || !ground->Contains(center))
            continue;
        Vec2 clear = center;
        if (const auto hit = ground->MeetRay(centerBefore, center); hit && !ground->Contains(centerBefore))
            clear = centerBefore + (hit->point - centerBefore) * 0.9f;
        else  // It is stuck.
            clear.y += GetDepth(*ground, body);
        moved.SetTransform(moved.GetPosition() + ToMetres(clear - center), moved.GetAngle());
        const Vec2 normal = ground->GetNormal(clear.x);
        const b2Vec2 out{normal.x, normal.y};
        const float speed = std::min(b2Dot(moved.GetLinearVelocity(), out), 0.0f);
        moved.SetLinearVelocity(moved.GetLinearVelocity() - speed * out);
    }
}

bool World::ShouldCollide(b2Fixture* first, b2Fixture* second) {
    return CanTouch(ColliderOf(*first), ColliderOf(*second));
}

// Triggers notice all layers, but not each other, and no ground: in Box2D that is a line without an inside.
bool World::CanTouch(const Collider& first, const Collider& second) const {
    if (first.IsTrigger() && second.IsTrigger())
        return false;
    if (first.IsTrigger() || second.IsTrigger())
        return !std::ranges::count(_grounds, &first) && !std::ranges::count(_grounds, &second);
    return _collisions[first.GetOwner().layer.GetIndex()] >> second.GetOwner().layer.GetIndex() & 1;
}

// Besides those that touch now there are those that have met and parted within the step.
void World::FindTouches() {
    std::swap(_touching, _touchingBefore);
    _touching.clear();
    for (b2Contact* contact = _world.GetContactList(); contact; contact = contact->GetNext()) {
        if (!contact->IsTouching())
            continue;
        b2Fixture& first = *contact->GetFixtureA();
        b2Fixture& second = *contact->GetFixtureB();
        if (CanMove(*first.GetBody()) || CanMove(*second.GetBody()))
            AddTouch(*contact);
        else
            _touching.push_back(GetIds(ColliderOf(first), ColliderOf(second)));
    }
    FindTouchesOfFrozen();
    std::ranges::stable_sort(_touches, {}, &Touch::ids);
    const auto same = std::ranges::unique(_touches, {}, &Touch::ids);
    _touches.erase(same.begin(), same.end());
    for (const Touch& touch : _touches)
        _touching.push_back(touch.ids);
    std::ranges::sort(_touching);
}

// Box2D looks only at pairs of which one can be pushed.
void World::FindTouchesOfFrozen() {
    std::vector<const Box*> others;
    others.reserve(_boxes.size());
    for (const Box& box : _boxes) {
        Collider& own = *box.collider;
        if (own._body->IsFree())
            continue;
        for (const Box* other : others)
            if (DoOverlap(other->bounds, box.bounds) && AreFrozenTouching(own, *other->collider))
                AddFrozenTouch(own, *other->collider);
        others.push_back(&box);
        for (GroundCollider* ground : _grounds)
            if (own._body->IsFrozen() && CanTouch(*ground, own) && ground->GetDepth(own, 0) >= 0)
                AddFrozenTouch(*ground, own);
    }
}

bool World::AreFrozenTouching(const Collider& first, const Collider& second) const {
    return first._body != second._body && (first._body->IsFrozen() || second._body->IsFrozen()) &&
           CanTouch(first, second) &&
           b2TestOverlap(first._fixture->GetShape(), 0, second._fixture->GetShape(), 0,
                         first._body->GetBody().GetTransform(), second._body->GetBody().GetTransform());
}

void World::AddFrozenTouch(Collider& first, Collider& second) {
    if (const Pair ids = GetIds(first, second); std::ranges::binary_search(_touchingBefore, ids))
        _touching.push_back(ids);
    else
        AddTouch(first, second);
}

void World::AddTouch(b2Contact& contact) {
    Collider& first = ColliderOf(*contact.GetFixtureA());
    Collider& second = ColliderOf(*contact.GetFixtureB());
    if (contact.GetManifold()->pointCount == 0)
        return AddTouch(first, second);
    b2WorldManifold manifold;
    contact.GetWorldManifold(&manifold);
    AddTouch(first, second, ToUnits(manifold.points[0]), {-manifold.normal.x, -manifold.normal.y});
}

void World::AddTouch(Collider& first, Collider& second) {
    const Rect firstBounds = first.GetBounds();
    const Rect secondBounds = second.GetBounds();
    const Vec2 way = firstBounds.GetCenter() - secondBounds.GetCenter();
    AddTouch(first, second, firstBounds.GetCommon(secondBounds).GetCenter(), way.GetNormalized());
}

void World::AddTouch(Collider& first, Collider& second, Vec2 point, Vec2 normal) {
    if (first.GetId() < second.GetId())
        _touches.push_back({{first.GetId(), second.GetId()}, &first, &second, point, normal});
    else
        _touches.push_back({{second.GetId(), first.GetId()}, &second, &first, point, normal * -1});
}

// Whoever hears of a touch may change everything, so the others of this step are looked at again.
void World::TellTouches() {
    for (std::size_t i = 0; i < _touches.size(); ++i) {
        const Touch touch = _touches[i];
        const bool isNew = !std::ranges::binary_search(_touchingBefore, touch.ids);
        if (_touches[i].first)
            Tell(*touch.first, *touch.second, touch, touch.normal, isNew);
        if (_touches[i].first)
            Tell(*touch.second, *touch.first, touch, touch.normal * -1, isNew);
    }
}

void World::Tell(Collider& own, Collider& other, const Touch& touch, Vec2 normal, bool isNew) {
    const b2Vec2 velocity = other._body->GetVelocityBefore() - own._body->GetVelocityBefore();
    const Contact contact{own,         other,  own.IsTrigger() || other.IsTrigger(),
                          touch.point, normal, ToUnits(velocity)};
    const auto& components = own._body->GetOwner().GetComponents();
    for (std::size_t i = 0; i < components.size(); ++i) {  // Listeners may add further components.
        const auto component = components[i];
        const auto listener = component->As<ContactListener>();
        if (!listener || !component->IsActive())
            continue;
        try {
            if (isNew)
                listener->OnContactBegin(contact);
            listener->OnContactStay(contact);
        } catch (...) {
            Log::CurrentException(component->GetDescription() + ", contact");
        }
    }
}

}
