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

// Whether a body may be moving. In Box2D static bodies, such as the ground, count as awake for ever.
bool CanMove(const b2Body& body) {
    return body.GetType() != b2_staticBody && body.IsAwake();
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
    _hasMoved = true;
}

void World::Remove(Collider& collider) {
    std::erase(_grounds, &collider);
    const auto takeOut = [&](Pair& pair) {
        if (pair.first == &collider || pair.second == &collider)
            pair.first = pair.second = nullptr;
    };
    std::ranges::for_each(_touches, takeOut);
    std::ranges::for_each(_touching, takeOut);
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

// Updates the bounding box of a collider. A collider without a shape has no box.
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

// The other boxes keep their order, so that searches return colliders in the same order as before.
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

// Returns the layers that the colliders of a body can push, as bits.
std::uint64_t World::GetPushed(const Body& body) const {
    std::uint64_t pushed = 0;
    for (const Collider* collider : body.GetColliders())
        if (!collider->IsTrigger())
            pushed |= _collisions[collider->_layer.GetIndex()];
    return pushed;
}

// To save time, disables bodies that only follow their objects, unless a body that they could push is near.
void World::EnableFollowers() {
    const b2Vec2 Near{0.25f, 0.25f};  // Metres. Followers rarely move farther in one physics step.
    struct Way {
        b2AABB bounds;
        std::uint64_t pushed;
    };
    std::vector<Way> ways;
    for (const auto& body : _bodies) {
        const std::uint64_t pushed = body->IsFree() ? GetPushed(*body) : 0;
        if (pushed == 0)
            continue;
        const b2AABB bounds = GetBoundsOf(*body);
        const b2Vec2 way = float(Time::Step) * body->GetBody().GetLinearVelocity();
        ways.push_back({{b2Min(bounds.lowerBound, bounds.lowerBound + way) - Near,
                         b2Max(bounds.upperBound, bounds.upperBound + way) + Near},
                        pushed});
    }
    const auto isInTheWay = [&](const Collider* collider) {
        return !collider->IsTrigger() && collider->_box >= 0 &&
               std::ranges::any_of(ways, [&](const Way& way) {
                   return way.pushed >> collider->_layer.GetIndex() & 1 &&
                          DoOverlap(way.bounds, _boxes[std::size_t(collider->_box)].bounds);
               });
    };
    for (const auto& body : _bodies)
        if (body->OnlyFollows())
            body->GetBody().SetEnabled(std::ranges::any_of(body->GetColliders(), isInTheWay));
}

void World::Step() {
    // Bodies pushed since the previous physics step don't count in _hasMoved yet, but they are awake.
    const auto isAwake = [](const auto& body) { return body->IsAwake(); };
    if (_hasMoved || std::ranges::any_of(_bodies, isAwake))
        EnableFollowers();
    for (const auto& body : _bodies)
        body->FollowObject();
    SettleOnGround();
    _touches.clear();
    _hasMoved = std::ranges::any_of(_bodies, [](const auto& body) { return body->HasMoved(); });
    if (!_hasMoved)
        return;
    const auto mayPush = [](const auto& body) { return body->HasMoved() && body->GetBody().IsEnabled(); };
    if (std::ranges::any_of(_bodies, mayPush))
        Push();
    for (const auto& body : _bodies) {
        if (!body->HasMoved())
            continue;
        body->MoveObject();
        for (Collider* collider : body->GetColliders())
            RefreshBox(*collider);
    }
    FindTouches();
    TellTouches();
}

void World::Push() {
    std::vector<Vec2> centersBefore;
    for (const auto& body : _bodies)
        centersBefore.push_back(ToUnits(body->GetBody().GetWorldCenter()));

    // Only fast bodies can pass through others. Box2D's check against this keeps slow bodies from coming to
    // rest, so it is only switched on if a body moves farther than this many metres in a step.
    constexpr float Thin = 0.04f;
    _world.SetContinuousPhysics(std::ranges::any_of(_bodies, [](const auto& body) {
        return body->IsAwake() && body->GetBody().GetLinearVelocity().Length() * float(Time::Step) > Thin;
    }));
    _world.Step(float(Time::Step), 8, 3);
    for (std::size_t i = 0; i < _bodies.size(); ++i)
        if (_bodies[i]->IsAwake())
            KeepOutOfGround(*_bodies[i], centersBefore[i]);
}

// Wakes bodies on changed ground, so that they can fall, and lifts buried ones to the surface.
void World::SettleOnGround() {
    for (GroundCollider* ground : _grounds) {
        const Rect change = ground->TakeChange();
        if (change.IsEmpty())
            continue;
        ground->_body->NoteNewSurface();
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

// Box2D sometimes lets a fast body into the ground where two segments of the surface meet.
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
        else  // The body started in the ground, so it is lifted to the surface.
            clear.y += GetDepth(*ground, body);
        moved.SetTransform(moved.GetPosition() + ToMetres(clear - center), moved.GetAngle());
        const Vec2 normal = ground->GetNormal(clear.x);
        const b2Vec2 out{normal.x, normal.y};
        const float speed = std::min(b2Dot(moved.GetLinearVelocity(), out), 0.0f);
        moved.SetLinearVelocity(moved.GetLinearVelocity() - speed * out);
    }
}

bool World::ShouldCollide(b2Fixture* first, b2Fixture* second) {
    return !first->IsSensor() && !second->IsSensor() && CanTouch(ColliderOf(*first), ColliderOf(*second));
}

// Triggers touch all layers, but neither the ground nor each other.
bool World::CanTouch(const Collider& first, const Collider& second) const {
    if (first.IsTrigger() && second.IsTrigger())
        return false;
    if (first.IsTrigger() || second.IsTrigger())
        return !std::ranges::count(_grounds, &first) && !std::ranges::count(_grounds, &second);
    return _collisions[first.GetOwner().layer.GetIndex()] >> second.GetOwner().layer.GetIndex() & 1;
}

void World::FindTouches() {
    std::swap(_touching, _touchingBefore);
    _touching.clear();
    FindPushes();
    FindMeetings();
    std::ranges::stable_sort(_touches, {}, &Touch::ids);
    const auto same = std::ranges::unique(_touches, {}, &Touch::ids);
    _touches.erase(same.begin(), same.end());
    _touching.insert(_touching.end(), _touches.begin(), _touches.end());
    std::ranges::sort(_touching, {}, &Pair::ids);
}

// Finds the pairs that push each other now. BeginContact has added those that have parted in this step.
void World::FindPushes() {
    for (b2Contact* contact = _world.GetContactList(); contact; contact = contact->GetNext()) {
        if (!contact->IsTouching())
            continue;
        b2Fixture& first = *contact->GetFixtureA();
        b2Fixture& second = *contact->GetFixtureB();
        if (CanMove(*first.GetBody()) || CanMove(*second.GetBody()))
            AddTouch(*contact);
        else
            _touching.push_back(MakePair(ColliderOf(first), ColliderOf(second)));
    }
}

// Adds the pairs that touch without pushing each other, such as those with triggers: Box2D doesn't find all
// of them. Pairs in which nothing has moved are copied from the previous physics step.
void World::FindMeetings() {
    for (const Pair& pair : _touchingBefore)
        if (pair.first && !IsPush(*pair.first, *pair.second) && !pair.first->_body->HasMoved() &&
            !pair.second->_body->HasMoved())
            _touching.push_back(pair);
    std::vector<const Box*> all, withRigidBody;
    all.reserve(_boxes.size());
    withRigidBody.reserve(_boxes.size());
    for (const Box& box : _boxes) {
        all.push_back(&box);
        if (box.collider->_body->GetRigidBody())
            withRigidBody.push_back(&box);
    }
    for (const Box* box : all)
        if (box->collider->_body->HasMoved())
            FindMeetings(*box->collider, box->collider->_body->GetRigidBody() ? all : withRigidBody);
    for (const Box* box : withRigidBody)
        if (box->collider->_body->IsFrozen())
            FindGroundOf(*box->collider);
}

// If both colliders of a pair have moved, only the call for the one with the higher index adds the pair.
void World::FindMeetings(Collider& own, const std::vector<const Box*>& others) {
    const b2AABB& bounds = _boxes[std::size_t(own._box)].bounds;
    for (const Box* box : others) {
        Collider& other = *box->collider;
        if (DoOverlap(box->bounds, bounds) && own._body != other._body &&
            !(other._body->HasMoved() && other._box > own._box) && !IsPush(own, other) &&
            CanTouch(own, other) &&
            b2TestOverlap(own._fixture->GetShape(), 0, other._fixture->GetShape(), 0,
                          own._body->GetBody().GetTransform(), other._body->GetBody().GetTransform()))
            AddMeeting(own, other);
    }
}

void World::FindGroundOf(Collider& own) {
    for (GroundCollider* ground : _grounds)
        if ((own._body->HasMoved() || ground->_body->HasMoved()) && CanTouch(*ground, own) &&
            ground->GetDepth(own, 0) >= 0)
            AddMeeting(*ground, own);
}

bool World::IsPush(const Collider& first, const Collider& second) const {
    return !first.IsTrigger() && !second.IsTrigger() && (first._body->IsFree() || second._body->IsFree());
}

void World::AddMeeting(Collider& first, Collider& second) {
    const bool isAwake = first._body->IsAwake() || second._body->IsAwake();
    if (const Pair pair = MakePair(first, second); !isAwake && WereTouching(pair))
        _touching.push_back(pair);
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
    const Pair pair = MakePair(first, second);
    _touches.push_back({pair, point, pair.first == &first ? normal : normal * -1});
}

World::Pair World::MakePair(Collider& first, Collider& second) {
    if (first.GetId() < second.GetId())
        return {{first.GetId(), second.GetId()}, &first, &second};
    return {{second.GetId(), first.GetId()}, &second, &first};
}

bool World::WereTouching(const Pair& pair) const {
    return std::ranges::binary_search(_touchingBefore, pair.ids, {}, &Pair::ids);
}

// A listener may switch colliders off, which makes the pointers in _touches null, so they are checked again.
void World::TellTouches() {
    for (std::size_t i = 0; i < _touches.size(); ++i) {
        const Touch touch = _touches[i];
        const bool isNew = !WereTouching(touch);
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
    // Components are found by index, because a listener may add some, which would make iterators invalid.
    for (std::size_t i = 0; i < components.size(); ++i) {
        Component& component = *components[i];
        const auto listener = component.As<ContactListener>();
        if (!listener || !component.IsActive())
            continue;
        try {
            if (isNew)
                listener->OnContactBegin(contact);
            listener->OnContactStay(contact);
        } catch (...) {
            Log::CurrentException(component.GetDescription() + ", contact");
        }
    }
}

}
