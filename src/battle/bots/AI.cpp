/*
 * Plays a bot's turn as a state machine that is stepped every frame. When the bot's team may aim,
 * BeginTurn waits and calls Activate, which picks a direction and sets _isActive; the transitions
 * then lead from Waiting through Prepare, an optional loop of Moving and Braking, Targeting and
 * Shooting back to Waiting. The parts talk through flags: BeginDrive raises _isMoveStateAvailable,
 * CheckDrive asks for a stop with _isBrakeAI, and Brake answers it by starting another drive or
 * stopping the tank. Many decisions draw from the match's random numbers, so the order of
 * conditions that contain a draw is part of the behavior.
 */
#include "battle/bots/AI.h"

#include "battle/BonusManager.h"
#include "battle/bots/AIAim.h"
#include "battle/bots/AIWeapons.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/Mine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(AI)

namespace {

constexpr float PauseSeconds = 2;  // Seconds before the bot's turn, and between driving and aiming.
constexpr int AIDefaultHealthPoint = 100;
constexpr float BORDERS_OFFSET_KOEF = 0.35f;
constexpr float MINE_RADIUSES_COUNT = 6;
constexpr float SecondsInEffect = 0.1f;
constexpr int EmojiHealth = 10;

// Whatever isn't MoveLeft, including None and Braking, gives MoveLeft.
MovingState GetOpposite(MovingState state) {
    return state == MovingState::MoveLeft ? MovingState::MoveRight : MovingState::MoveLeft;
}

float GetDistance(const Component& one, const Component& other) {
    return (one.GetTransform().GetWorldPosition() - other.GetTransform().GetWorldPosition()).GetLength();
}

}

// GetTransitions is virtual. Calling it here and not in a constructor lets the table of a derived
// class take effect.
void AI::OnCreate() {
    _agent.emplace(*this, AIState::Waiting, GetTransitions());
}

void AI::OnEnable() {
    Listen(Level::OnLevelStateChanged, &AI::Level_OnLevelStateChanged);
    Listen(Level::OnApplyHit, &AI::Level_OnApplyHit);
    Listen(GameManager::OnGameStateChanged, &AI::GameManager_OnGameStateChanged);
    Listen(TankEngine::OnMovingStateChanged, &AI::TankEngine_OnMovingStateChanged);
}

Tank& AI::GetTank() const {
    return GetOwner().Get<Tank>();
}

// Needs a running match, as the pointer isn't tested here. OnStep tests it before it does anything
// else with the match.
Level& AI::GetLevel() const {
    return *LevelManager::Instance().GetLevel();
}

LevelState AI::GetCheckingState() const {
    return GetTank().IsRightTank ? LevelState::SecondTeamTargeting : LevelState::FirstTeamTargeting;
}

Vec3 AI::GetEnemyPosition() const {
    return GetLevel().GetAliveEnemy().GetCenterPoint();
}

WeaponGeneral* AI::GetCurrentWeapon() const {
    const std::vector<Ref<WeaponGeneral>>& weapons = GetTank().weapons;
    return weapons.empty() ? nullptr : weapons.front().Get();
}

std::vector<WeaponBarInfo> AI::AvailableWeapons() const {
    return AIWeapons(GetLevel(), GetTank()).GetAvailable(IsMustMiss);
}

int AI::Draw(int max) const {
    return GetLevel().GetRandom().Next(max);
}

// FindBonus belongs to the step into Prepare because CanMove and CanAim both read
// _isMoveStateAvailable, which it decides. The method is called as this->Targeting since the plain
// name means the enumerator here.
AI::Agent::Transitions AI::GetTransitions() {
    using enum AIState;
    return {
        {Waiting, Prepare, &AI::CanPrepare, [this] { FindBonus(); }},
        {Prepare, Moving, &AI::CanMove},
        {Prepare, AIState::Targeting, &AI::CanAim, [this] { Run(this->Targeting(false)); }},
        {Moving, Braking, &AI::MustBrake, [this] { Brake(); }},
        {Braking, Moving, &AI::GoesOn},
        {Braking, AIState::Targeting, &AI::IsAtRest,
         [this] {
             // If this stayed set, IsAtRest would hold in the next turn as soon as the tank began
             // to brake, and the bot would aim while still rolling.
             _isMoveStateEnd = false;
             Run(this->Targeting(true));
         }},
        {AIState::Targeting, Shooting, &AI::CanShoot, [this] { Shoot(); }},
        {Shooting, Waiting, &AI::IsDone},
    };
}

