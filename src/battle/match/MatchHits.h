#pragma once

#include "battle/HitCause.h"
#include "battle/LevelTeams.h"
#include "battle/weapons/base/DamageInfo.h"
#include "engine/core/Enum.h"

#include <set>

namespace GameFlow {

DECLARE_ENUM(FreezeType)
DECLARE_ENUM(PositiveFeedbackType)
class Grave;
class Level;
class MatchReports;

/// Handles the damage in a match: hurts tanks by hits and explosions, counts the hits, and praises the player
/// for good ones.
class MatchHits {
public:
    MatchHits(Level& level, MatchReports& reports) : _level(level), _reports(reports) {}

    /// Starts to count the hits of a new shot.
    void BeginShot();

    /// Whether the current shot has hit a tank, even without damage. A tank under a shield doesn't count.
    bool HasMetTank() const { return _hits > 0; }

    void Apply(Tank& tank, const DamageInfo& hit, const HitCause& cause);

    /// Postpones the damage of patches and acid until the camera has reached the team whose turn begins, and
    /// ignores tanks of the other team. If the team fires earlier, ApplyWaiting deals the damage at once.
    void ApplyLater(Tank& tank, const DamageInfo& hit, const HitCause& cause);
    void ApplyWaiting();

    void ExplodeOnTeam(const Team& team, const DamageInfo& explosion, const HitCause& cause);
    static void ExplodeOnGraves(std::vector<Ref<Grave>>& graves, const DamageInfo& explosion);
    void FreezeTeam(const Team& team, const DamageInfo& explosion, FreezeType type) const;
    void PlayBell();

    /// Call this at the start of each turn. In tournaments and VsAILevel, praises the player once if the
    /// player's tank was hurt in the opponent's turn and has survived with little health.
    void PraiseToughNut(bool isLeftTurn);

private:
    struct WaitingHit {
        Ref<Tank> tank;
        DamageInfo hit;
        HitCause cause;
    };

    void Explode(Tank& tank, const DamageInfo& explosion, const HitCause& cause);
    void Throw(Tank& tank, const DamageInfo& explosion);
    void Count(const Tank& tank, int damage, const DamageInfo& hit, const HitCause& cause);
    void PraiseHit(const DamageInfo& hit, const HitCause& cause);
    void PraiseBlast(float strength, const DamageInfo& explosion, const HitCause& cause);
    void PraiseCombo();
    void Praise(PositiveFeedbackType type);
    bool IsPlayers(const DamageInfo& hit) const;

    Level& _level;
    MatchReports& _reports;
    int _hits = 0;
    int _currentBellIndex = 1;
    bool _wasEnemyHurt = false;  // Whether the current shot has hurt an enemy.
    // Whether the player's tank has lost health in the current turn, except by the player's own shots. Always
    // false outside of tournaments and VsAILevel.
    bool _wasPlayerHurt = false;
    bool _wasToughNutShowed = false;
    bool _isPerfect = false;  // Whether the current shot was praised as perfect.
    std::vector<WaitingHit> _waitingHits;
    // Counts the calls of ApplyWaiting, so that a delayed call does nothing if the hits were applied earlier.
    int _waitingsApplied = 0;
    // Projectiles of the player's current shot that have hit an enemy.
    std::set<Ref<WeaponGeneral>> _weaponsThatHit;
};

}
