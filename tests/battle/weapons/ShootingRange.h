#pragma once

#include "foundation/kinds/WeaponType.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

/// Fires weapons one after another, each time with healthy tanks on the same ground:
///
///     Flatten();
///     EXPECT_EQ(Shoot(WeaponType::BigShot, {.angle = 60}), 22);
class ShootingRange : public MatchTest {
public:
    struct Aim {
        float angle = 45;  ///< Angle of the shot, in degrees above the direction of the opponent.
        float miss = 0;    ///< Units from the opponent to where the shot lands. Negative: falls short.
        int level = 1;
        float tap = 0;  ///< Seconds from the shot until the player taps, or 0 for no tap.
        /// Units from the opponent to a crater behind him. Negative: in front. He leans into it. 0: none.
        float crater = 0;
    };

protected:
    enum class Ground { Wide, AsInTheGame };

    explicit ShootingRange(Ground ground = Ground::Wide);

    /// Makes the ground level and removes everything on it.
    void Flatten();

    /// Restores the ground and both tanks: the one whose turn it is at x, the other one at x + distance.
    void Prepare(float x, float distance);

    void Load(WeaponType weapon, int level);

    /// Plays until the other team's turn. Returns false after a minute, or if a projectile is left.
    bool PlayShot();

    /// Fires at the opponent, and returns the damage.
    int Shoot(WeaponType weapon, const Aim& aim);

    Tank& GetShooter() const { return *GetMatch().GetCurrentTeam()->front(); }
    Tank& GetTarget() const { return *GetMatch().GetEnemyTeam().front(); }

private:
    float GetPower(const Aim& aim) const;
    void LeanTarget(float crater);
    void Clean() const;

    std::vector<Vec2> _ground;
};

}