bool AI::CanPrepare() const {
    return _isActive && GetTank().IsAlive();
}

// After a drive, the bot waits for TankEngine_OnMovingStateChanged to report the stop. If the
// engine says that the oil is finished, it doesn't wait for that report.
bool AI::IsAtRest() const {
    return (!_isMoveStateAvailable && _isMoveStateEnd) || GetTank().GetEngine().IsOilFinished();
}

bool AI::CanShoot() const {
    return GetTank().IsReadyForShot();
}

void AI::Shoot() {
    GetLevel().MultiplayerFire(GetTank());
    GetLevel().Fire();
    // Ends the turn: IsDone now lets the bot go back to Waiting.
    _isActive = false;
}

// CheckDrive runs before the agent, so a brake that it asks for is visible to MustBrake in the
// same frame. A bot in Dying isn't stepped any more, unless Activate finds its tank alive and puts
// it back to Waiting.
void AI::OnStep() {
    if (_agent->GetCurrentState() == AIState::Dying || !LevelManager::Instance().GetLevel())
        return;
    if (!GetTank().IsTargetingTank())
        _isActive = false;
    if (_isMoveStateAvailable)
        CheckDrive();
    if (GetTank().IsAlive())
        _agent->Update();
    else
        _agent->SetCurrentState(AIState::Dying);
}

void AI::Level_OnLevelStateChanged(LevelState state, LevelState previous) {
    // Only the start of the turn depends on these conditions. The emoji code below runs for
    // followers and dead tanks too, which keeps its draws independent of them.
    if (state == GetCheckingState() && GetTank().IsAlive() && !MultiplayerManager::IsFollower())
        Run(BeginTurn());
    if (state == LevelState::EffectDelay)
        DrawEmoji(previous);
    if (previous == LevelState::EffectDelay)
        _isEmojiActive = false;
}

Task<> AI::BeginTurn() {
    co_await Seconds(PauseSeconds);
    Activate();
    _adjustMoveTimer = currentAISettings.maxAdjustTime;
}

// A second call during the same turn changes nothing, so the round isn't counted twice and no new
// direction is drawn.
void AI::Activate() {
    if (_isActive)
        return;
    _isActive = _isFirstMovingEntry = true;
    ++_currentRound;
    const Tank* tank = GetOwner().Find<Tank>();
    if (!tank)
        return;
    if (_agent->GetCurrentState() != AIState::Waiting && tank->IsAlive())
        ForgetLastTurn();
    // The comparison must come before the new value is stored. Any difference counts; in the first
    // turn the maximum stands in for the missing value, so a tank with 80 of 100 points counts as
    // damaged.
    _isWasDamaged = GetCurrentHealthPoints() != tank->GetHealthPoints();
    _currentHealthPoints = tank->GetHealthPoints();
    SetMovingState();
}

// Resets the bot if its previous turn has ended in the middle of a drive.
void AI::ForgetLastTurn() {
    _agent->SetCurrentState(AIState::Waiting);
    // A leftover _isBrakeAI would satisfy MustBrake as soon as the new drive began, and a leftover
    // _isMoveStateAvailable would keep CheckDrive running for the old one.
    _isMoveStateAvailable = _isMoveStateEnd = _isBrakeAI = _isStopImmediate = _isAdjustment = false;
}

void AI::Deactivate() {
    _isActive = _isFirstMovingEntry = false;
}

