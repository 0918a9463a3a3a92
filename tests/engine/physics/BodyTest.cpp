/*
 * Checks how bodies fall, rest, get pushed and stay out of the ground, by stepping the real
 * physics engine and comparing positions. A step lasts 0.02 seconds, and positions are the centres
 * of boxes, so a stone of height 100 rests at 50 above the surface. Bodies frozen with Freeze::All
 * are moved through their transforms and act as walls or pushers for the others.
 */
#include "tests/engine/physics/PhysicsTest.h"

namespace engine {
// Stands in this one source file for both tests that use TouchLog, and outside the unnamed
// namespace because the class is in engine.
COMPONENT(TouchLog)
namespace {

class BodyTest : public PhysicsTest {};

TEST_F(BodyTest, ABodyFallsAndComesToRestOnTheGround) {
    AddGround(100, [](float) { return 0; });
    RigidBody& stone = AddBody("Stone", {2000, 1000}, {100, 100});
    Steps(10);
    EXPECT_NEAR(PositionOf(stone).y, 1000 - Physics::Gravity * 0.2f * 0.2f / 2, 15);
    Steps(100);
    EXPECT_NEAR(PositionOf(stone).y, 50, 1);
    EXPECT_NEAR(stone.GetVelocity().GetLength(), 0, 1);
}

TEST_F(BodyTest, AForceActsForAStepAndAnImpulseAtOnce) {
    RigidBody& body = AddBody("Body", {}, {100, 100});
    body.AddForce({100, 0});
    // The force acts for one step, 100 * 0.02 = 2, while the impulse below adds its full 100,
    // which makes 102. Both show in the velocity before any step is made.
    EXPECT_NEAR(body.GetVelocity().x, 2, 0.001);
    body.AddForce({100, 0}, ForceMode::Impulse);
    EXPECT_NEAR(body.GetVelocity().x, 102, 0.001);
    body.SetFreeze(Freeze::All);
    body.AddForce({100, 0}, ForceMode::Impulse);
    Steps(5);
    EXPECT_EQ(PositionOf(body), Vec2());
}

TEST_F(BodyTest, AFrozenBodyFollowsItsObjectAndPushesOthers) {
    AddGround(100, [](float) { return 0; });
    RigidBody& tank = AddBody("Tank", {1000, 60}, {200, 100});
    tank.SetFreeze(Freeze::All);
    RigidBody& stone = AddBody("Stone", {1300, 50}, {100, 100});
    Steps(50);
    for (int i = 0; i < 20; ++i) {
        tank.GetTransform().SetPosition(Vec3::From(PositionOf(tank) + Vec2{15, 0}));
        Steps(1);
    }
    EXPECT_NEAR(PositionOf(tank).x, 1300, 0.01);
    // After 20 moves of 15 the tank is at 1300 and its front at 1400, so a stone with half a width
    // of 50 must be at about 1450.
    EXPECT_GT(PositionOf(stone).x, 1445);
}

TEST_F(BodyTest, AFrozenBodyStopsAFastBodyThatStartsFromRest) {
    AddGround(100, [](float) { return 0; });
    RigidBody& stone = AddBody("Stone", {1000, 50}, {100, 100});
    AddBody("Wall", {1300, 100}, {20, 200}).SetFreeze(Freeze::All);
    Steps(100);
    ASSERT_EQ(stone.GetVelocity().GetLength(), 0);
    // This speed covers 400 units in a step. Without a check along the way, the stone would land
    // at 1400, behind the wall that spans 1290 to 1310.
    stone.SetVelocity({20000, 0});
    Steps(1);
    EXPECT_LT(PositionOf(stone).x, 1300);
}

TEST_F(BodyTest, FastBodiesDoNotPassThroughTheGround) {
    AddGround(200, [](float x) { return 300 * std::sin(x / 170); });
    std::vector<RigidBody*> stones;
    for (int i = 0; i < 40; ++i) {
        stones.push_back(&AddBody("Stone", {1000 + 150.0f * float(i), 900}, {60, 60}));
        // Sideways speeds run from -9000 to 9000, so stones hit the slopes from both sides while
        // they fall 400 units per step.
        stones.back()->SetVelocity({float(i % 7 - 3) * 3000, -20000});
    }
    const auto& ground = *root.FindInChildren<GroundCollider>();
    for (int step = 0; step < 150; ++step) {
        Steps(1);
        for (const RigidBody* stone : stones) {
            const Vec2 place = PositionOf(*stone);
            // The ground spans 0 to 7960, and stones that leave it at an end may fall.
            const bool isOutside = place.x < 0 || place.x > 7900;
            ASSERT_TRUE(isOutside || place.y > ground.GetHeight(place.x) - 5)
                << "at " << place.x << " in step " << step;
        }
    }
}

TEST_F(BodyTest, ABodyPlacedInTheGroundIsLiftedToTheSurface) {
    AddGround(100, [](float) { return 0; });
    // The box spans -170 to 130 in height, so it begins partly below the surface and has to rise
    // to 150, without being thrown up.
    const RigidBody& wreck = AddBody("Wreck", {2000, -20}, {300, 300});
    Steps(100);
    EXPECT_NEAR(PositionOf(wreck).y, 150, 1);
    EXPECT_EQ(wreck.GetVelocity().GetLength(), 0);
}

TEST_F(BodyTest, RisingGroundLiftsABodyAndACraterLetsItFall) {
    GroundCollider& ground = AddGround(100, [](float) { return 0; });
    RigidBody& stone = AddBody("Stone", {2000, 50}, {100, 100});
    Steps(100);
    const auto change = [&](float height) {
        std::vector<Vec2> path = ground.GetPath();
        // Point i lies at x = (i - 1) * 40, so these span 1760 to 2200, which includes the stone
        // at 2000 and the ray at 2100.
        for (int i = 45; i < 57; ++i)
            path[i].y = height;
        ground.SetPath(path);
        EXPECT_EQ(ground.GetHeight(2000), height) << "at once";
        EXPECT_EQ(physics.CastRay({2100, 1000}, {0, -1})->point.y, height) << "for rays too";
    };
    change(400);
    Steps(1);
    EXPECT_GT(PositionOf(stone).y, 440);
    change(-400);
    Steps(100);
    EXPECT_NEAR(PositionOf(stone).y, -350, 10);
}

TEST_F(BodyTest, AColliderIsScaledAndMirroredWithItsObject) {
    BoxCollider& box = AddBox("Box", {1000, 0}, {100, 100});
    box.SetOffset({200, 0});
    Steps(1);
    EXPECT_EQ(box.Contains({1200, 0}), true);
    // The offset is scaled too: the centre moves to 1000 - 2 * 200 = 600, and the width doubles to
    // 200, which gives 500 to 700.
    box.GetTransform().SetScale({-2, 1, 1});
    Steps(1);
    EXPECT_EQ(box.Contains({1200, 0}), false);
    EXPECT_NEAR(box.GetBounds().x, 500, 0.1);
    EXPECT_NEAR(box.GetBounds().GetEndX(), 700, 0.1);
    box.SetSize({0, 100});
    Steps(1);
    EXPECT_FALSE(box.Contains({600, 0}));
    EXPECT_EQ(errors, Lines());
}

}
}
