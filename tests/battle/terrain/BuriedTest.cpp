#include "battle/terrain/Buried.h"

#include "battle/MatchRandom.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "foundation/kinds/LevelType.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {
namespace {

class BuriedTest : public MatchTest {
protected:
    BuriedTest() { Start(LevelType::OneVsOneLevel); }

    /// Gives the match this random seed and a new ground. Returns what is buried in the ground.
    const Buried& Renew(int seed) {
        TerrainManager& manager = TerrainManager::Instance();
        GetMatch().SetRandom(MatchRandom(seed));
        manager.currentTerrain->GetOwner().Destroy();
        manager.CreateTerrain(BackgroundType::Canyon);
        Advance(2);
        return *manager.currentTerrain->GetOwner().FindInChildren<Buried>();
    }

    static std::vector<Rect> GetAreas(const Buried& buried) {
        std::vector<Rect> areas;
        for (const Buried::Thing& thing : buried.GetThings())
            areas.push_back(thing.area);
        return areas;
    }
};

TEST_F(BuriedTest, EachMatchShowsOtherThingsWithoutChangingItsRandomNumbers) {
    std::vector<std::vector<Rect>> places;
    for (const int seed : {5, 6, 5}) {
        places.push_back(GetAreas(Renew(seed)));
        ASSERT_GT(places.back().size(), 50u);
        // The first five are little pictures, such as a mole in a train, which lie so deep that the random
        // hills make no difference. The places of the others, such as stones, depend on the hills.
        places.back().resize(5);
        EXPECT_EQ(GetMatch().GetRandom().Next(1000000), MatchRandom(seed).Next(1000000));
    }
    EXPECT_NE(places[0], places[1]);
    EXPECT_EQ(places[0], places[2]) << "as on the other device of an online match";
}

TEST_F(BuriedTest, ThingsVanishWhenACraterCutsThem) {
    const Buried& buried = Renew(1);
    const std::size_t count = buried.GetThings().size();
    TerrainManager& manager = TerrainManager::Instance();
    for (float x = 400; x <= 6400; x += 600)
        manager.DecreaseTerrain({x, 1500, 0}, 3, DecalType::None, 1, BezierPlatformType::MediumExplodeCrater);
    Advance(1);
    EXPECT_LT(buried.GetThings().size(), count);
    for (const Rect& area : GetAreas(buried))
        for (const float x : {area.x, area.GetCenter().x, area.GetEndX()})
            EXPECT_LT(area.GetEndY(), manager.currentTerrain->GetSurfaceHeight(x));
}

}
}