int AI::GetCurrentHealthPoints() const {
    const Tank* tank = GetOwner().Find<Tank>();
    return _currentHealthPoints.value_or(tank ? tank->GetMaxHealthPoints() : AIDefaultHealthPoint);
}

// The turn can end during either wait, so _isActive is tested after both. Without a weapon only
// the aiming is left out: the second wait still draws its random length, and the tank still
// becomes ready, which is what CanShoot waits for.
Task<> AI::Targeting(bool hasMoved) {
    co_await Seconds(hasMoved ? PauseSeconds : 0);
    if (!_isActive)
        co_return;
    if (GetCurrentWeapon())
        AIAim(GetLevel(), GetTank(), *this).Targeting();
    co_await Seconds(
        GetLevel().RandomFloat(currentAISettings.minTimeForTargeting, currentAISettings.maxTimeForTargeting));
    if (_isActive)
        GetTank().SetReadyForShot(true);
}

// These three functions serve only to draw random numbers, for emojis that bots no longer show. Without them,
// a match with the same seed would go on differently.

void AI::Level_OnApplyHit(const AchivementInfo& hit) {
    // Any hit on the player's tank counts, but one on the bot only from 10 points on. After a
    // draw, _isEmojiActive blocks further ones until EffectDelay ends or the game state becomes
    // Game.
    const bool hurtsPlayer = hit.damagedTank.Get() == GetLevel().GetPlayerTank();
    const bool hurtsMe = hit.damagedTank.Get() == &GetTank() && hit.damageHealthPoints >= EmojiHealth;
    if (_isEmojiActive || hit.terrainWeaponInfo || (!hurtsPlayer && !hurtsMe))
        return;
    Draw(100);
    _isEmojiActive = true;
}

// Draws only if no hit has done so. It leaves the flag alone, so a hit during EffectDelay can
// still draw.
void AI::DrawEmoji(LevelState previous) {
    if (!_isEmojiActive && IsShootingState(previous))
        Draw(100);
}

void AI::GameManager_OnGameStateChanged(GameState, GameState state) {
    if (state == GameState::Game)
        _isEmojiActive = false;
}

// On ground from 0 to 100 the offset is 35, which leaves the middle from 35 to 65 free of the
// border rules.
float AI::GetBordersOffset() const {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    return (ground.rightBorder - ground.leftBorder) * BORDERS_OFFSET_KOEF;
}

// A volume of 50 and a speed of 100 give 5 seconds. The drive times in AISettings are percentages
// of this result.
float AI::GetTimeBudget() const {
    const TankEngine& engine = GetTank().GetEngine();
    return engine.gasTankVolume * 10 / engine.defaultSpeed;
}

// The bot drives away from the ends of the ground, away from a mine, or in a random direction.
void AI::SetMovingState() {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const float x = GetTank().GetTransform().GetPosition().x;
    bool isLeft = false;
    // The borders take precedence over the mine, and only the last case uses up a random number.
    // On ground from 0 to 100, a tank at 70 is beyond 65 and goes left, even towards a mine.
    if (x > ground.rightBorder - GetBordersOffset())
        isLeft = true;
    else if (x < ground.leftBorder + GetBordersOffset())
        isLeft = false;
    else if (NearestMine && GetDistance(*NearestMine, GetTank()) < MINE_RADIUSES_COUNT * NearestMine->radius)
        isLeft = NearestMine->GetTransform().GetWorldPosition().x > x;
    else
        isLeft = Draw(2) == 0;
    _movingState = isLeft ? MovingState::MoveLeft : MovingState::MoveRight;
}

void AI::GetNearestMine() {
    // The mine from an earlier call stays in the comparison and is replaced only by a closer one.
    for (const Ref<Mine>& mine : EffectsOnTerrainManager::Instance().minesOnTerrain)
        if (mine && (!NearestMine || GetDistance(*mine, GetTank()) < GetDistance(*NearestMine, GetTank())))
            NearestMine = mine;
    if (NearestMine && GetDistance(*NearestMine, GetTank()) < MINE_RADIUSES_COUNT * NearestMine->radius)
        _isStopImmediate = _isBrakeAI = true;
}

