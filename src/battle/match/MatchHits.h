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

/// Deals the hits and blasts of a match to its tanks, counts them, and praises the player for the good ones.
class MatchHits {
public:
    explicit MatchHits(Level& level) : _level(level) {}

    /// From now on hits belong to a new shot.
    void BeginShot();

    /// Whether the present shot has met a tank, even if it took no harm.
    bool HasMetTank() const { return _hits > 0; }

    void Apply(Tank& tank, const DamageInfo& hit, const HitCause& cause);

    /// What the ground does to a side whose turn begins: it waits for the camera, but not for a side that is
    /// done before.
    void ApplyLater(Tank& tank, const DamageInfo& hit, const HitCause& cause);
    void ApplyWaiting();

    void ExplodeOnTeam(const Team& team, const DamageInfo& explosion, const HitCause& cause);
    void ExplodeOnGraves(const DamageInfo& explosion);
    void FreezeTeam(const Team& team, const DamageInfo& explosion, FreezeType type) const;
    void PlayBell();

    /// Whether the player's tank was hurt by an opponent's shot since this was asked last.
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
    double _bellTime = 0;        // When one has rung last.
    bool _wasEnemyHurt = false;  // By the present shot.
    bool _wasPlayerHurt = false;
    bool _isPerfect = false;  // The present shot.
    std::vector<WaitingHit> _waiting;
    int _waitings = 0;                             // How often they were applied.
    std::set<Ref<WeaponGeneral>> _weaponsThatHit;  // Those of the player's present shot that met an enemy.
};

}
