/*
 * Turns direct hits and explosions into lost health, then counts them, praises the player and
 * reports the result. Apply and Explode take the same path: scale the damage by its owner, let a
 * shield take it, otherwise soften it, hurt the tank, and then call Count, the praise and Tell.
 * Count records which projectiles have hit, and the praise reads this, so Count has to run first;
 * BeginShot clears the record between shots. Hits from ApplyLater wait in a list until
 * ApplyWaiting sends them through Apply.
 */
#include "battle/match/MatchHits.h"

#include "battle/AchivementInfo.h"
#include "battle/camera/CameraController.h"
#include "battle/EffectManager.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/match/MatchReports.h"
#include "battle/match/RoundHalfToEven.h"
#include "battle/PositiveFeedback.h"
#include "battle/PositiveFeedbackType.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankDefensiveProtocol.h"
#include "battle/tanks/TankShieldBarrier.h"
#include "battle/terrain/Grave.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"

#include <algorithm>
#include <ranges>

namespace GameFlow {

namespace {

constexpr float ThrowRange = 1000;  // Explosions throw only tanks that are nearer than this.
constexpr float ThrowForce = 200 * DamageBase::TANK_FLY_SCALE;
constexpr float ThrowRadius = 2000;
constexpr float CriticalStrength = 0.7;
constexpr int BellCount = 8;
constexpr float GraveEffectSeconds = 1.5;

float GetDistance(const Component& component, const DamageInfo& explosion) {
    return (component.GetTransform().GetWorldPosition() - explosion.position).GetLength();
}

float GetOwnerMultiplier(const DamageInfo& hit) {
    return hit.ownerTank ? hit.ownerTank->damageMultiplier : 1;
}

/// Returns the damage that is left after the tank's protection.
int Soften(const Tank& tank, float damage) {
    return RoundHalfToEven(tank.tankDefensiveProtocol ? tank.tankDefensiveProtocol->Soften(damage) : damage);
}

TankShieldBarrier* FindShield(const Tank& tank) {
    return EffectsOnTerrainManager::Instance().IsTankUnderShieldBarier(tank);
}

// Has to run after the damage is dealt, because the tank's state at this moment decides between a
// changed health and a death.
void Tell(Tank& tank, int damage, const DamageInfo& hit, const HitCause& cause) {
    AchivementInfo info;
    static_cast<HitCause&>(info) = cause;
    info.type = tank.IsAlive() ? AchivementType::TankHealthPointsChanged : AchivementType::TankDeath;
    info.damagedTank = tank;
    info.damageHealthPoints = damage;
    info.damageInfo = hit;
    Level::OnApplyHit(info);
}

}

// Leaves _wasPlayerHurt alone, because that has to last until PraiseToughNut reads it at the start
// of a turn.
void MatchHits::BeginShot() {
    _hits = 0;
    _currentBellIndex = 1;
    _wasEnemyHurt = false;
    _isPerfect = false;
    _weaponsThatHit.clear();
}

void MatchHits::Apply(Tank& tank, const DamageInfo& hit, const HitCause& cause) {
    // Without this check, a hit on a dead tank would make Tell report its death again.
    if (!tank.IsAlive())
        return;
    const int damage = RoundHalfToEven(hit.hitDamage * GetOwnerMultiplier(hit));
    // The shield gets the damage before the tank's own protection, and the hit is then neither
    // counted nor praised nor reported.
    if (TankShieldBarrier* shield = FindShield(tank))
        return shield->ApplyDamage(damage);
    _level.SetCurrentTimeScale(_level.defaultTimeScale);
    const int taken = tank.ApplyHit(Soften(tank, damage), hit);
    // True only if this very hit killed the tank and came from a terrain weapon. Set before Tell,
    // so that it is up to date when the hit is reported.
    tank.IsDeadByTerrainEffect = !tank.IsAlive() && cause.terrainWeaponInfo;
    Count(tank, taken, hit, cause);
    // Cleared here and set again by PraiseHit if the shot is still perfect, so the turn report
    // follows the latest hit.
    _reports.turnEventData.PerfectShoot = false;
    if (cause.weapon && !cause.terrainWeaponInfo && IsPlayers(hit) && &tank != _level.GetPlayerTank())
        PraiseHit(hit, cause);
    Tell(tank, taken, hit, cause);
}

void MatchHits::ApplyLater(Tank& tank, const DamageInfo& hit, const HitCause& cause) {
    if (std::ranges::find(*_level.GetCurrentTeam(), Ref<Tank>(tank)) == _level.GetCurrentTeam()->end())
        return;
    if (_waitingHits.empty())
        _level.Run(_level.After(CameraController::Instance().tweenOnFlyToCurrentTeamTargeting,
                                [this, number = _waitingsApplied] {
                                    // Suppose the delay began with number 3. If ApplyWaiting runs
                                    // earlier, the counter becomes 4 and this call does nothing,
                                    // so it can't deal hits too soon that were queued later with a
                                    // delay of their own.
                                    if (number == _waitingsApplied)
                                        ApplyWaiting();
                                }));
    _waitingHits.push_back({tank, hit, cause});
}

void MatchHits::ApplyWaiting() {
    ++_waitingsApplied;
    // The list is emptied before the loop, so a hit that is postponed meanwhile starts a new batch
    // and doesn't disturb the loop.
    for (const WaitingHit& waiting : std::exchange(_waitingHits, {})) {
        if (waiting.tank)
            Apply(*waiting.tank, waiting.hit, waiting.cause);
        Level::OnApplyHitBeforeTargeting();
    }
}

void MatchHits::ExplodeOnTeam(const Team& team, const DamageInfo& explosion, const HitCause& cause) {
    // Goes through a copy, so the loop stays valid if an explosion changes the team.
    for (const Ref<Tank>& tank : Team(team) | std::views::reverse) {
        // A missing tank gets a distance equal to the radius, which fails the strict comparison
        // below, so it is never dereferenced.
        const float distance = tank ? GetDistance(*tank, explosion) : explosion.radius;
        if (distance < explosion.radius && tank->IsAlive())
            Explode(*tank, explosion, cause);
    }
}

void MatchHits::Explode(Tank& tank, const DamageInfo& explosion, const HitCause& cause) {
    const float strength = WeaponDamage::AddExplodeForce(tank.GetTransform().GetWorldPosition(), explosion);
    // For example, a strength of 0.5 with 61 points and a multiplier of 1 gives 30.5. A shield
    // gets 30, because the cast cuts the fraction, while a tank gets a rounded value after its
    // protection.
    const float damage = strength * explosion.explosionDamage * GetOwnerMultiplier(explosion);
    if (TankShieldBarrier* shield = FindShield(tank))
        return shield->ApplyDamage(int(damage));

    const int taken = tank.ApplyHit(Soften(tank, damage), explosion);
    Count(tank, taken, explosion, cause);
    if (IsPlayers(explosion) && &tank != _level.GetPlayerTank())
        PraiseBlast(strength, explosion, cause);
    Tell(tank, taken, explosion, cause);
    if (!explosion.disableFlyingForTank)
        Throw(tank, explosion);
}

void MatchHits::Throw(Tank& tank, const DamageInfo& explosion) {
    if (GetDistance(tank, explosion) >= ThrowRange || tank.IsFrozenCantMove || !tank.IsCanAddForce())
        return;
    Level::OnTankIsFlyAfterExplode(tank);
    _level.SetCurrentTimeScale(_level.defaultTimeScale);
    // Zero stands for the usual force; a value of 2 doubles it.
    const float force = ThrowForce * (explosion.tankFlyForce != 0 ? explosion.tankFlyForce : 1);
    TerrainBase::AddExplosionForce(tank, force, explosion.position.GetFlat(), ThrowRadius);
}

void MatchHits::ExplodeOnGraves(std::vector<Ref<Grave>>& graves, const DamageInfo& explosion) {
    for (const Ref<Grave>& grave : graves)
        if (grave && GetDistance(*grave, explosion) < explosion.radius) {
            // The effect is put on the grave's parent, since the grave itself is destroyed right
            // after.
            EffectManager::Instance().PlayEffectWith(EffectType::DestroyGrave, *grave->GetOwner().GetParent(),
                                                     grave->GetTransform().GetPosition(), GraveEffectSeconds);
            grave->GetOwner().Destroy();
        }
    std::erase_if(graves, [](const Ref<Grave>& grave) { return !grave; });
}

void MatchHits::FreezeTeam(const Team& team, const DamageInfo& explosion, FreezeType type) const {
    for (const Ref<Tank>& tank : team | std::views::reverse)
        if (tank && tank->IsAlive() && GetDistance(*tank, explosion) < explosion.radius)
            tank->Freeze(type);
        else if (tank)
            tank->UnFreeze(FreezeType::DecreaseSpeed);
}

void MatchHits::Count(const Tank& tank, int damage, const DamageInfo& hit, const HitCause& cause) {
    const bool isPlayer = &tank == _level.GetPlayerTank();
    const bool isHurt = damage > 0;
    _reports.turnEventData.Dmg += damage;
    // HasMetTank is still false for the first tank that the shot touches, because _hits grows only
    // at the end of this method. So the sound plays at most once in a shot.
    if (isHurt && !HasMetTank() && _level.IsMyShoot() && !isPlayer && hit.weaponType != WeaponType::Nuke)
        SoundManager::Instance().PlayAudioWithKey("hit");
    if (isHurt && isPlayer && !_level.IsMyShoot())
        _wasPlayerHurt |=
            _level.levelType == LevelType::LevelTournament || _level.levelType == LevelType::VsAILevel;
    // Counts shots, not projectiles: a shot that hurts enemies with five projectiles adds 1.
    if (isHurt && !isPlayer && !_wasEnemyHurt &&
        _level.GetCurrentLevelState() == LevelState::FirstTeamShoot) {
        _wasEnemyHurt = true;
        ++MatchReports::amountApplyHits;
    }
    ++_hits;
    if (IsPlayers(hit) && !isPlayer)
        _weaponsThatHit.insert(cause.weapon);
}

// Praises the player for a hit: for a combo if several projectiles of the shot have hit an enemy, and
// otherwise for a perfect shot if the weapon allows it. A perfect shot is praised only once, since a beam
// hits in each physics step.
void MatchHits::PraiseHit(const DamageInfo& hit, const HitCause& cause) {
    const bool canBePerfect = hit.positiveFeedbackType == PositiveFeedbackType::HitDamage ||
                              hit.positiveFeedbackType == PositiveFeedbackType::Both ||
                              cause.weapon->DivideNumber == 1;
    // Count has just stored this weapon, so the size is at least 1 here; from 2 on it is a combo.
    if (_weaponsThatHit.size() != 1 || !canBePerfect)
        return PraiseCombo();
    _reports.turnEventData.PerfectShoot = true;
    if (std::exchange(_isPerfect, true))
        return;
    ++MatchReports::amountPerfectShots;
    Praise(PositiveFeedbackType::PerfectShot);
}

void MatchHits::PraiseBlast(float strength, const DamageInfo& explosion, const HitCause& cause) {
    if (cause.weapon && !cause.terrainWeaponInfo)
        PraiseCombo();
    const bool isWhole = cause.mine || (cause.weapon && cause.weapon->DivideNumber <= 1);
    // A strength of 0.8 earns CriticalHit and 0.5 earns Hit. The praise is shown only if the
    // explosion is set up for exactly the earned kind.
    const PositiveFeedbackType earned =
        strength > CriticalStrength ? PositiveFeedbackType::CriticalHit : PositiveFeedbackType::Hit;
    if (isWhole && explosion.positiveFeedbackType == earned)
        Praise(earned);
}

void MatchHits::PraiseCombo() {
    PositiveFeedback* feedback = _level.GetCurrentPositiveFeedback();
    if (feedback && _weaponsThatHit.size() > 1)
        feedback->StartFeedback(PositiveFeedbackType::Combo, int(_weaponsThatHit.size()));
}

void MatchHits::Praise(PositiveFeedbackType type) {
    if (PositiveFeedback* feedback = _level.GetCurrentPositiveFeedback())
        feedback->StartAnimationFeedback(type);
}

bool MatchHits::IsPlayers(const DamageInfo& hit) const {
    return hit.ownerTank && hit.ownerTank.Get() == _level.GetPlayerTank();
}

// Plays a bell for a hit: bell 2 for the first hit of a shot, bell 3 for the second, and so on up to bell 8.
void MatchHits::PlayBell() {
    _currentBellIndex = std::min(_currentBellIndex + 1, BellCount);
    SoundManager::Instance().PlayAudioWithKey("DAMAGE_BELL" + std::to_string(_currentBellIndex));
}

void MatchHits::PraiseToughNut(bool isLeftTurn) {
    // Taken and cleared at each call, even if no praise follows, so that an old injury doesn't
    // count in a later turn.
    const bool wasHurt = std::exchange(_wasPlayerHurt, false);
    if (!isLeftTurn || !wasHurt || _wasToughNutShowed || !_level.GetPlayerTank()->IsPlayerTankToughNut())
        return;
    _wasToughNutShowed = true;
    Praise(PositiveFeedbackType::ToughNut);
}

}
