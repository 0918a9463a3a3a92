/*
 * Registers a collider with the physics world while it is enabled, and answers questions about its
 * shape. Body creates and destroys the fixture; the queries here convert between units and metres,
 * and find nothing while there is no fixture.
 */
#include "engine/physics/Collider.h"

#include "engine/physics/World.h"

#include <box2d/b2_distance.h>

namespace engine {

COMPONENT(Collider)

void Collider::OnEnable() {
    Physics::Get()._world->Add(*this);
}

void Collider::OnDisable() {
    if (Physics::Exists())
        Physics::Get()._world->Remove(*this);
}

void Collider::SetTrigger(bool isTrigger) {
    _isTrigger = isTrigger;
    ChangeShape();
}

RigidBody* Collider::GetRigidBody() const {
    return _body ? _body->GetRigidBody() : nullptr;
}

bool Collider::Contains(Vec2 point) const {
    return _fixture && _fixture->TestPoint(ToMetres(point));
}

Rect Collider::GetBounds() const {
    if (!_fixture)
        return {};
    b2AABB box;
    const b2Shape& shape = *_fixture->GetShape();
    shape.ComputeAABB(&box, _fixture->GetBody()->GetTransform(), 0);
    // Box2D widens the box of a polygon by the shape's radius, which is taken off again on both
    // sides.
    const b2Vec2 skin{shape.m_radius, shape.m_radius};
    return Rect::Between(ToUnits(box.lowerBound + skin), ToUnits(box.upperBound - skin));
}

bool Collider::ReachesInto(Vec2 center, float radius) const {
    if (!_fixture)
        return false;
    b2CircleShape point;
    point.m_p = ToMetres(center);
    b2DistanceInput input;
    input.proxyA.Set(_fixture->GetShape(), 0);
    input.proxyB.Set(&point, 0);
    input.transformA = _fixture->GetBody()->GetTransform();
    // The center is already in world coordinates, so its proxy needs no transform.
    input.transformB.SetIdentity();
    input.useRadii = false;
    b2SimplexCache cache{};
    b2DistanceOutput output;
    b2Distance(&output, &cache, &input);
    return output.distance * Physics::UnitsPerMetre <= radius;
}

// Box2D finds no hit for a ray that starts inside of a shape, so that is checked separately.
std::optional<RayHit> Collider::MeetRay(Vec2 from, Vec2 to) const {
    const Vec2 way = to - from;
    b2RayCastOutput hit;
    // The fraction counts along the whole way: 0.25 on a ray of 10 units is a hit after 2.5.
    if (_fixture && _fixture->RayCast(&hit, {ToMetres(from), ToMetres(to), 1}, 0))
        return RayHit{
            {}, from + way * hit.fraction, {hit.normal.x, hit.normal.y}, way.GetLength() * hit.fraction};
    // Such a hit has distance 0 and a normal that points back along the ray.
    if (Contains(from))
        return RayHit{{}, from, way.GetNormalized() * -1, 0};
    return {};
}

}
