/*
 * Checks the ground itself: how it is dug, heaped up and smoothed, how its hills are generated and
 * how the edges of craters are drawn. Changes start in the list of surface points and have to
 * reach the collider and the mesh, so the tests read heights, cast rays or look at pixels,
 * depending on what they check. Points keep their x on a grid of 40 units, only their heights
 * change. Tests of generated hills replace the flat ground of the fixture.
 */
#include "foundation/kinds/LevelType.h"
#include "tests/battle/terrain/GroundTest.h"

#include "battle/terrain/GroundSlope.h"
#include "engine/render/Camera.h"
#include "foundation/pool/PoolManager.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {
namespace {

class TerrainTest : public GroundTest {};

TEST_F(TerrainTest, ACraterIsRoundAndIsReported) {
    struct Listener {
        Vec2 position;
        float radius = 0;
        void OnChange(Vec2 at, float size) {
            position = at;
            radius = size;
        }
    } listener;
    TerrainManager::OnTerrainChanged.Add(&listener, &Listener::OnChange);
    Dig({8000, 2000}, 2.5);
    // The event is static and would otherwise keep a pointer to a local variable after the test.
    TerrainManager::OnTerrainChanged.Remove(&listener, &Listener::OnChange);

    // The radius is 2.5 * 160 = 400. At 240 from the centre, the depth is the root of 400 * 400 -
    // 240 * 240, which is 320, so the height is 1680.
    for (const auto& [x, height] : {std::pair(0, 1600), {240, 1680}, {-240, 1680}, {400, 2000}, {-400, 2000}})
        EXPECT_NEAR(GetHeight(8000 + float(x)), height, 0.1) << x;
    EXPECT_NEAR(Physics::Get().CastRay({8000, 3000}, {0, -1}, 5000, {"Terrain"})->point.y, 1600, 0.1);
    EXPECT_EQ(listener.position, Vec2(8000, 2000));
    EXPECT_EQ(listener.radius, 400);
}

TEST_F(TerrainTest, TheGroundStaysWithinItsLimits) {
    // Each hit would go 400 deeper: 1600, 1200 and then 800, which is raised to the limit of 990.
    // The heaps end at 3000 in the same way.
    for (int i = 0; i < 8; ++i)
        Dig({8000, GetHeight(8000)}, 2.5);
    EXPECT_EQ(GetHeight(8000), 990);
    for (int i = 0; i < 8; ++i)
        manager.IncreaseTerrain({12000, GetHeight(12000), 0}, 2.5);
    EXPECT_EQ(GetHeight(12000), 3000);
}

TEST_F(TerrainTest, DigsFlatFloorsAndHeapsUpDomes) {
    // Point 202 is at x = 201 * 40 = 8040, inside the crater.
    GetPoints()[202].y = 1500;
    // The last two arguments ask for a flat floor 300 below the centre, so the height is 1700 even
    // 40 units beside the middle.
    manager.DecreaseTerrain({8000, 2000, 0}, 2.5, DecalType::None, 1, BezierPlatformType::MediumExplodeCrater,
                            300, true);
    EXPECT_EQ(GetHeight(7960), 1700);
    EXPECT_EQ(GetPoints()[202].y, 1500) << "the point was already deeper";
    manager.IncreaseTerrain({12000, 2000, 0}, 2.5);
    EXPECT_NEAR(GetHeight(12000), 2400, 0.1);
}

TEST_F(TerrainTest, APeakAboveAnExplosionIsCutDown) {
    GetPoints()[201].y = 2900;  // A peak at x = 8000.
    // The peak rises 900 above the centre, far out of the radius of 400. The soil over the circle
    // has to go as well.
    Dig({8000, 2000}, 2.5);
    EXPECT_NEAR(GetHeight(8000), 1600, 0.1);
}

TEST_F(TerrainTest, TheEdgeOfACraterFadesWhereItLiesOnAnother) {
    auto& camera = game.GetRoot().AddChild("Eye").Add<Camera>();
    camera.GetTransform().SetPosition({8200, 1800, 0});
    // Both craters have a radius of 240, so they overlap from 7960 to 8240. The first has a blue
    // edge, the second is of another type.
    for (const auto& [x, type] : {std::pair(8000.0f, BezierPlatformType::FrozenMediumExplodeCrater),
                                  std::pair(8200.0f, BezierPlatformType::Hyperblast)})
        manager.DecreaseTerrain({x, 2000, 0}, 1.5, DecalType::None, 1, type, 200, true);
    Advance(2);
    const Pixels pixels = window.Look(game);
    const auto getBlue = [&](float x) {
        const Vec2 pixel = camera.ToPixel({x, GetHeight(x) - 40}, game.screen);
        // The image has four bytes per pixel, row by row. The byte at offset 2 is blue.
        return int(pixels.data[(std::size_t(pixel.y) * pixels.width + std::size_t(pixel.x)) * 4 + 2]);
    };
    EXPECT_GT(getBlue(8000), getBlue(8200) + 100);
    // Blue may fall by less than 40 per 10 units, so the change has to be spread over several
    // steps.
    for (float x = 8000; x < 8200; x += 10)
        EXPECT_LT(getBlue(x), getBlue(x + 10) + 40) << "a hard edge at " << x;
}

// A second hit only takes a bump away from the floor of the crater. Its edge starts there.
TEST_F(TerrainTest, TheEdgeOfACraterHasNoGapWhereABumpWas) {
    auto& camera = game.GetRoot().AddChild("Eye").Add<Camera>();
    camera.GetTransform().SetPosition({8000, 1800, 0});
    const auto dig = [&](float radius) {
        manager.DecreaseTerrain({8000, 2000, 0}, radius, DecalType::None, 1,
                                BezierPlatformType::FrozenMediumExplodeCrater, 200, true);
    };
    dig(2.5);
    // Small bumps, 120 to each side of the middle. The second hit reaches 240 and covers both,
    // while the floor around them already has its depth.
    for (const float x : {7880.0f, 8120.0f})
        manager.IncreaseTerrain({x, GetHeight(x), 0}, 0.2f);
    dig(1.5);
    Advance(2);
    const Pixels pixels = window.Look(game);
    for (float x = 7700; x < 8300; x += 10) {
        const Vec2 pixel = camera.ToPixel({x, GetHeight(x) - 40}, game.screen);
        EXPECT_GT(pixels.data[(std::size_t(pixel.y) * pixels.width + std::size_t(pixel.x)) * 4 + 2], 180)
            << "bare soil at " << x;  // The frozen edges of these craters are blue.
    }
}

TEST_F(TerrainTest, CratersThatMeetShareOneEdge) {
    auto& camera = game.GetRoot().AddChild("Eye").Add<Camera>();
    camera.GetTransform().SetPosition({8200, 1800, 0});
    // Each of these craters, with a radius of 240, overlaps the next one to its right.
    for (const Vec2 center : {Vec2{8000, 2000}, {8330, 1950}, {8170, 1800}, {8560, 2040}, {8480, 1840}})
        manager.DecreaseTerrain(Vec3::From(center), 1.5, DecalType::None, 1,
                                BezierPlatformType::FrozenMediumExplodeCrater);
    // Points 195 to 219 lie at x = 7760 to 8720, which covers nearly the whole row of craters.
    for (int i = 195; i < 220; ++i)
        GetGround().SmoothTerrainPoints(i);  // Flattens peaks, as a driving tank does.
    GetGround().SmoothTerrainMesh();
    Advance(2);
    const Pixels pixels = window.Look(game);
    for (float x = 7880; x < 8680; x += 10) {
        const Vec2 pixel = camera.ToPixel({x, GetHeight(x) - 40}, game.screen);
        const std::uint8_t* color =
            &pixels.data[(std::size_t(pixel.y) * pixels.width + std::size_t(pixel.x)) * 4];
        EXPECT_GT(color[2], 180) << "bare soil at " << x;  // The frozen edges of these craters are blue.
    }
}

TEST_F(TerrainTest, TheEdgeOfACraterEndsRound) {
    auto& camera = game.GetRoot().AddChild("Eye").Add<Camera>();
    camera.GetTransform().SetPosition({8000, 1800, 0});
    // The second pass repeats the hit with the same centre and depth. The edge must keep its shape
    // although the floor gets no deeper.
    for (const char* hits : {"one hit", "two hits at the same place"}) {
        manager.DecreaseTerrain({8000, 2000, 0}, 1.5, DecalType::None, 1,
                                BezierPlatformType::FrozenMediumExplodeCrater, 1, true);
        Advance(2);
        const Pixels pixels = window.Look(game);
        const auto isFrozen = [&](float x, float depth) {
            const Vec2 pixel = camera.ToPixel({x, GetHeight(x) - depth}, game.screen);
            return pixels.data[(std::size_t(pixel.y) * pixels.width + std::size_t(pixel.x)) * 4 + 2] > 180;
        };
        EXPECT_TRUE(isFrozen(8000, 80)) << hits;
        // The crater reaches from 7760 to 8240, so these places are just inside its ends. The
        // frozen edge is thin there: visible 20 below the surface, gone at 80.
        for (const float end : {7780.0f, 8215.0f}) {
            EXPECT_TRUE(isFrozen(end, 20)) << hits << " " << end;
            EXPECT_FALSE(isFrozen(end, 80)) << hits << " " << end;
        }
    }
}

TEST_F(TerrainTest, TheGroundStaysValidAfterTwoHundredRandomCraters) {
    // Reaches beyond both ends of the ground. Divided by 5 it gives heights from -100 to 4300,
    // which also exceed both limits.
    const auto random = [] { return Random::Range(-500.0f, 21500.0f); };
    for (int i = 0; i < 200; ++i) {
        const float x = random();
        i % 3 == 0 ? manager.IncreaseTerrain({x, random() / 5, 0}, Random::Range(0.0f, 6.0f))
                   : Dig({x, random() / 5}, Random::Range(0.0f, 6.0f));
        Advance(1);
    }
    for (int i = 1; i <= GetGround().GetSurfaceCount(); ++i) {
        const Vec2 point = GetPoints()[std::size_t(i)];
        ASSERT_TRUE(point.y >= 990 && point.y <= 3000) << point.x << " " << point.y;
        // Digging must not move points sideways, since an index is computed from x elsewhere.
        ASSERT_EQ(point.x, float(i - 1) * 40);
    }
    EXPECT_EQ(errors, engine::Lines());
}

TEST_F(TerrainTest, DrivingFlattensPeaks) {
    // A single raised point is a peak. Two neighbours of equal height, as in the next line, form a
    // plain and stay.
    GetPoints()[100].y = 2100;
    GetPoints()[105].y = GetPoints()[106].y = 2100;
    GetGround().SmoothTerrainPoints(100);
    GetGround().SmoothTerrainPoints(101);
    GetGround().SmoothTerrainMesh();
    EXPECT_EQ(GetPoints()[100].y, 2000);
    EXPECT_EQ(GetPoints()[105].y, 2100) << "a plain";
    // The ray tests the collider rather than the list of points. Point 100 is at x = 99 * 40.
    EXPECT_EQ(Physics::Get().CastRay({99 * 40, 3000}, {0, -1}, 5000, {"Terrain"})->point.y, 2000);
}

TEST_F(TerrainTest, HillsSuitThePlayersExperience) {
    struct Case {
        int battles;
        float lowest, highest;
    };
    // The number of battles, then the lowest and highest ground allowed. The switch of difficulty
    // is set to 10 battles below, so 12 lies beyond it.
    for (const Case& player : {Case{1, 1190, 2080}, Case{2, 1240, 2200}, Case{12, 1120, 1840}}) {
        ProgressManager::Instance().SetBattleCount(player.battles);
        for (int i = 0; i < 10; ++i) {
            manager.currentTerrain->GetOwner().Destroy();
            manager.CreateTerrain(BackgroundType::Canyon);
            // Set before the first frame, so that the hills are generated with these values.
            GetGround().useGeneratedCurve = true;
            GetGround().matchesCountForSwitchDifficulty = 10;
            Advance(1);
            const auto [lowest, highest] = std::ranges::minmax(
                std::span(GetPoints()).subspan(1, std::size_t(GetGround().GetSurfaceCount())), {}, &Vec2::y);
            EXPECT_GE(lowest.y, player.lowest - 1);
            EXPECT_LE(highest.y, player.highest + 1);
            EXPECT_GT(highest.y - lowest.y, 100) << "hills";
            const auto& keys = manager.keyFramePropertiesForGeneratingCurve;
            EXPECT_EQ(keys[2].y, keys[3].y) << "a plain between two slopes";
        }
    }
}

// New players get lower hills, but not online, where both players need the same hills.
TEST_F(TerrainTest, OnlineANewAndAnOldPlayerFightOnTheSameHills) {
    LevelManager::Instance().currentLevelType = LevelType::Multiplayer;
    const auto create = [&](int battles) {
        // With the same seed each time, only the number of battles differs between the calls.
        Random::Seed(1);
        ProgressManager::Instance().SetBattleCount(battles);
        manager.currentTerrain->GetOwner().Destroy();
        manager.CreateTerrain(BackgroundType::Canyon);
        GetGround().matchesCountForSwitchDifficulty = 10;
        Advance(1);
        // Returns a copy, which outlives the ground that the next call destroys.
        return GetPoints();
    };
    const std::vector<Vec2> hills = create(1000);
    for (const int battles : {0, 5})
        EXPECT_EQ(create(battles), hills) << battles;
}

TEST_F(TerrainTest, LanternStreetHasNoPlains) {
    manager.CreateTerrain(BackgroundType::Chinatown);
    Advance(1);
    const auto& keys = manager.keyFramePropertiesForGeneratingCurve;
    // Two successive keys of equal height would be a plain.
    for (std::size_t i = 1; i < keys.size(); ++i)
        EXPECT_NE(keys[i].y, keys[i - 1].y);
}

TEST_F(TerrainTest, EffectsOutliveTheirGround) {
    ObjectPool& pool = PoolManager::Instance().PoolForObject(game.templates.Get("TankDust.Driving"));
    const Ref<SceneObject> effect = pool.Pop();
    // As a child of the ground, the effect would be destroyed with it if it did not go back to the
    // pool first.
    effect->SetParent(*GetGround().effectsRoot);
    GetGround().GetOwner().Destroy();
    Advance(1);
    ASSERT_TRUE(effect);
    // Getting the same object again shows that it was returned, not just kept alive.
    EXPECT_EQ(pool.Pop(), effect.Get());
}

TEST_F(TerrainTest, APatchLiesOnTheSurfaceLikeACloth) {
    SceneObject& patch = GetGround().GetOwner().AddChild("Patch");
    patch.transform.SetWorldPosition({8000, 2000});
    const SceneObject& part = patch.AddChild("Part");
    // On flat ground, bending changes nothing.
    EXPECT_NEAR(BendAlongGround(part, {200, 0}).x, 200, 0.1f);
    // The crater reaches from 7940 to 8260, under the right part of the patch.
    Dig({8100, 2000}, 1);
    float covered = 0;
    Vec2 before = part.transform.ToWorld(Vec3::From(BendAlongGround(part, {-300, 0}))).GetFlat();
    for (float x = -290; x <= 300; x += 10) {
        const Vec2 place = part.transform.ToWorld(Vec3::From(BendAlongGround(part, {x, 0}))).GetFlat();
        EXPECT_NEAR(place.y, GetHeight(place.x), 1) << x;
        // Adds up the way along the surface. The 60 steps of 10 units must still make about 600,
        // so the patch covers less width where the ground is steep.
        covered += (place - before).GetLength();
        before = place;
    }
    EXPECT_NEAR(covered, 600, 10) << "not stretched on slopes";
}

TEST_F(TerrainTest, EachMatchHasAnotherGround) {
    for (int i = 0; i < 20; ++i) {
        const BackgroundType before = manager.GetCurrentBackgroundType();
        manager.MainMenuScreen_OnPlayButtonClick(LevelType::VsAILevel);
        // The first choice may repeat the type that was set before, later ones may not.
        EXPECT_TRUE(i == 0 || manager.GetCurrentBackgroundType() != before);
    }
    // With a single ground left, the second click has to accept the same type again.
    manager.terrainTemplates.resize(1);
    manager.MainMenuScreen_OnPlayButtonClick(LevelType::VsAILevel);
    manager.MainMenuScreen_OnPlayButtonClick(LevelType::VsAILevel);
    EXPECT_EQ(manager.GetCurrentBackgroundType(), manager.terrainTemplates.front()->type)
        << "there is only one ground";
    EXPECT_EQ(manager.CreateTerrain(BackgroundType::None), nullptr);
}

}
}
