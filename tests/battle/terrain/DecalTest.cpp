/*
 * Checks the marks that explosions, fire, frost and beams leave on the ground: how long they last,
 * which of them may lie close together, where they are cut off and how a pool reuses them. The
 * tests lay a mark through the terrain manager, then start new rounds or dig, and look at the
 * alpha, the triangle count or pixels of the screen. A round is an event followed by some frames,
 * and colours are read after both.
 */
#include "battle/Level.h"
#include "battle/terrain/Decal.h"
#include "battle/terrain/DecalRoot.h"
#include "battle/weapons/base/EmissionTile.h"
#include "engine/render/Camera.h"
#include "engine/render/Painter.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "tests/battle/terrain/GroundTest.h"
#include "unused/battle/DecalsMaterialRenderQueueChecker.h"

namespace GameFlow {
namespace {

class DecalTest : public GroundTest {
protected:
    // Returns null when the manager refuses the mark. The question is more than a query: a refusal
    // can renew an old mark nearby, and some tests rely on that.
    DecalRoot* Mark(DecalType type, float x) {
        if (!manager.IsMustCreateDecal(type, {x, 2000, 0}))
            return nullptr;
        return manager.AddDecalWithType({x, 2000, 0}, type, 2)->Find<DecalRoot>();
    }

    void BeginRound(int number) {
        Level::OnRoundChanged(number);
        // Gives fading marks time to reach the alpha of the new round.
        Advance(75);
    }

    std::size_t CountMarks() { return GetGround().decalsOnTerrain.size(); }

