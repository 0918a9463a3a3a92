/*
 * Builds grounds and boxes in the fixture's physics world and checks which colliders rays and
 * circles report, and where. Find turns the hits of a ray into texts such as "Near 950", so one
 * comparison covers the owner, the rounded distance and the order. The expected numbers follow
 * from the shapes: ground points lie 40 apart from x = 0 on, and a box is given by its middle and
 * its size.
 */
#include "tests/engine/physics/PhysicsTest.h"

namespace engine {
namespace {

class RayTest : public PhysicsTest {
protected:
    RayTest() { Layer::SetNames({"Default", "Terrain", "Tank"}); }
    // The layer names are static and outlive the fixture, so they are set back for later tests.
    ~RayTest() override { Layer::SetNames({"Default"}); }

    Lines Find(Vec2 from, Vec2 direction, float length = Physics::Endless, LayerMask layers = {}) const {
        Lines names;
        for (const RayHit& hit : physics.CastRayThrough(from, direction, length, layers))
            names.push_back(hit.collider->GetOwner().name + " " + std::to_string(std::lround(hit.distance)));
        return names;
    }
};

TEST_F(RayTest, ARayFindsEachColliderOnceAndTheNearestFirst) {
    AddGround(200, [](float x) { return x < 4000 ? 0 : 1000 * std::abs(std::sin(x / 100)); })
        .GetOwner()
        .layer = Layer("Terrain");
    AddBox("Far", {3000, 500}, {100, 100}).GetOwner().layer = Layer("Tank");
    AddBox("Near", {1000, 500}, {100, 100});
    Steps(1);
    // The ground rises from 0 at x = 3960 to about 745 at x = 4000, so it reaches 500 at 3960 + 40
    // * 500 / 745, about 3987.
    EXPECT_EQ(Find({0, 500}, {1, 0}), (Lines{"Near 950", "Far 2950", "Ground 3987"}));
    // The length is measured in world units: if it were multiplied by the direction's 3, the ray
    // would also reach the far box.
    EXPECT_EQ(Find({0, 500}, {3, 0}, 2000), (Lines{"Near 950"}));
    EXPECT_EQ(Find({0, 500}, {1, 0}, 9000, {"Tank"}), (Lines{"Far 2950"}));
    EXPECT_EQ(Find({0, 500}, {1, 0}, 9000, LayerMask::Nothing()), Lines());
    EXPECT_EQ(Find({0, 500}, {}), Lines()) << "without a direction";
    EXPECT_EQ(Find({1000, 500}, {0, -1}), (Lines{"Near 0", "Ground 500"})) << "from inside";
    EXPECT_EQ(Find({3000, -100}, {0, 1}), (Lines{"Ground 0", "Far 550"})) << "from below the surface";
}

TEST_F(RayTest, ARayHitsTheGroundFromAllSides) {
    AddGround(3, [](float x) { return x; });  // The ground is a slope of 45 degrees.
    struct Case {
        Vec2 from, direction, point, normal;
    };
    const float half = std::sqrt(0.5f);
    // Three points make a solid from x = 0 to 80 that reaches down to y = -1000, so its sides and
    // its bottom can be hit too.
    for (const Case& ray :
         {Case{{40, 100}, {0, -1}, {40, 40}, {-half, half}},
          Case{{-100, 60}, {1, 0}, {60, 60}, {-half, half}}, Case{{200, 60}, {-1, 0}, {80, 60}, {1, 0}},
          Case{{-100, -500}, {1, 0}, {0, -500}, {-1, 0}}, Case{{40, -2000}, {0, 1}, {40, -1000}, {0, -1}},
          Case{{100, 0}, {-1, 1}, {80, 20}, {1, 0}}}) {
        const auto hit = physics.CastRay(ray.from, ray.direction);
        ASSERT_TRUE(hit) << ray.from.x << " " << ray.from.y;
        EXPECT_NEAR((hit->point - ray.point).GetLength(), 0, 0.01) << hit->point.x << " " << hit->point.y;
        EXPECT_NEAR((hit->normal - ray.normal).GetLength(), 0, 0.01) << hit->normal.x << " " << hit->normal.y;
    }
    EXPECT_FALSE(physics.CastRay({40, 100}, {0, 1}));
    EXPECT_FALSE(physics.CastRay({-100, 0}, {0, -1}));
}

TEST_F(RayTest, ARayStraightDownHitsTheGroundAtEachSurfacePoint) {
    AddGround(172, [](float) { return 0; });
    // Apart from the first, these rays aim exactly at the point that two pieces of ground share,
    // and must not slip through between them.
    for (int i = 0; i < 171; ++i)
        EXPECT_EQ(physics.CastRay({float(i) * 40, 100}, {0, -1})->point.y, 0) << "at point " << i;
}

TEST_F(RayTest, ACircleFindsTheCollidersThatTouchIt) {
    AddGround(100, [](float) { return 0; });
    AddBox("Box", {1000, 500}, {100, 100});
    Steps(1);
    const auto count = [&](Vec2 center, float radius) { return physics.FindInCircle(center, radius).size(); };
    EXPECT_EQ(count({1000, 600}, 49), 0u);
    EXPECT_EQ(count({1000, 600}, 51), 1u);
    // The corner at (1050, 550) is about 42 away, although the square around the circle overlaps
    // the box.
    EXPECT_EQ(count({1080, 580}, 40), 0u) << "beside the corner";
    EXPECT_EQ(count({1000, 500}, 501), 2u);
}

}
}
