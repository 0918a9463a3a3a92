/*
 * Drives a match by advancing the game loop in fixed steps of a tenth of a second, so that time
 * passes as fast as the loop can run. Waiting, firing and ending a match all build on these steps.
 * Logged errors are collected from construction on and make the test fail in TearDown.
 */
#include "tests/battle/MatchTest.h"

#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainManager.h"
#include "devtools/DebugMatch.h"
#include "engine/core/Random.h"
#include "foundation/CustomDebug.h"
#include "gameflow/LevelManager.h"
#include "tests/battle/terrain/WideGround.h"

namespace GameFlow {

namespace {

constexpr double FrameSeconds = 0.1;

}

MatchTest::MatchTest(std::uint64_t seed) {
    Random::Seed(seed);
    // The handler is global and captures this, so the destructor has to clear it.
    CustomDebug::onMessage = [this](const std::string& kind, const std::string& message) {
        if (kind == "Error: ")
            errors.push_back(message);
    };
}

MatchTest::~MatchTest() {
    CustomDebug::onMessage = {};
    // Removes what UseWideGround has added. Both use the address of game as the key, so they have
    // to agree on it.
    Level::OnTankCreate.RemoveAll(&game);
}

void MatchTest::TearDown() {
    EXPECT_EQ(errors, engine::Lines());
}

Level& MatchTest::Start(LevelType type, TankType left, TankType right) {
    Level& match = DebugMatch::Start(type, left, right);
    game.loop.Advance(0);
    return match;
}

// Widens the ground when the first tank is created: by then the ground exists, but has no surface yet.
void MatchTest::UseWideGround() {
    Level::OnTankCreate.Add(
        &game,
        [](Tank&) {
            TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
            Widen(ground);
            ground.GetTransform().SetPosition({ground.leftBorder, 0, ground.GetTransform().GetPosition().z});
        });
}

void MatchTest::EndMatch() {
    DebugMatch::End();
    // Gives the game one frame to carry out the end before the next match starts.
    Play(FrameSeconds);
}

void MatchTest::Play(double seconds) {
    // Time is rounded up to whole frames: 0.25 seconds play three of them.
    for (double time = 0; time < seconds; time += FrameSeconds)
        game.loop.Advance(FrameSeconds);
}

bool MatchTest::PlayUntil(const std::function<bool()>& condition, double longest) {
    // The condition is checked before the first frame, so nothing is played if it already holds.
    // It is evaluated again for the result and should therefore change nothing itself.
    for (double time = 0; time < longest && !condition(); time += FrameSeconds)
        game.loop.Advance(FrameSeconds);
    return condition();
}

bool MatchTest::PlayUntil(LevelState state, double longest) {
    return PlayUntil([&] { return GetMatch().GetCurrentLevelState() == state; }, longest);
}

void MatchTest::Fire(float angle, float power) {
    // Takes the first tank of the team whose turn it is, so the same call serves both sides.
    Tank& tank = *GetMatch().GetCurrentTeam()->front();
    tank.AngleOnChange(power, angle);
    tank.SetReadyForShot(true);
    GetMatch().Fire();
}

void MatchTest::Flatten(float slope, float leftX, float rightX) {
    TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    // The surface points are relative to the ground, so this is the point at x = 0 in the world.
    // With a slope of 0.1, a point 1000 units to the right of it gets a height of 2100.
    const float middle = -ground.GetTransform().GetWorldPosition().x;
    for (int i = 1; i < ground.GetSurfaceCount(); ++i) {
        Vec2& point = ground.startTerrainPoints[std::size_t(i)];
        point.y = 2000 + slope * (point.x - middle);
    }
    // The collider has to match the new points before the tanks are put onto them.
    ground.UpdateCollider();
    for (const auto& [tank, x] : {std::pair(&GetLeft(), leftX), std::pair(&GetRight(), rightX)}) {
        tank->GetTransform().SetWorldPosition({x, 2000, 210});
        tank->GetEngine().ForceUpdatePosition();
        tank->SetMovingState(MovingState::None);  // Turns the tank so that it stands flat on the ground.
    }
    Play(0.3);
}

Level& MatchTest::GetMatch() const {
    // Needs a level that has been started, since the pointer is used without a check.
    return *LevelManager::Instance().GetLevel();
}

}
