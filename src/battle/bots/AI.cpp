#include "battle/bots/AI.h"

#include "battle/BonusManager.h"
#include "battle/bots/AIAim.h"
#include "battle/Level.h"
#include "battle/LevelObject.h"
#include "battle/MatchRandom.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Physics.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"

#include <algorithm>
#include <limits>

namespace GameFlow {

COMPONENT(AI)

namespace {

constexpr float PauseSeconds = 2;  // Before its turn, and after a drive.
constexpr float BORDERS_OFFSET_KOEF = 0.35f;
constexpr float FireLineHeight = 300;
constexpr float FireLineShare = 0.25f;  // Of the ground's width.
constexpr float SecondsInEffect = 0.1f;
constexpr int EmojiHealth = 10;

MovingState GetOpposite(MovingState state) {
    return state == MovingState::MoveRight ? MovingState::MoveLeft : MovingState::MoveRight;
}

bool IsDirect(WeaponType type) {
    const WeaponGeneral* weapon = CharacterManager::Instance().WeaponByType(type);
    return weapon && weapon->GetWeaponFlyType() == WeaponFlyType::Direct;
}

}

void AI::OnCreate() {
    _agent = AIAgent(AIState::Waiting, GetTransitions());
}

void AI::OnEnable() {
    Level::OnLevelStateChanged.Add(this, &AI::Level_OnLevelStateChanged);
    Level::OnApplyHit.Add(this, &AI::Level_OnApplyHit);
    GameManager::OnGameStateChanged.Add(this, &AI::GameManager_OnGameStateChanged);
    TankEngine::OnMovingStateChanged.Add(this, &AI::TankEngine_OnMovingStateChanged);
}

void AI::OnDisable() {
    Level::OnLevelStateChanged.Remove(this, &AI::Level_OnLevelStateChanged);
    Level::OnApplyHit.Remove(this, &AI::Level_OnApplyHit);
    GameManager::OnGameStateChanged.Remove(this, &AI::GameManager_OnGameStateChanged);
    TankEngine::OnMovingStateChanged.Remove(this, &AI::TankEngine_OnMovingStateChanged);
}

Tank& AI::GetTank() const {
    return *GetOwner().Find<Tank>();
}

Level& AI::GetLevel() const {
    return *LevelManager::Instance().GetLevel();
}

LevelState AI::GetCheckingState() const {
    return GetTank().IsRightTank ? LevelState::SecondTeamTargeting : LevelState::FirstTeamTargeting;
}

WeaponGeneral* AI::GetCurrentWeapon() const {
    const std::vector<Ref<WeaponGeneral>>& weapons = GetTank().weapons;
    return weapons.empty() ? nullptr : weapons.front().Get();
}

int AI::Draw(int max) const {
    return GetLevel().GetRandom().Next(max);
}

std::vector<AIStateTransition> AI::GetTransitions() {
    using enum AIState;
    return {
        {Waiting, Prepare, [this] { return _isActive && GetTank().IsAlive(); }, [this] { FindBonus(); }},
        {Prepare, Moving, [this] { return _isActive && _isMoveStateAvailable; }},
        {Prepare, AIState::Targeting, [this] { return _isActive; }, [this] { Run(this->Targeting(false)); }},
        {Moving, Braking, [this] { return _isBrakeAI; }, [this] { Brake(); }},
        {Braking, Moving, [this] { return _isMoveStateAvailable; }},
        {Braking, AIState::Targeting,
         [this] { return _isMoveStateEnd || GetTank().GetEngine().IsOilFinished(); },
         [this] {
             _isMoveStateEnd = false;
             Run(this->Targeting(true));
         }},
        {AIState::Targeting, Shooting, [this] { return GetTank().IsReadyForShot(); }, [this] { Shoot(); }},
        {Shooting, Waiting, [this] { return !_isActive; }},
    };
}

void AI::Shoot() {
    GetLevel().MultiplayerFire(GetTank());
    GetLevel().Fire();
    _isActive = false;
}

void AI::OnStep() {
    if (_agent.GetCurrentState() == AIState::Dying || !LevelManager::Instance().GetLevel())
        return;
    if (GetLevel().GetCurrentLevelState() != GetCheckingState())
        _isActive = false;
    if (_isMoveStateAvailable)
        CheckDrive();
    if (GetTank().IsAlive())
        _agent.Update();
    else
        _agent.SetCurrentState(AIState::Dying);
}

// Its turn.

void AI::Level_OnLevelStateChanged(LevelState state, LevelState previous) {
    if (state == GetCheckingState() && GetTank().IsAlive())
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

// An earlier turn may have ended in the middle of a drive.
void AI::Activate() {
    if (_isActive || !GetTank().IsAlive())
        return;
    _agent.SetCurrentState(AIState::Waiting);
    _isMoveStateAvailable = _isMoveStateEnd = _isBrakeAI = _isStopImmediate = _isAdjustment = false;
    _isActive = true;
    _isFirstMovingEntry = true;
    ++_currentRound;
    const int before = _healthPoints < 0 ? GetTank().GetMaxHealthPoints() : _healthPoints;
    _healthPoints = GetTank().GetHealthPoints();
    _isWasDamaged = _healthPoints != before;
    _movingState = ChooseDirection();
}

Task<> AI::Targeting(bool hasMoved) {
    co_await Seconds(hasMoved ? PauseSeconds : 0);
    if (!_isActive)
        co_return;
    if (GetCurrentWeapon())
        AIAim(GetLevel(), GetTank(), *this).Targeting();
    co_await Seconds(
        GetLevel().RandomFloat(currentAISettings.minTimeForTargeting, currentAISettings.maxTimeForTargeting));
    GetTank().SetReadyForShot(true);
}

// Bots once showed what they felt. Nobody sees that any more, but the draws still move the random source.

void AI::Level_OnApplyHit(const AchivementInfo& hit) {
    const bool hurtsPlayer = hit.damagedTank.Get() == GetLevel().GetPlayerTank();
    const bool hurtsMe = hit.damagedTank.Get() == &GetTank() && hit.damageHealthPoints >= EmojiHealth;
    if (_isEmojiActive || hit.terrainWeaponInfo || (!hurtsPlayer && !hurtsMe))
        return;
    Draw(100);
    _isEmojiActive = true;
}

void AI::DrawEmoji(LevelState previous) {
    if (!_isEmojiActive &&
        (previous == LevelState::FirstTeamShoot || previous == LevelState::SecondTeamShoot))
        Draw(100);
}

void AI::GameManager_OnGameStateChanged(GameState, GameState state) {
    if (state == GameState::Game)
        _isEmojiActive = false;
}

// Driving.

float AI::GetBordersOffset() const {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    return (ground.rightBorder - ground.leftBorder) * BORDERS_OFFSET_KOEF;
}

float AI::GetTimeBudget() const {
    const TankEngine& engine = GetTank().GetEngine();
    return engine.gasTankVolume * 10 / engine.defaultSpeed;
}

// Away from the ends of the ground, or anywhere.
MovingState AI::ChooseDirection() const {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const float x = GetTank().GetTransform().GetPosition().x;
    if (x > ground.rightBorder - GetBordersOffset())
        return MovingState::MoveLeft;
    if (x < ground.leftBorder + GetBordersOffset())
        return MovingState::MoveRight;
    return Draw(2) == 0 ? MovingState::MoveLeft : MovingState::MoveRight;
}

void AI::BeginDrive(MovingState direction, float seconds) {
    _isMoveStateAvailable = true;
    _moveTimer = seconds;
    GetTank().SetMovingState(direction);
}

void AI::StopDriving() {
    _moveTimer = 0;
}

void AI::CheckDrive() {
    _moveTimer -= Time::Delta();
    Tank& tank = GetTank();
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const float x = tank.GetTransform().GetPosition().x;
    const TankEngine& engine = tank.GetEngine();
    if ((_movingState == MovingState::MoveLeft && x < ground.leftBorder + GetBordersOffset()) ||
        (_movingState == MovingState::MoveRight && x > ground.rightBorder - GetBordersOffset()) ||
        (engine.IsOilFinished() && engine.isNeedReduceFuel))
        _isStopImmediate = _isBrakeAI = true;
    if (_moveTimer >= 0)
        return;
    if (!tank.IsOnDamagedTerrainEffect) {
        _isBrakeAI = true;
        return;
    }
    _moveTimer = SecondsInEffect;
    if (tank.GetMovingState() == MovingState::None)
        tank.SetMovingState(_movingState);
}

void AI::TankEngine_OnMovingStateChanged(Tank& tank, MovingState state) {
    if (&tank == &GetTank() && _isActive && state == MovingState::None && tank.IsAlive() &&
        !_isMoveStateAvailable)
        _isMoveStateEnd = true;
}

void AI::FindBonus() {
    if (GetLevel().GetCurrentLevelState() != GetCheckingState())
        return;
    Tank& tank = GetTank();
    const Vec3 place = tank.GetTransform().GetWorldPosition();
    const BonusBox* nearest = nullptr;
    float distance = std::numeric_limits<float>::max();
    for (const Ref<BonusBox>& box : BonusManager::Instance().bonusBoxes)
        if (box) {
            const Vec3 way = box->GetTransform().GetWorldPosition() - place;
            const float length = std::hypot(way.x, way.y, way.z);
            if (length <= distance) {
                nearest = box.Get();
                distance = length;
            }
        }
    const float timeBudget = GetTimeBudget();
    if (nearest && !tank.GetEngine().isEngineFrozen) {
        const float way = nearest->GetTransform().GetWorldPosition().x - place.x;
        const bool isReachable = std::abs(way) * 2 / tank.GetEngine().defaultSpeed < timeBudget;
        const AIMoveChance& chance = currentAISettings.ifBonus;
        if (isReachable && chance.probabilityPercent > float(Draw(100))) {
            _movingState = way < 0 ? MovingState::MoveLeft : MovingState::MoveRight;
            return BeginDrive(_movingState, timeBudget * chance.minTime / 100);
        }
    }
    CalculateMovingParametres(timeBudget);
}

const AIMoveChance* AI::ChooseMoveChance() {
    const Tank& tank = GetTank();
    const AISettings& settings = currentAISettings;
    if (tank.GetEngine().isEngineFrozen || !tank.IsAlive())
        return nullptr;
    if (tank.IsOnDamagedTerrainEffect)
        return &settings.ifBadEnv;
    const AIMoveChance* byDamage = _isWasDamaged ? &settings.ifWasDamaged : &settings.ifNotDamaged;
    if (settings.Type != AIType::Easy && IsEnemyTankOnFireLine()) {
        if (!HasDirectWeapon())
            return &settings.ifNoDirectWeapon;
        return _isWasDamaged ? &settings.ifHasDirectWeapon : &settings.ifNotDamaged;
    }
    return _isFirstMovingEntry || settings.Type == AIType::Easy ? byDamage : nullptr;
}

void AI::CalculateMovingParametres(float timeBudget) {
    const AIMoveChance* chance = ChooseMoveChance();
    _isFirstMovingEntry = false;
    const int draw = Draw(100);
    if (chance && chance->probabilityPercent > float(draw) && GetTank().IsAlive() && !_isAdjustment)
        return BeginDrive(_movingState,
                          GetLevel().RandomFloat(chance->minTime, chance->maxTime) / 100 * timeBudget);
    _isAdjustment = draw < 50 && currentAISettings.Type == AIType::FakeUser;
    _isMoveStateAvailable = false;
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
    FindBonus();
    if (!_isMoveStateAvailable)
        AdjustPositionOnBrake();
    if (!_isMoveStateAvailable)
        tank.SetMovingState(MovingState::Braking);
}

// A little to and fro, as if it were looking for the best place.
void AI::AdjustPositionOnBrake() {
    const int draw = GetLevel().GetRandom().Next(90);
    Tank& tank = GetTank();
    if (draw <= 20 || _adjustMoveTimer <= 0) {
        _isMoveStateAvailable = false;
        return tank.SetMovingState(MovingState::None);
    }
    BeginDrive(draw > 75 ? tank.GetMovingState() : GetOpposite(tank.GetMovingState()), _adjustMoveTimer);
    _adjustMoveTimer -= currentAISettings.decreaseAdjustTime;
}

// Weapons.

bool AI::HasDirectWeapon() const {
    return std::ranges::any_of(
        GetTank().availableWeapons, [](const WeaponBarInfo& weapon) { return IsDirect(weapon.type); });
}

bool AI::IsEnemyTankOnFireLine() const {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const Vec2 from = GetTank().GetTransform().GetWorldPosition().GetFlat() + Vec2{1, FireLineHeight};
    const float length = (ground.rightBorder - ground.leftBorder) * FireLineShare;
    const Team& enemies = GetTank().IsRightTank ? GetLevel().firstTeamTanks : GetLevel().secondTeamTanks;
    return std::ranges::any_of(enemies, [&](const Ref<Tank>& enemy) {
        if (!enemy)
            return false;
        const Vec2 way = enemy->GetBarrelPoint().GetFlat() - from;
        for (const RayHit& hit : engine::Physics::Get().CastRayThrough(from, way, length))
            if (const LevelObject* object = hit.collider->GetOwner().FindInParents<LevelObject>()) {
                if (object->collideObjectType == CollideObjectType::Tank)
                    return object != GetOwner().Find<LevelObject>();
                if (object->collideObjectType == CollideObjectType::Terrain)
                    return false;
            }
        return false;
    });
}

std::vector<WeaponBarInfo> AI::AvailableWeapons() {
    std::vector<WeaponBarInfo> weapons = GetTank().availableWeapons;
    const bool mustBeDirect = HasDirectWeapon() && IsEnemyTankOnFireLine();
    const std::vector<WeaponType>& tooGood = GetLevel().disabledForAIWeapons;
    std::erase_if(weapons, [&](const WeaponBarInfo& weapon) {
        if (IsMustMiss && std::ranges::count(tooGood, weapon.type))
            return true;
        return mustBeDirect ? !IsMustMiss && !IsDirect(weapon.type) : IsDirect(weapon.type);
    });
    return weapons;
}

}
