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
        float angle = 45;  ///< Above the direction of the opponent.
        float miss = 0;    ///< Units, seen from the opponent; less than 0 is short.
        int level = 1;
        float tap = 0;     ///< Seconds after which the player taps.
        float crater = 0;  ///< So far behind him is one, or before him, and he leans into it.
    };

protected:
    enum class Ground { Wide, AsInTheGame };

    explicit ShootingRange(Ground ground = Ground::Wide);

    /// Makes a plain of the hills, with nothing on it.
    void Flatten();

    /// Restores ground and tanks. The side whose turn it is stands at x, the other one so far to its right.
    void Prepare(float x, float distance);

    void Load(WeaponType weapon, int level);

    /// Whether the shot ends within a minute and leaves nothing behind. Then it is the other side's turn.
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
