#include "tests/battle/MatchTest.h"

#include "engine/core/Random.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/StoryManager.h"

namespace GameFlow {

namespace {

constexpr double FrameSeconds = 0.1;

}

MatchTest::MatchTest(std::uint64_t seed) {
    Random::Seed(seed);
}

void MatchTest::TearDown() {
    std::erase_if(errors, [](const std::string& error) { return error.find("Sound") != std::string::npos; });
    EXPECT_EQ(errors, engine::Lines());
}

Level& MatchTest::Start(LevelType type, TankType left, TankType right) {
    LevelManager& manager = LevelManager::Instance();
    const ContentManager& content = ContentManager::Instance();
    manager.currentLevelType = type;
    manager.currentSessionTankTypeLeftPlayer = left;
    manager.currentSessionTankTypeRightPlayer = right;
    manager.currentSessionWeaponLeftPlayer = content.GetStartWeaponForTank(left);
    manager.currentSessionWeaponRightPlayer = content.GetStartWeaponForTank(right);
    manager.levelSetup = StoryManager::Instance().GetLevelSetup();
    GameManager::Instance().SetCurrentGameState(GameState::Versus);
    manager.CreateLevel();
    GameManager::Instance().SetCurrentGameState(GameState::Game);
    game.loop.Advance(0);
    return *manager.GetLevel();
}

void MatchTest::EndMatch() {
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    LevelManager::Instance().ShowBackground();
    Play(FrameSeconds);
}

void MatchTest::Play(double seconds) {
    for (double time = 0; time < seconds; time += FrameSeconds)
        game.loop.Advance(FrameSeconds);
}

bool MatchTest::PlayUntil(const std::function<bool()>& condition, double longest) {
    for (double time = 0; time < longest && !condition(); time += FrameSeconds)
        game.loop.Advance(FrameSeconds);
    return condition();
}

bool MatchTest::PlayUntil(LevelState state, double longest) {
    return PlayUntil([&] { return GetMatch().GetCurrentLevelState() == state; }, longest);
}

void MatchTest::Fire(float angle, float power) {
    Tank& tank = *GetMatch().GetCurrentTeam()->front();
    tank.AngleOnChange(power, angle);
    tank.SetReadyForShot(true);
    GetMatch().Fire();
}

Level& MatchTest::GetMatch() const {
    return *LevelManager::Instance().GetLevel();
}

}
