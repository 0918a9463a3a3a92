#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {
namespace {

/// Fires weapons one after another, always on the same hills and with healthy tanks.
class EveryWeaponTest : public MatchTest, public testing::WithParamInterface<int> {
protected:
    void SetUp() override {
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        _hills = TerrainManager::Instance().currentTerrain->startTerrainPoints;
    }

    /// Whether the shot is over within a minute, and nothing of it is left.
    bool FireFrom(float x, WeaponType weapon, int level, float angle) {
        Level& match = GetMatch();
        TerrainManager::Instance().UpdateTerrain(_hills);
        for (const Ref<Tank>& tank : match.tanks) {
            tank->hpMultiplier = 100;  // Nobody dies of it.
            tank->SetHealthPoints(tank->GetMaxHealthPoints());
        }
        Tank& tank = *match.GetCurrentTeam()->front();
        Tank& enemy = *match.GetEnemyTeam().front();
        Put(tank, x);
        Put(enemy, x > 0 ? x - 4000 : x + 4000);
        tank.ChangeWeapon(CharacterManager::Instance().WeaponByType(weapon), level);
        Fire(x > 0 ? 180 - angle : angle, 0.6f);
        const bool isOver = PlayUntil([&] { return !match.IsShooting(); }, 60) && match.weapons.empty();
        return PlayUntil([&] { return match.IsTargeting(); }, 20) && isOver;
    }

private:
    static void Put(Tank& tank, float x) {
        const Vec2 ground = TerrainManager::Instance().GetTerrainPositionForCurrentXPosition(x);
        tank.GetTransform().SetWorldPosition({x, ground.y, 0});
    }

    std::vector<Vec2> _hills;
};

TEST_P(EveryWeaponTest, EndsWhereverItIsFired) {
    for (const WeaponType weapon : ValuesOf<WeaponType>()) {
        if (weapon == WeaponType::None || !CharacterManager::HasWeapon(weapon))
            continue;
        for (const float angle : {0.0f, 45.0f, 90.0f})
            for (const float x : {-9500.0f, 0.0f, 9500.0f})
                EXPECT_TRUE(FireFrom(x, weapon, GetParam(), angle))
                    << NameOf(weapon) << ", " << angle << " degrees, from " << x;
    }
}

INSTANTIATE_TEST_SUITE_P(Level, EveryWeaponTest, testing::Values(1, 3, 6));

}
}