void AI::BeginDrive(MovingState direction, float seconds) {
    _isMoveStateAvailable = true;
    _moveTimer = seconds;
    GetTank().SetMovingState(direction);
}

void AI::CheckDrive() {
    _moveTimer -= Time::Delta();
    Tank& tank = GetTank();
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const float x = tank.GetTransform().GetPosition().x;
    const TankEngine& engine = tank.GetEngine();
    // Only the border ahead matters, so a tank that starts near an end can leave it.
    // _isStopImmediate keeps Brake from starting another drive.
    if ((_movingState == MovingState::MoveLeft && x < ground.leftBorder + GetBordersOffset()) ||
        (_movingState == MovingState::MoveRight && x > ground.rightBorder - GetBordersOffset()) ||
        engine.IsEmpty())
        _isStopImmediate = _isBrakeAI = true;
    if (_moveTimer >= 0)
        return;
    // On a patch that does damage, the tank drives on until it is out, unless it is frozen.
    if (!tank.IsOnDamagedTerrainEffect || engine.isEngineFrozen) {
        // Without _isStopImmediate, Brake may still decide to drive on.
        _isBrakeAI = true;
        return;
    }
    // Prolongs the drive in steps of 0.1 seconds and tests the ground again after each one.
    _moveTimer = SecondsInEffect;
    if (tank.GetMovingState() == MovingState::None)
        tank.SetMovingState(_movingState);
}

// The event reports every tank, hence the comparison with the bot's own. A stop while a drive is
// still running isn't its end and is ignored.
void AI::TankEngine_OnMovingStateChanged(Tank& tank, MovingState state) {
    if (&tank == &GetTank() && _isActive && state == MovingState::None && tank.IsAlive() &&
        !_isMoveStateAvailable)
        _isMoveStateEnd = true;
}

const BonusBox* AI::GetNearestBox() const {
    const BonusBox* nearest = nullptr;
    for (const Ref<BonusBox>& box : BonusManager::Instance().bonusBoxes)
        if (box && (!nearest || GetDistance(*box, GetTank()) <= GetDistance(*nearest, GetTank())))
            nearest = box.Get();
    return nearest;
}

void AI::FindBonus() {
    if (!GetTank().IsTargetingTank())
        return;
    const Tank& tank = GetTank();
    const float timeBudget = GetTimeBudget();
    const BonusBox* box = GetNearestBox();
    if (box && !tank.GetEngine().isEngineFrozen) {
        const float way = box->GetTransform().GetWorldPosition().x - tank.GetTransform().GetWorldPosition().x;
        // The way counts twice: 100 units at speed 50 take 4 seconds, which fits a budget of 5.
        // The draw below happens only for a reachable box.
        const bool isReachable = std::abs(way) * 2 / tank.GetEngine().defaultSpeed < timeBudget;
        if (isReachable && currentAISettings.movingProbabilityPercentIfBonus > float(Draw(100))) {
            _movingState = way < 0 ? MovingState::MoveLeft : MovingState::MoveRight;
            return BeginDrive(_movingState, timeBudget * currentAISettings.minMoveTimeIfBonus / 100);
        }
    }
    CalculateMovingParametres(timeBudget);
}

