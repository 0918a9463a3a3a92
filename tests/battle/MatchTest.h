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

    /// Nothing may go wrong in a match.
    void TearDown() override;

    /// Afterwards the tanks are there, and hang in the air.
    Level& Start(LevelType type, TankType left = TankType::Abrams, TankType right = TankType::AbramsEnemy);

    /// For what needs more room than one screen has: the grounds of the next matches go from -10400 to 10300.
    void UseWideGround();

    void EndMatch();

    void Play(double seconds);

    /// Plays until something is so, at most so many seconds. Tells whether it came to that.
    bool PlayUntil(const std::function<bool()>& condition, double longest = 60);
    bool PlayUntil(LevelState state, double longest = 60);

    /// Aims and fires for the side whose turn it is, as the battle window does.
    void Fire(float angle, float power);

    /// Makes a plain 2000 high, or one long slope that is so high at x = 0, and puts the tanks onto it.
    void Flatten(float slope = 0, float leftX = 0, float rightX = 6000);

    Level& GetMatch() const;
    Tank& GetLeft() const { return *GetMatch().firstTeamTanks.front(); }
    Tank& GetRight() const { return *GetMatch().secondTeamTanks.front(); }
};

}
