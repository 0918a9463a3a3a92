#pragma once

#include "engine/physics/BoxCollider.h"
#include "engine/physics/GroundCollider.h"
#include "engine/physics/Physics.h"
#include "engine/physics/RigidBody.h"
#include "tests/EngineTest.h"

namespace engine {

/// A component that records the contacts of its object.
class TouchLog : public Component, public ContactListener {
    FIELDS(TouchLog, Component)

public:
    void OnContactBegin(const Contact& contact) override {
        begun.push_back(contact.other.GetOwner().name);
        last = std::make_unique<Contact>(contact);
    }
    void OnContactStay(const Contact&) override { ++steps; }

    Lines begun;
    int steps = 0;
    std::unique_ptr<Contact> last;
};

/// A base class, so that the physics engine is created before the scene and destroyed after it.
struct WithPhysics {
    Physics physics;
};

class PhysicsTest : protected WithPhysics, public EngineTest {
protected:
    PhysicsTest() { loop.OnStepEnd.Add(&physics, &Physics::Step); }

    void Steps(int count) {
        for (int i = 0; i < count; ++i)
            loop.Advance(Time::Step);
    }

    /// Adds ground whose surface has a point every 40 units, from x = 0 on.
    GroundCollider& AddGround(int points, const std::function<float(float x)>& height) {
        auto& ground = root.AddChild("Ground").Add<GroundCollider>();
        std::vector<Vec2> path = GroundCollider::MakePath(points, 40, -1000);
        for (int i = 1; i <= points; ++i)
            path[std::size_t(i)].y = height(path[std::size_t(i)].x);
        ground.SetPath(path);
        return ground;
    }

    BoxCollider& AddBox(const std::string& name, Vec2 position, Vec2 size) {
        SceneObject& object = root.AddChild(name);
        object.transform.SetPosition(Vec3::From(position));
        auto& box = object.Add<BoxCollider>();
        box.SetSize(size);
        return box;
    }

    RigidBody& AddBody(const std::string& name, Vec2 position, Vec2 size) {
        return AddBox(name, position, size).GetOwner().Add<RigidBody>();
    }

    static Vec2 PositionOf(const Component& component) {
        return component.GetTransform().GetWorldPosition().GetFlat();
    }
};

}
