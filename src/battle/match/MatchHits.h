#pragma once

#include "battle/HitCause.h"
#include "battle/LevelTeams.h"
#include "battle/weapons/base/DamageInfo.h"
#include "engine/core/Enum.h"

#include <set>

namespace GameFlow {

DECLARE_ENUM(FreezeType)
DECLARE_ENUM(PositiveFeedbackType)
class Level;

/// The damage in a match: hurts tanks by hits and explosions, counts the hits, and praises the player for
/// good ones.
class MatchHits {
public:
    explicit MatchHits(Level& level) : _level(level) {}

    /// Starts to count the hits of a new shot.
    void BeginShot();

    /// Whether the present shot has hit a tank, even without damage. A tank under a shield doesn't count.
    bool HasMetTank() const { return _hits > 0; }

    void Apply(Tank& tank, const DamageInfo& hit, const HitCause& cause);

    /// Postpones the damage of burning ground or the like until the camera has reached the team whose turn
    /// begins. If the team fires earlier, ApplyWaiting deals the damage at once.
    void ApplyLater(Tank& tank, const DamageInfo& hit, const HitCause& cause);
    void ApplyWaiting();

    void ExplodeOnTeam(const Team& team, const DamageInfo& explosion, const HitCause& cause);
    void ExplodeOnGraves(const DamageInfo& explosion);
    void FreezeTeam(const Team& team, const DamageInfo& explosion, FreezeType type) const;
    void PlayBell();

    /// Whether the player's tank has lost health since the last call, except by the player's own shots.
    /// Always false outside of tournaments and VsAILevel.
    bool TakeWasPlayerHurt();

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
    int _hits = 0;
    int _currentBellIndex = 1;
    bool _wasEnemyHurt = false;  // Whether the present shot has hurt an enemy.
    bool _wasPlayerHurt = false;
    bool _isPerfect = false;  // Whether the present shot was praised as perfect.
    std::vector<WaitingHit> _waitingHits;
    int _waitingsApplied = 0;  // Counts how often _waitingHits were applied.
    // Projectiles of the player's present shot that have hit an enemy.
    std::set<Ref<WeaponGeneral>> _weaponsThatHit;
};

}
