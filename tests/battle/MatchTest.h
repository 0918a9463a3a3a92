#pragma once

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "foundation/kinds/TankType.h"
#include "tests/GameTest.h"

namespace GameFlow {

/// Plays matches as fast as it can, without drawing them:
///
///     Start(LevelType::OneVsOneLevel);
///     PlayUntil(LevelState::FirstTeamTargeting);
///     Fire(45, 0.5);
///     PlayUntil(LevelState::SecondTeamTargeting);
///
/// The same seed gives the same match.
class MatchTest : public engine::GameTest {
protected:
    explicit MatchTest(std::uint64_t seed = 1);
    ~MatchTest() override;

    /// Fails if an error was logged during the match.
    void TearDown() override;

    /// Starts a match. Afterwards the tanks exist, but are still in the air.
    Level& Start(LevelType type, TankType left = TankType::Abrams, TankType right = TankType::AbramsEnemy);

    /// Makes the grounds of the next matches wider than the screen: from -10400 to 10300.
    void UseWideGround();

    void EndMatch();

    void Play(double seconds);

    /// Plays until the condition is true, for this many seconds at most. Returns whether it became true.
    bool PlayUntil(const std::function<bool()>& condition, double longest = 60);
    bool PlayUntil(LevelState state, double longest = 60);

    /// Aims and fires for the team whose turn it is, as the battle window does.
    void Fire(float angle, float power);

    /// Makes the ground level at a height of 2000. With a slope, the ground has this height at x = 0, and
    /// rises by "slope" units for each unit to the right. Puts the first tank of each team onto it.
    void Flatten(float slope = 0, float leftX = 0, float rightX = 6000);

    Level& GetMatch() const;
    Tank& GetLeft() const { return *GetMatch().firstTeamTanks.front(); }
    Tank& GetRight() const { return *GetMatch().secondTeamTanks.front(); }
};

}
