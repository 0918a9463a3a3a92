/*
 * Checks which contacts the physics engine reports, to whom and how often. A TouchLog on an object
 * collects the calls while Steps advances the loop: the names of things at the beginning of a
 * contact, a count of the steps it lasts, and a copy of the last beginning. Velocities are those
 * of the other thing as seen by the listener, so something that approaches from below has a
 * positive y.
 */
#include "tests/engine/physics/PhysicsTest.h"

namespace engine {
namespace {

class ContactTest : public PhysicsTest {
protected:
    TouchLog& Listen(const Component& component) { return component.GetOwner().Add<TouchLog>(); }
};

TEST_F(ContactTest, AListenerHearsOfTheBeginningAndOfEachStepOfAContact) {
    AddGround(100, [](float) { return 0; });
    RigidBody& stone = AddBody("Stone", {1000, 300}, {100, 100});
    TouchLog& log = Listen(stone);
    Steps(10);
    EXPECT_EQ(log.begun, Lines());
    Steps(20);
    EXPECT_EQ(log.begun, Lines{"Ground"});
    EXPECT_GT(log.steps, 10);
    EXPECT_NEAR(log.last->normal.y, 1, 0.01);
    // The stone falls from 300 to 50, and a fall of 250 ends with the speed sqrt(2 * g * 250).
    EXPECT_NEAR(log.last->velocity.y, std::sqrt(2 * Physics::Gravity * 250), 150) << "the ground comes up";

    Steps(200);
    const int steps = log.steps;
    Steps(10);
    // A sleeping body gets no more calls of OnContactStay, although it still touches the ground.
    // The impulse below wakes it without a new beginning.
    EXPECT_EQ(log.steps, steps) << "it sleeps";
    stone.AddForce({10, 0}, ForceMode::Impulse);
    Steps(5);
    EXPECT_EQ(log.begun, Lines{"Ground"}) << "it never left";
}

// A body with Freeze::All isn't moved by the physics engine, but still has to report contacts.
TEST_F(ContactTest, TriggersAndSolidThingsWithOrWithoutABodyReportContacts) {
    for (const bool isTrigger : {false, true}) {
        // The crate has no body for 0, a frozen one for 1, and one that can move for 2.
        for (const int kinds : {0, 1, 2}) {
            RigidBody& tank = AddBody("Tank", {0, 10000}, {200, 100});
            tank.SetFreeze(Freeze::All);
            BoxCollider& crate = AddBox("Crate", {500, 10000}, {100, 100});
            crate.SetTrigger(isTrigger);
            if (kinds > 0)
                crate.GetOwner().Add<RigidBody>().SetFreeze(kinds == 1 ? Freeze::All : Freeze::Rotation);
            TouchLog& tankLog = Listen(tank);
            TouchLog& crateLog = Listen(crate);
            for (int i = 0; i < 40; ++i) {
                // The front of the tank is 100 ahead of its centre and reaches the crate's side at
                // 450 when i is 24. At 15 units per step of 0.02 seconds, its speed is 750.
                tank.GetTransform().SetPosition({float(i) * 15, 10000, 0});
                // A crate with a movable body would fall or be pushed away, so it is put back
                // before each step.
                crate.GetTransform().SetPosition({500, 10000, 0});
                Steps(1);
            }
            EXPECT_EQ(tankLog.begun, Lines{"Crate"}) << isTrigger << kinds;
            EXPECT_EQ(crateLog.begun, Lines{"Tank"}) << isTrigger << kinds;
            ASSERT_TRUE(crateLog.last);
            EXPECT_EQ(crateLog.last->isTrigger, isTrigger);
            EXPECT_EQ(crateLog.last->other.GetRigidBody(), &tank);
            EXPECT_NEAR(crateLog.last->velocity.x, 750, 1);
            tank.GetOwner().Destroy();
            crate.GetOwner().Destroy();
            // This step comes after both objects are destroyed, so that the next round, at the
            // same place and with the same names, begins without them.
            Steps(1);
        }
    }
}

TEST_F(ContactTest, GroundThatRisesToAFrozenBodyIsAContact) {
    GroundCollider& ground = AddGround(100, [](float) { return 0; });
    RigidBody& tank = AddBody("Tank", {2000, 300}, {100, 100});
    tank.SetFreeze(Freeze::All);
    const TouchLog& log = Listen(tank);
    // The tank spans 250 to 350 in height, so only ground at 400 reaches it. The drop to 0 in
    // between ends the first contact, which makes the second rise a new one.
    for (const float height : {0, 400, 0, 400}) {
        std::vector<Vec2> path = ground.GetPath();
        for (std::size_t i = 45; i < 57; ++i)
            path[i].y = height;
        ground.SetPath(path);
        Steps(5);
    }
    EXPECT_EQ(log.begun, (Lines{"Ground", "Ground"}));
}

TEST_F(ContactTest, ABodyGetsTheContactsOfItsChildrenOnLayersThatCollide) {
    Layer::SetNames({"Default", "Ghosts"});
    physics.SetCollisions({{Layer("Default"), {Layer("Default")}}});
    AddGround(100, [](float) { return 0; });
    // The tank's own box has no size, so what touches the ground is the hull, yet the tank's
    // listener hears of it.
    RigidBody& tank = AddBody("Tank", {1000, 300}, {});
    SceneObject& hull = tank.GetOwner().AddChild("Hull");
    hull.Add<BoxCollider>().SetSize({200, 100});
    TouchLog& log = Listen(tank);
    Steps(60);
    EXPECT_EQ(log.begun, Lines{"Ground"});
    EXPECT_NEAR(PositionOf(tank).y, 50, 6);
    // SetCollisions lets only Default collide with itself, so on this layer nothing holds the hull
    // any more.
    hull.layer = Layer("Ghosts");
    Steps(30);
    EXPECT_LT(PositionOf(tank).y, -100) << "falls through the ground";
    // The names are shared by all tests, so the change is undone here.
    Layer::SetNames({"Default"});
}

/// A component that destroys every object that it touches, and then throws an error.
class Destroyer : public Component, public ContactListener {
    FIELDS(Destroyer, Component)

public:
    void OnContactBegin(const Contact& contact) override {
        contact.other.GetOwner().SetActive(false);
        contact.other.GetOwner().Destroy();
        throw std::runtime_error("Boom");
    }
};
COMPONENT(Destroyer)

TEST_F(ContactTest, ListenersMayDestroyWhatTheyTouch) {
    for (int i = 0; i < 5; ++i)
        AddBody("Stone", {float(i) * 30, 0}, {100, 100}).GetOwner().Add<Destroyer>();
    Steps(3);
    // The stones are 100 wide and lie at 0, 30, 60, 90 and 120. Only 0 and 120 don't overlap, and
    // in each other pair one destroys the other. Three are destroyed, with one error thrown for
    // each.
    EXPECT_EQ(root.GetChildren().size(), 2u) << "the first and the last are too far from each other";
    EXPECT_EQ(errors.size(), 3u);
}

}
}