// The first case that fits wins, and an empty result means no normal drive. For Easy bots the fire
// line is never examined, so they get only the last two cases, apart from damaging ground.
std::optional<AI::MoveChance> AI::ChooseMoveChance() const {
    const Tank& tank = GetTank();
    const AISettings& ai = currentAISettings;
    if (tank.GetEngine().isEngineFrozen || !tank.IsAlive())
        return {};
    if (tank.IsOnDamagedTerrainEffect)
        return MoveChance{ai.movingProbabilityPercentIfBadEnv, ai.minMoveTimeIfBadEnv,
                          ai.maxMoveTimeIfBadEnv};

    const AIWeapons weapons(GetLevel(), tank);
    const bool isOnFireLine = ai.Type != AIType::Easy && weapons.IsEnemyTankOnFireLine();
    if (isOnFireLine && !weapons.HasDirectWeapon())
        return MoveChance{ai.movingProbabilityPercentIfNoDirectWeapon, ai.minMoveTimeIfNoDirectWeapon,
                          ai.maxMoveTimeIfNoDirectWeapon};
    if (isOnFireLine && _isWasDamaged)
        return MoveChance{ai.movingProbabilityPercentIfHasDirectWeapon, ai.minMoveTimeIfHasDirectWeapon,
                          ai.maxMoveTimeIfHasDirectWeapon};
    // Off the fire line, bots other than Easy may start a normal drive only at the first decision
    // of a turn. When Brake asks again, the answer is no.
    if (!isOnFireLine && !_isFirstMovingEntry && ai.Type != AIType::Easy)
        return {};
    if (_isWasDamaged)
        return MoveChance{ai.movingProbabilityPercentIfWasDamaged, ai.minMoveTimeIfWasDamaged,
                          ai.maxMoveTimeIfWasDamaged};
    return MoveChance{ai.movingProbabilityPercentIfNotDamaged, ai.minMoveTimeIfNotDamaged,
                      ai.maxMoveTimeIfNotDamaged};
}

void AI::CalculateMovingParametres(float timeBudget) {
    const std::optional<MoveChance> chance = ChooseMoveChance();
    // Cleared only now, because ChooseMoveChance has just read it.
    _isFirstMovingEntry = false;
    // Drawn even without a chance, since the same number decides about an adjustment. For a
    // FakeUser with a chance of 30, a draw of 20 starts a drive, 40 an adjustment and 60 neither.
    const int draw = Draw(100);
    if (chance && chance->probabilityPercent > float(draw) && GetTank().IsAlive() && !_isAdjustment)
        return BeginDrive(_movingState,
                          GetLevel().RandomFloat(chance->minTime, chance->maxTime) / 100 * timeBudget);
    _isAdjustment = draw < 50 && currentAISettings.Type == AIType::FakeUser;
    _isMoveStateAvailable = false;
    // With a budget of 5 seconds, this lasts between 0.25 and 0.5 seconds.
    if (_isAdjustment)
        BeginDrive(GetOpposite(GetTank().GetMovingState()), GetLevel().RandomFloat(5, 10) / 100 * timeBudget);
}

void AI::Brake() {
    _isBrakeAI = false;
    Tank& tank = GetTank();
    if (std::exchange(_isStopImmediate, false)) {
        _isMoveStateAvailable = false;
        return tank.SetMovingState(MovingState::Braking);
    }
    // FindBonus and AdjustPositionOnBrake may each begin a new drive. _isMoveStateAvailable is
    // then true, the tank isn't braked, and GoesOn leads back to Moving.
    FindBonus();
    if (!_isMoveStateAvailable)
        AdjustPositionOnBrake();
    if (!_isMoveStateAvailable)
        tank.SetMovingState(MovingState::Braking);
}

// Makes the tank drive a little to and fro before it stops.
void AI::AdjustPositionOnBrake() {
    const int draw = Draw(90);
    Tank& tank = GetTank();
    if (draw <= 20 || _adjustMoveTimer <= 0) {
        tank.SetMovingState(MovingState::None);
        _isMoveStateAvailable = false;
        _isBrakeAI = true;
        return;
    }
    // A draw from 21 to 75 turns the tank round, and a higher one keeps its direction. Each
    // adjustment is shorter than the last: with a maximum of 1 and a decrease of 0.4, they last 1,
    // 0.6 and 0.2 seconds, and then the timer is below zero and ends the series.
    BeginDrive(draw > 75 ? tank.GetMovingState() : GetOpposite(tank.GetMovingState()), _adjustMoveTimer);
    _adjustMoveTimer -= currentAISettings.decreaseAdjustTime;
}

}