    /// Returns the number of triangles that are drawn for a mark.
    int CountTriangles(const DecalRoot& mark) {
        Decal& drawing = *mark.staticDecals.front();
        // A fixed rotation makes the counts comparable, because what is cut off depends on how the
        // drawing lies over the ground.
        drawing.GetTransform().SetWorldRotation(0);
        game.painter.Begin({960, 540}, {});
        drawing.Draw({game.painter, Matrix({480, 270}, 0, {0.5f, -0.5f})});
        game.painter.End();
        return int(game.painter.GetLastFrame().triangles);
    }
};

TEST_F(DecalTest, FadesOverSomeRoundsAndVanishes) {
    BeginRound(4);
    const Ref<DecalRoot> mark = Mark(DecalType::Explosion_1, 8000);
    const Ref<DecalRoot> other = Mark(DecalType::Fire_1, 8050);
    const Decal& drawing = *mark->staticDecals.front();
    // Laid in round 4, the explosion stays opaque through round 6 and then loses a third per
    // round: 170 of 255 is left in round 7, 85 in round 8 and nothing in round 9.
    for (const auto& [round, alpha] : {std::pair(5, 1.0f), {6, 1.0f}, {7, 2 / 3.0f}, {8, 1 / 3.0f}}) {
        BeginRound(round);
        EXPECT_NEAR(float(drawing.color.alpha) / 255, alpha, 0.02) << round;
    }
    EXPECT_EQ(CountMarks(), 2u);
    BeginRound(9);
    EXPECT_EQ(CountMarks(), 0u) << "decals that fade and decals that vanish at once";
    EXPECT_FALSE(mark->GetOwner().IsActiveInHierarchy());

    const DecalRoot* next = Mark(DecalType::Explosion_1, 12000);
    EXPECT_EQ(next, mark.Get()) << "reused from the pool";
    EXPECT_EQ(next->staticDecals.front()->color.alpha, 255) << "opaque again";
}

// Near a mark of a similar type, an explosion leaves none. The old mark stays longer instead.
TEST_F(DecalTest, MarksOfSimilarTypesKeepADistance) {
    const DecalRoot* first = Mark(DecalType::Explosion_3, 8000);
    BeginRound(4);
    EXPECT_EQ(Mark(DecalType::Explosion_1, 8100), nullptr);
    EXPECT_EQ(first->GetStartRound(), 4);
    // A distance of 100 was too near, 500 is enough.
    EXPECT_NE(Mark(DecalType::Explosion_1, 8500), nullptr);
    EXPECT_NE(Mark(DecalType::Acid_2, 8000), nullptr) << "not a similar type";
    EXPECT_NE(Mark(DecalType::RailGun, 8000), nullptr);
    EXPECT_NE(Mark(DecalType::RailGun, 8000), nullptr) << "marks of this type can lie anywhere";
}

TEST_F(DecalTest, TheOldestMarkMakesRoomForANewOne) {
    const DecalRoot* first = Mark(DecalType::RailGun, 100);
    // With the first one this makes 25 marks, which is the limit. The next mark takes over the
    // object of the oldest instead of becoming the 26th.
    for (int i = 2; i <= 25; ++i)
        Mark(DecalType::RailGun, 100 * float(i));
    BeginRound(4);
    EXPECT_LT(first->staticDecals.front()->color.alpha, 255);
    EXPECT_EQ(Mark(DecalType::RailGun, 5000), first);
    EXPECT_EQ(CountMarks(), 25u);
    EXPECT_EQ(first->GetStartRound(), 4);
    EXPECT_EQ(first->staticDecals.front()->color.alpha, 255) << "opaque again";
}

TEST_F(DecalTest, AListCanSayWhichMarksLieAboveOthers) {
    std::vector<int> orders;
    for (const DecalType type : {DecalType::Frostbite, DecalType::Fire_1, DecalType::Nuke}) {
        const DecalRoot& mark = *Mark(type, 8000);
        auto& list = mark.GetOwner().Add<DecalsMaterialRenderQueueChecker>();
        // Fire_1 is not in the list, so its order stays 0.
        list.decalsInfos = {{"mark-Nuke", -1}, {"mark-Frostbite", 2}};
        Advance(1);
        orders.push_back(mark.staticDecals.front()->order);
    }
    EXPECT_EQ(orders, (std::vector{2, 0, -1}));
}

TEST_F(DecalTest, OnlyThePartBeyondTheGroundIsCutOff) {
    const auto countTriangles = [this](float x) { return CountTriangles(*Mark(DecalType::Explosion_1, x)); };
    const int whole = countTriangles(8000);
    // Both places are 40 inside an end of the ground (20720 - 40 = 20680). The centre of the mark
    // is still over the ground, so more than half of it remains.
    for (const float x : {40.0f, 20680.0f}) {
        const int rest = countTriangles(x);
        EXPECT_GT(rest, whole / 2) << x;
        EXPECT_LT(rest, whole) << x;
    }
}

// Frost would hang in the soil below the crater.
TEST_F(DecalTest, ALaterCraterTakesAMarkAway) {
    const DecalRoot& mark = *Mark(DecalType::Frostblast, 8000);
    const int whole = CountTriangles(mark);
    Dig({8000, 2000}, 0.1f);
    EXPECT_EQ(CountTriangles(mark), whole) << "only a scratch";
    // The circle has a radius of 160 around a point 100 above the surface, so it cuts 60 deep.
    Dig({8000, 2100}, 1);
    const int rest = CountTriangles(mark);
    EXPECT_LT(rest, whole);
    EXPECT_EQ(Mark(DecalType::Frostblast, 8000), nullptr);
    EXPECT_GT(CountTriangles(mark), rest) << "new frost makes the old mark complete again";
}

TEST_F(DecalTest, ABeamBurnsAMarkOfItsOwnLength) {
    // The beam runs from x = 8000 to 8400, which the camera shows in column 480. Column 440 is
    // therefore on the mark and 520 beyond its end.
    game.GetRoot().AddChild("Eye").Add<Camera>().GetTransform().SetPosition({8400, 1840, 0});
    const Color left = GetPixel(440, 270);
    const Color right = GetPixel(520, 270);
    auto& beam = game.GetRoot().AddChild("Beam").Add<EmissionTile>();
    TileInfo& mark = beam.tileInfos.emplace_back();
    mark.isDecal = true;
    mark.decalType = DecalType::RailGun;
    beam.Emit(beam.GetOwner(), {8000, 1840, 0}, 400, 0);
    EXPECT_NE(GetPixel(440, 270), left);
    EXPECT_EQ(GetPixel(520, 270), right);

    // The next mark of this type gets the shortened object back. If its length were not reset, it
    // would again end before column 520.
    ObjectPoolHelper::ReturnToPool(*GetGround().decalsOnTerrain.front());
    manager.AddDecalWithType({8000, 1840, 0}, DecalType::RailGun, 1);
    EXPECT_NE(GetPixel(520, 270), right) << "a reused mark is as long as in the template again";
}

// The soil goes on there for a short way, up to the stones of the cliff.
TEST_F(DecalTest, MarksGoOnBehindTheEndsOfTheGround) {
    for (const float end : {0.0f, 20720.0f}) {
        // At the right end the camera is at 20750 and the mark at 20680, so the middle pixel shows
        // what is 30 beyond the end.
        const float inwards = end > 0 ? -1 : 1;
        auto& camera = game.GetRoot().AddChild("Eye").Add<Camera>();
        camera.GetTransform().SetPosition({end - 30 * inwards, 1840, 0});
        const Color soil = GetPixel(480, 270);
        Mark(DecalType::Explosion_1, end + 40 * inwards);
        EXPECT_NE(GetPixel(480, 270), soil) << end;
        camera.GetOwner().Destroy();
        Advance(1);
    }
}

// When the ground below a mark of an explosion is dug away, the smoke of the mark must not stay in the air.
TEST_F(DecalTest, SmokeRisesFromTheGround) {
    const DecalRoot* mark = Mark(DecalType::Explosion_1, 8000);
    const Transform& smoke = mark->effects.front()->transform;
    // The first pass digs 400 deep, which gives the 1600 that the second pass expects.
    for (const float height : {2000.0f, 1600.0f}) {
        Advance(60);
        EXPECT_NEAR(smoke.GetWorldPosition().y, height, 1);
        Dig({8000, 2000}, 2.5);
    }
}

}
}
