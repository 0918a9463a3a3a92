/*
 * Holds the state of one tank in a match and connects the components that act on it, such as the
 * engine, the effects and the overlays. Hits and repairs lead to ChangeHealthPoints, which limits
 * the health and tells the listeners. Aiming runs from AngleOnChange through PointBarrel to
 * SetBarrelAngle, which also flips the tank when the barrel crosses to its other side.
 * SetMovingState checks a request to drive before it passes it to the engine. Changes of the level
 * state and of the round mark and send the reports about the player's shots.
 */
#include "battle/tanks/Tank.h"

#include "battle/BattleWindow.h"
#include "battle/BonusBox.h"
#include "battle/bots/AI.h"
#include "battle/camera/CameraController.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/overlays/TankInfo.h"
#include "battle/PositiveFeedback.h"
#include "battle/PositiveFeedbackType.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/TankAcid.h"
#include "battle/tanks/TankDeath.h"
#include "battle/tanks/TankDefensiveProtocol.h"
#include "battle/tanks/TankEffects.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/tanks/TankShieldBarrier.h"
#include "battle/tanks/TankSkeletonAnimation.h"
#include "battle/tanks/TankThrow.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/WeaponOnTerrainType.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Angle.h"
#include "engine/core/Random.h"
#include "engine/physics/BoxCollider.h"
#include "foundation/audio/AudioKeys.h"
#include "foundation/audio/AudioManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

COMPONENT(Tank)

namespace {

// Degrees by which the barrel can turn from straight up to each side, as seen from the tank.
constexpr float BarrelReach = 100;

// Can be null. IsPlayerTank, IsTargetingTank and GetCurrentTankLevel allow for that, while
// ApplyHit, for example, needs a match.
Level* GetMatch() {
    return LevelManager::Instance().GetLevel();
}

void PlaySound(const char* key) {
    SoundManager::Instance().PlayAudioWithKey(key);
}

void ShowOnWindow(WeaponOnTerrainType sign, bool isActive) {
    if (BattleWindow* window = BattleWindow::Find())
        window->SetActiveHudEffectWithType(sign, isActive);
}

void ShowOnControls(WeaponOnTerrainType sign, bool isActive) {
    if (BattleWindow* window = BattleWindow::Find())
        window->SetActiveHudMoveControlEffectWithType(sign, isActive);
}

}

void Tank::OnCreate() {
    // Without a template this chooses BigShot, so the tank has a weapon from the beginning.
    ChangeWeapon(nullptr);
}

void Tank::OnEnable() {
    Listen(BonusBox::OnBonusReceived, &Tank::BonusBox_OnBonusReceived);
    Listen(Level::OnLevelStateChanged, &Tank::Level_OnLevelStateChanged);
    Listen(Level::OnRoundChanged, &Tank::Level_OnRoundChanged);
    Listen(TerrainManager::OnTerrainChanged, &Tank::TerrainManager_OnTerrainChanged);
}

void Tank::OnDisable() {
    _driveSound = {};
}

void Tank::OnStart() {
    // The side doesn't change here. The call brings the look, the barrel's pivot and the effects
    // in line with it.
    FlipTank(_isFlipped);
    OnHealthChanged(*this, IsRightTank, 1);
}

AI* Tank::GetAI() const {
    return GetOwner().Find<AI>();
}

TankEngine& Tank::GetEngine() const {
    return GetOwner().Get<TankEngine>();
}

TankThrow& Tank::GetThrow() const {
    return GetOwner().Get<TankThrow>();
}

// Finds the look even while it is inactive. The result is null if the tank has no such child.
TankSkeletonAnimation* Tank::GetLook() const {
    return GetOwner().FindInChildren<TankSkeletonAnimation>(Inactive::Include);
}

TankEffects& Tank::GetEffects() const {
    return GetOwner().Get<TankEffects>();
}

TankOverlays& Tank::GetOverlays() const {
    return GetOwner().Get<TankOverlays>();
}

void Tank::SetNickname(const std::string& nickname) {
    _nickname = nickname;
    GetOverlays().ShowName();
}

bool Tank::IsPlayerTank() const {
    return GetMatch() && GetMatch()->GetPlayerTank() == this;
}

bool Tank::IsTargetingTank() const {
    const Level* match = GetMatch();
    return match && match->GetCurrentLevelState() ==
                        (IsRightTank ? LevelState::SecondTeamTargeting : LevelState::FirstTeamTargeting);
}

int Tank::GetCurrentTankLevel() const {
    if (!GetMatch())
        return ProgressManager::Instance().GetTankLevel(tankType);
    // The level is kept once it is known, because ComputeLevel draws a random one for some bots
    // and would give another at each call. While it returns nothing, the level counts as 0 and the
    // next call tries again.
    if (!_level)
        _level = ComputeLevel();
    return _level.value_or(0);
}

// In VsAILevel, a bot has the same level as the player's tank, or one more or less. Returns nothing if the
// player's tank doesn't exist yet.
std::optional<int> Tank::ComputeLevel() const {
    // The caller has already checked that there is a match.
    Level& match = *GetMatch();
    const bool isBot = (IsAI() || IsWaitAI) && !IsPlayerTank();
    if (isBot && match.levelType == LevelType::LevelTournament)
        return 0;
    if (!isBot || match.levelType != LevelType::VsAILevel)
        return ProgressManager::Instance().GetTankLevel(tankType);
    if (match.firstTeamTanks.empty())
        return {};
    const int level = match.firstTeamTanks.front()->GetCurrentTankLevel();
    // The upper limit of Next is exclusive. For a player's tank of level 3 this draws 2, 3 or 4;
    // for level 0 it draws -1, 0 or 1, and -1 becomes 0.
    return std::clamp(match.GetRandom().Next(level - 1, level + 2), 0, int(healthPointsByLevel.size()) - 1);
}

void Tank::SetCurrentTankLevel(int level) {
    // In a match, a level set here takes the place of the one from ComputeLevel. The table must
    // not be empty, because std::clamp needs a lower limit that isn't above the upper one.
    _level = std::clamp(level, 0, int(healthPointsByLevel.size()) - 1);
}

int Tank::GetMaxHealthPoints() const {
    // Limits the level again, since one that comes from ProgressManager hasn't been compared with
    // the size of this table.
    const int level = std::clamp(GetCurrentTankLevel(), 0, int(healthPointsByLevel.size()) - 1);
    const float points =
        IsAiStoryMode ? maxHealthAiStoryMode : hpMultiplier * float(healthPointsByLevel[std::size_t(level)]);
    return std::max(int(points), 1);  // The match would never go on with a tank that arrives without health.
}

void Tank::SetHealthPoints(int points) {
    // With IsHealthToldByOthers, hits and repairs on this device don't change the health.
    // ChangeForciblyHealthPoints still does, because it calls ChangeHealthPoints directly.
    if (!IsHealthToldByOthers)
        ChangeHealthPoints(points);
}

void Tank::ChangeHealthPoints(int points) {
    const int most = GetMaxHealthPoints();
    const int health = std::clamp(points, 0, most);
    // Listeners and effects hear only of real changes. Another hit on a tank without health ends
    // here.
    if (health == _healthPoints)
        return;
    _healthPoints = health;
    // GetMaxHealthPoints returns at least 1, so this can't divide by zero.
    const float ratio = float(health) / float(most);
    GetEffects().ShowHealth(ratio);
    if (health == 0 && GetMovingState() != MovingState::None)
        ForceStop();
    // Comes last, so that listeners already find the new health and a tank that was told to stop.
    OnHealthChanged(*this, IsRightTank, ratio);
}

void Tank::ChangeForciblyHealthPoints(int points) {
    ChangeHealthPoints(points);
    if (points == 0)
        GetMatch()->TankDeathFinish(*this);
}

int Tank::ApplyHit(int damage, const DamageInfo& hit) {
    Level& match = *GetMatch();
    Tank* player = match.GetPlayerTank();
    // Counts the damage before luck changes it. On the player's own tank this sums up what the
    // player did to himself, which ReportShot sends separately.
    if (player && hit.ownerTank.Get() == player)
        _damageFromPlayer += damage;
    const int before = _healthPoints;
    const int lost = damage > 0 ? ApplyLuck(damage) : damage;
    // A negative loss adds health. The loss isn't cut to the health that is left: a hit of 50 on a
    // tank with 20 points leaves 0, but 50 is counted, shown and returned.
    SetHealthPoints(before - lost);
    // The engine also hears of explosions that cost no health.
    GetEngine().OnExplosion();
    if (lost <= 0)
        return lost;
    if (!IsPlayerTank()) {
        if (player)
            player->DamageCount += float(lost);
        // The second argument is true for a hit in the first round on a tank that still had full
        // health.
        OnEnemyDamaged(float(lost), match.GetRoundNumber() == 1 && before == GetMaxHealthPoints());
    }
    Run(ShowHealthChange(lost, hit));
    return lost;
}

// Luck helps only the player, and never in matches between two players, which must be fair.
int Tank::ApplyLuck(int damage) {
    const LevelType type = GetMatch()->levelType;
    if (type != LevelType::VsAILevel && type != LevelType::StoryLevel && type != LevelType::LevelTournament)
        return damage;
    const float draw = Random::Value();
    const int after = _healthPoints - damage;
    if (IsAI()) {
        // A bot that would barely survive can lose all its health instead. With 60 of 200 points
        // and a limit of 10 percent, a hit of 45 leaves 15, which is below 20, so a lucky draw
        // turns the 45 into 60. A hit that is deadly anyway stays as it is.
        const bool isFinished =
            after > 0 && draw < chanceATLAITank && after < GetPartOfHealth(percentATLAITankHealth);
        return isFinished ? _healthPoints : damage;
    }
    // Applies to hits that would leave the tank close to zero on either side. With 60 of 200
    // points and a limit of 10 percent, a hit of 70 leads to -10, which is within 20. If
    // percentATLPlayerTankDamage is 50, a lucky draw reduces the hit to 35.
    const bool isSpared =
        draw < chanceATLPlayerTank && std::abs(after) < GetPartOfHealth(percentATLPlayerTankHealth);
    return isSpared ? int(std::floor(percentATLPlayerTankDamage * float(damage) * 0.01f)) : damage;
}

int Tank::RepairHealth(int health, const DamageInfo& repair) {
    const int before = _healthPoints;
    SetHealthPoints(before + health);
    // Measures the gain afterwards, because the health is limited: a repair of 30 at 190 of 200
    // points gains 10.
    const int gained = _healthPoints - before;
    if (gained > 0)
        Run(ShowHealthChange(-gained, repair));
    return gained;
}

// Takes the hit by value, since a reference might not outlive the wait for the next frame. For a
// repair, the loss is negative.
Task<> Tank::ShowHealthChange(int lost, DamageInfo hit) {
    const Ref<Tank> player = GetMatch()->GetPlayerTank();
    co_await NextFrame();
    const bool concernsPlayer = player && (hit.ownerTank == player || player.Get() == this);
    GetOverlays().ShowDamage(std::abs(lost), lost > 0, concernsPlayer);
    // The bell is for the player's effect on other tanks. The match is looked up again, because it
    // can end during the wait.
    if (player && hit.ownerTank == player && player.Get() != this && GetMatch())
        GetMatch()->PlayBell();
}

int Tank::GetPartOfHealth(float percent) const {
    return int(std::floor(percent * float(GetMaxHealthPoints()) * 0.01f));
}

bool Tank::IsBelow(float percent) const {
    // Includes the limit itself: 25 percent of 200 points is 50, and a tank with exactly 50 counts
    // as below.
    return GetPartOfHealth(percent) >= _healthPoints;
}

void Tank::StartShake() {
    GetOwner().Get<TankDeath>().StartShake();
}

Task<> Tank::PlayDeathEffect() {
    return GetOwner().Get<TankDeath>().PlayDeathEffect();
}

void Tank::SetDeathOnStart() {
    // Sets the health directly, so that neither the listeners nor TankDeathFinish hear of a death.
    // The tank just begins as a wreck.
    _healthPoints = 0;
    GetOwner().Get<TankDeath>().ShowWreck();
}

void Tank::SetAvailableWeapons(const std::vector<WeaponBarInfo>& added, int levelForWeapon) {
    for (const WeaponBarInfo& weapon : added) {
        if (weapon.type == WeaponType::None)
            continue;
        const auto known = std::ranges::find(availableWeapons, weapon.type, &WeaponBarInfo::type);
        if (known != availableWeapons.end()) {
            // A weapon that the tank already has gains one shot, whatever count the added entry
            // carries. The level of the known entry stays, too.
            ++known->availableShootsCount;
            continue;
        }
        availableWeapons.push_back(weapon);
        weaponTypes.push_back(weapon.type);
        // A negative level keeps the one that came with the entry.
        if (levelForWeapon >= 0)
            availableWeapons.back().level = levelForWeapon;
    }
}

void Tank::DestroyWeapons() {
    for (const Ref<WeaponGeneral>& weapon : weapons)
        if (weapon)
            weapon->GetOwner().Destroy();
    weapons.clear();
}

void Tank::ChangeWeapon(const WeaponGeneral* weaponTemplate, int weaponLevel) {
    // The old weapon goes first, so that the tank holds one weapon at a time.
    DestroyWeapons();
    const WeaponGeneral* wanted =
        weaponTemplate ? weaponTemplate : CharacterManager::Instance().WeaponByType(WeaponType::BigShot);
    WeaponGeneral& weapon = Instantiate(*wanted, *barrel, GetWeaponSpawnPoint());
    weapon.Load(*this);
    weapons = {weapon};

    // The level -1 asks SelectWeapon, which also remembers the type. With a given level,
    // LastSelectedWeaponInfo stays as it was.
    weapon.SetWeaponLevel(weaponLevel == -1 ? SelectWeapon(weapon.weaponType) : weaponLevel);
    weapon.AfterInstantiateAction();
    // Tells the listeners when the weapon is loaded and has its level.
    OnWeaponChanged(*this);
}

void Tank::GetWeapon() {
    if (!availableWeapons.empty())
        ChangeWeapon(CharacterManager::Instance().WeaponByType(availableWeapons.front().type));
}

// Remembers the chosen weapon, and returns its level. For bots in VsAILevel this is the level of their tank,
// and for all other tanks the level that the weapon has in the weapon bar.
int Tank::SelectWeapon(WeaponType type) {
    if (!LastSelectedWeaponInfo)
        LastSelectedWeaponInfo.emplace();
    if (IsAI() && GetMatch()->levelType == LevelType::VsAILevel) {
        LastSelectedWeaponInfo->type = type;
        const int highest = ContentManager::Instance().GetWeaponByType(type)->GetMaxAvailableLevel();
        // Weapon levels begin at 1 here, so a bot's tank of level 0 gets a weapon of level 1.
        return std::clamp(GetCurrentTankLevel(), 1, highest);
    }
    const auto entry = std::ranges::find(availableWeapons, type, &WeaponBarInfo::type);
    // A weapon that isn't in the bar isn't remembered as the last selected one.
    if (entry == availableWeapons.end())
        return ProgressManager::Instance().GetWeaponLevel(type);
    LastSelectedWeaponInfo->type = type;
    return entry->level;
}

// Plays the animation and shakes the camera. The projectile isn't created here. A tank without a
// look does neither.
void Tank::Fire() {
    TankSkeletonAnimation* look = GetLook();
    if (!look)
        return;
    look->EnableAnimation(false, AnimationType::TankShot);
    CameraController::Instance().ApplyShakeWithDuration(0.5f, 5, true, CameraShakeType::EasyShake);
}

void Tank::CreateShootingInfo(const std::string& weaponNameKey, bool isNeedSend, bool isNeedShow) {
    if (isNeedShow)
        GetOverlays().ShowWeaponName(weaponNameKey);
    if (isNeedSend)
        OnShootingInfo(weaponNameKey);
}

void Tank::BonusBox_OnBonusReceived(const std::string& driverId, const std::vector<WeaponBarInfo>& bonus,
                                    BonusType type) {
    // All enabled tanks hear of each box, and the driver's ID picks the one that took it.
    if (driverId != DriverID)
        return;
    if (IsPlayerTank()) {
        // Comes before the check for an empty bonus, so that an empty box counts as fetched, too.
        ++bonusBoxesFetched;
        AnalyticsManager::Instance().SendEvent(AnalyticsKeys::GET_INMATCH_CHEST);
    }
    const Level& match = *GetMatch();
    if (bonus.empty() || match.levelType == LevelType::LevelTutorial)
        return;
    const bool isBot = IsAI() && match.levelType == LevelType::VsAILevel;
    const ContentManager& content = ContentManager::Instance();
    SetAvailableWeapons(bonus,
                        isBot ? content.AverageWeaponLevelForTank(match.GetPlayerTank()->tankType) : -1);
    const WeaponType weapon = bonus.front().type;
    if (type != BonusType::Weapon || weapon == WeaponType::None)
        return;
    // Online, the opponent's device sends an act that shows the name of the opponent's weapon.
    if (match.levelType != LevelType::Multiplayer || IsPlayerTank())
        CreateShootingInfo(content.GetWeaponByType(weapon)->GetWeaponName(), true, true);
    if (!std::ranges::count(newWeaponTypes, weapon))
        newWeaponTypes.push_back(weapon);
    // A bot takes up the type that was added to its list last at once, while other tanks keep
    // their weapon.
    if (AI* bot = GetAI()) {
        ChangeWeapon(CharacterManager::Instance().WeaponByType(weaponTypes.back()));
        if (bot->GetState() == AIState::Moving)
            bot->SetMoveTimer(0);
    }
}

float Tank::GetRealTankZAngle() const {
    // The tank's object is turned by 180 degrees when the tank stands level. A world rotation of
    // 190 therefore means a tilt of 10. The result lies between -180 and 180.
    return std::remainder(GetTransform().GetWorldRotation() - 180, 360.0f);
}

void Tank::SetWeaponDragRatio(float ratio) {
    _dragRatio = std::clamp(ratio, 0.0f, 1.0f);
}

void Tank::SetBarrelAngle(float angle) {
    WasBarrelAngleChanged = true;
    // Stores -90 as 270. One turn is added at most, so the angle must not be below -360.
    _barrelAngle = angle < 0 ? angle + 360 : angle;
    const float fromTank = ToRadians(_barrelAngle - GetRealTankZAngle());
    const float side = std::cos(fromTank);
    // A negative cosine means that the barrel points to the tank's left side. Close to straight
    // up, rounding decides the sign, and without the threshold the tank could flip back and forth.
    if ((side < 0) != _isFlipped && std::abs(side) > 1e-6f)
        FlipTank(side < 0);
    barrel->transform.SetWorldRotation(_barrelAngle);
    if (TankSkeletonAnimation* look = GetLook())
        look->SetRotateBarrelBone(ToDegrees(std::asin(std::sin(fromTank))));
}

// Does nothing if the barrel already has this angle: a finger that rests on the screen sets the same one in
// each physics step. The barrel's pivot is checked too, because it turns with the hull.
void Tank::SetTargetBarrelAngle(float angle) {
    const auto isThere = [angle](float place) {
        // The remainder makes equal directions match, such as -90 and the stored 270.
        return std::abs(std::remainder(angle - place, 360.0f)) < 0.001f;
    };
    // Kept even if the barrel doesn't turn now, because SetReadyForShot applies it later.
    _targetBarrelAngle = angle;
    if (!isThere(_barrelAngle) || !isThere(barrel->transform.GetWorldRotation()))
        SetBarrelAngle(angle);
}

void Tank::SetReadyForShot(bool isReady) {
    // Applies the target angle when the readiness changes, without the check of
    // SetTargetBarrelAngle that could skip it.
    if (std::exchange(_isReadyForShot, isReady) != isReady)
        SetBarrelAngle(_targetBarrelAngle);
}

float Tank::LimitAngle(float angle) const {
    const float up = GetRealTankZAngle() + 90;
    // Measured from straight up, an angle out of reach goes to the nearer end. On level ground the
    // barrel reaches from -10 to 190 degrees: 250 becomes 190, and 300 becomes -10.
    const float fromUp = std::remainder(angle - up, 360.0f);
    return up + std::clamp(fromUp, -BarrelReach, BarrelReach);
}

void Tank::AngleOnChange(float dragRatio, float angle) {
    // Both values at 0 mean that there is no input, and the last aim stays. With some drag, an
    // angle of 0 is a normal direction.
    if (dragRatio == 0 && angle == 0)
        return;
    SetWeaponDragRatio(dragRatio);
    PointBarrel(LimitAngle(angle));
}

// Aims the barrel, and updates the aim circle and the trajectory.
void Tank::PointBarrel(float worldAngle) {
    // Takes the angle as it is. AngleOnChange limits it before the call.
    WeaponAngle = worldAngle;
    GetOverlays().ShowAim(worldAngle, _dragRatio);
    SetTargetBarrelAngle(worldAngle);
    if (!weapons.empty() && weapons.front() && IsPlayerTank()) {
        const WeaponGeneral& weapon = *weapons.front();
        GetTrajectoryDrawer().SetParentTankWeaponFlyType(weapon.GetWeaponFlyType());
        GetTrajectoryDrawer().SetAim(weapon.GetStartAngle(worldAngle), _dragRatio, weapon.GetMaxVelocity());
    }
}

// A bot that is already aiming keeps its angle.
void Tank::UpdateBarrelAngleWhenMove() {
    const bool hasAimed = IsAI() && GetAI()->GetState() == AIState::Targeting;
    const float fromUp = std::remainder(barrel->transform.GetWorldRotation() - 90, 360.0f);
    // Otherwise the direction in which the barrel points now, after the hull has turned, becomes
    // the new aim. The sum lies between -90 and 270.
    PointBarrel(hasAimed ? WeaponAngle : 90 + fromUp);
    Vec2& stretch = GetTrajectoryDrawer().lastStretchVector;
    // Keeps the length of the last stretch and turns it to the new angle, so that the power stays
    // the same.
    stretch = Vec2{stretch.GetLength(), 0}.GetRotated(WeaponAngle);
}

void Tank::FlipTank(bool facesLeft) {
    _isFlipped = facesLeft;
    if (TankSkeletonAnimation* look = GetLook())
        look->GetTransform().SetFlip(facesLeft, false);
    // The barrel turns around a different point on each side. If that point isn't set, the barrel
    // stays where it is.
    if (const Ref<SceneObject>& pivot = facesLeft ? flippBarrelPoint : defaultBarrelPoint)
        barrel->transform.SetPosition(pivot->transform.GetPosition());
    GetEffects().SetFlipped(facesLeft);
}

Vec3 Tank::GetWeaponSpawnPoint() const {
    return weaponSpawnPoint->transform.GetWorldPosition();
}

Vec3 Tank::GetCenterPoint() const {
    return centerPoint->transform.GetWorldPosition();
}

Vec3 Tank::GetBarrelPoint() const {
    return barrel->transform.GetWorldPosition();
}

std::array<Vec2, 4> Tank::GetTankBorderPositions() const {
    std::array<Vec2, 4> corners = GetOwner().GetInChildren<BoxCollider>().GetCorners();
    // Starts the list at the corner with the smallest sum of x and y, without changing the order
    // around the box: (2,0), (2,1), (0,1), (0,0) becomes (0,0), (2,0), (2,1), (0,1).
    std::ranges::rotate(
        corners, std::ranges::min_element(corners, {}, [](Vec2 corner) { return corner.x + corner.y; }));
    return corners;
}

Vec2 Tank::CameraPositionByBarrelAngle() const {
    const Vec2 offset = CameraController::Instance().cameraOffsetFromTankPosition;
    // Mirrors the horizontal offset, so that the camera looks ahead to the side where the barrel
    // points. The height stays the same.
    const float side = Vec2{1, 0}.GetRotated(_barrelAngle).x > 0 ? 1 : -1;
    return GetTransform().GetWorldPosition().GetFlat() + Vec2{side * offset.x, offset.y};
}

TrajectoryDrawer& Tank::GetTrajectoryDrawer() {
    // Created at first use, and inactive until something else shows it.
    if (!_trajectoryDrawer) {
        _trajectoryDrawer = Instantiate(*trajectoryDrawerTemplate, GetOwner());
        // Makes up for the half turn of the tank's own object, which GetRealTankZAngle subtracts
        // as well.
        _trajectoryDrawer->GetTransform().SetRotation(180);
        _trajectoryDrawer->SetParentTank(*this);
        _trajectoryDrawer->Init();
        _trajectoryDrawer->GetOwner().SetActive(false);
    }
    return *_trajectoryDrawer;
}

MovingState Tank::GetMovingState() const {
    return GetEngine().GetState();
}

void Tank::SetMovingState(MovingState state) {
    TankEngine& engine = GetEngine();
    const bool isEmpty = engine.IsEmpty();
    // A player who holds the stick asks in each physics step. Each start raises dust and, online, sends an
    // act.
    const bool isRefused =
        state != MovingState::None && (isEmpty || state == _movingState || engine.IsBlocked(state));
    if (!engine.isEngineFrozen && !IsMoveDisable && !isRefused) {
        OnDriveRequest(state);
        // The exchange stores the new state and hands over the old one, from which ShowMoving
        // chooses the stop animation.
        ShowMoving(std::exchange(_movingState, state), state);
        engine.UpdateMovingState(state);
    }
    // Also runs after a refused request, since an empty engine is the very reason for refusing to
    // drive.
    if (isEmpty)
        ReportEmptyTank(state);
}

void Tank::ShowMoving(MovingState before, MovingState state) {
    GetEffects().ShowDust(state);
    GetOverlays().ShowMoving(state != MovingState::None);
    if (state == MovingState::MoveLeft || state == MovingState::MoveRight) {
        GetLook()->EnableAnimation(true, AnimationType::TankMove);
        _driveSound = SoundLoop(AudioKeys::InGame::TANK_MOVE_VARG_DRIVE);
        return;
    }
    _driveSound = {};
    // A tank that stood still or was braking needs no stop animation.
    if (before == MovingState::None || before == MovingState::Braking)
        return;
    // A tank that faces left drives backwards when it moves right, and one that faces right does
    // so when it moves left.
    const bool isBackwards = (before == MovingState::MoveRight) == _isFlipped;
    GetLook()->EnableAnimation(false, isBackwards ? AnimationType::TankStopBack : AnimationType::TankStop);
}

// Only to a player who wants to drive. Tanks are also stopped at the end of a turn and, online, by each shot.
void Tank::ReportEmptyTank(MovingState state) {
    // Remembers the request, so that holding the stick announces the empty tank once. Letting go
    // stores None, and the next push is announced again.
    if (!IsPlayerTank() || std::exchange(_lastSetMovingState, state) == state || state == MovingState::None)
        return;
    PlaySound(AudioKeys::Announcer::FUEL_RAN_OUT);
    if (PositiveFeedback* feedback = GetMatch()->GetCurrentPositiveFeedback())
        feedback->StartFeedback(PositiveFeedbackType::NoFuel);
}

void Tank::SetFly(bool flies) {
    if (std::exchange(_isFly, flies) == flies)
        return;
    // The collider is off while the tank flies. The sounds below belong to the landing and aren't
    // reached at the start.
    GetOwner().Get<BoxCollider>().SetEnabled(!flies);
    if (flies)
        return;
    PlaySound(AudioKeys::InGame::FALL_TANK);
    PlaySound(AudioKeys::InGame::FALL_TANK_2);
}

void Tank::TerrainManager_OnTerrainChanged(Vec2 position, float radius) {
    if (GetEngine().IsNeedFall(position, radius))
        SetFlyAfterExplode(true);
}

bool Tank::IsCanAddForce() const {
    return GetThrow().IsCanAddForce();
}

bool Tank::IsFlyAfterExplode() const {
    return GetThrow().IsFlying();
}

void Tank::SetFlyAfterExplode(bool flies) {
    GetThrow().SetFlying(flies);
}

void Tank::BounceTank() {
    GetThrow().Bounce();
}

void Tank::Freeze(FreezeType type) {
    const bool isStop = type == FreezeType::CantMove;
    // Each kind of ice has its own flag, so both can last at the same time and end separately.
    // Repeating a kind that is still active does nothing.
    bool& isFrozen = isStop ? IsFrozenCantMove : IsFrozenDecreaseSpeed;
    if (std::exchange(isFrozen, true))
        return;
    if (IsPlayerTank())
        ShowIce();
    if (isStop) {
        PlaySound(IsPlayerTank() ? AudioKeys::Announcer::TANK_CANT_MOVE
                                 : AudioKeys::Announcer::ENEMY_TANK_CANT_MOVE);
        // The stop comes before the engine freezes, because SetMovingState ignores requests while
        // isEngineFrozen is set.
        SetMovingState(MovingState::None);
    }
    GetEngine().Freeze(type);
}

void Tank::UnFreeze(FreezeType type) {
    const bool isStop = type == FreezeType::CantMove;
    bool& isFrozen = isStop ? IsFrozenCantMove : IsFrozenDecreaseSpeed;
    if (!std::exchange(isFrozen, false))
        return;
    GetEngine().UnFreeze(type);
    if (!IsPlayerTank())
        return;
    // The sign stays on the window while the other kind of ice lasts.
    ShowIce();
    if (isUnderEffect)
        ShowOnWindow(WeaponOnTerrainType::Acid, true);
}

void Tank::ShowIce() const {
    // Either kind of ice shows on the window, but the controls are covered only when the tank
    // can't move.
    ShowOnWindow(WeaponOnTerrainType::Ice, IsFrozenCantMove || IsFrozenDecreaseSpeed);
    ShowOnControls(WeaponOnTerrainType::Ice, IsFrozenCantMove);
}

void Tank::RemoveTankDefensiveProtocol() {
    if (tankDefensiveProtocol)
        tankDefensiveProtocol->GetOwner().Destroy();
    // Clearing the reference lets a second call do nothing.
    tankDefensiveProtocol = {};
}

void Tank::RemoveTankShieldBarrier() {
    if (tankShieldBarrier)
        EffectsOnTerrainManager::Instance().RemoveShieldBarrier(*tankShieldBarrier);
    tankShieldBarrier = {};
}

// Only tournaments show names and health bars.
void Tank::SetInSmoke(bool isInSmoke) {
    // Stores the new value for the player's tank, too, but leaves what is shown of it unchanged.
    if (std::exchange(_isInSmoke, isInSmoke) == isInSmoke || IsPlayerTank())
        return;
    if (TankInfo* info = GetOverlays().GetTankInfo())
        info->GetOwner().SetActive(!isInSmoke && GetMatch()->levelType == LevelType::LevelTournament);
    if (tankDefensiveProtocol)
        tankDefensiveProtocol->SetVisibleEffect(!isInSmoke);
}

void Tank::ChangeTankLayer(Layer layer) {
    GetOwner().layer = layer;
}

void Tank::SetDepth(float depth) const {
    TankSkeletonAnimation* look = GetLook();
    if (!look)
        return;
    // Changes the depth of the look alone, and leaves the tank's own transform where it is.
    Vec3 place = look->GetTransform().GetPosition();
    place.z = depth;
    look->GetTransform().SetPosition(place);
}

void Tank::EnableEffectOnTank(const std::shared_ptr<const WeaponOnTerrainInfo>& effect) {
    GetOwner().Get<TankAcid>().Take(effect);
}

void Tank::Level_OnLevelStateChanged(LevelState state, LevelState) {
    const bool isPlayersShot = state == (GetMatch()->IsPlayerStartLeftSide() ? LevelState::FirstTeamShoot
                                                                             : LevelState::SecondTeamShoot);
    // Marks the tank when the player's side shoots. A tank that this shot destroys is still
    // reported, because the mark stays until the round changes.
    if (isPlayersShot && IsAlive())
        _mustReportShot = true;
    if (state == LevelState::Finish)
        GetEngine().CheckPisitionTracking();
    if (IsTargetingState(state)) {
        // The driving time starts again when either side begins to aim, not just this tank's own.
        GetEngine().SetCurrentTankMovingTime(0);
        if (IsPlayerTank())
            ShowIce();
    }
}

void Tank::Level_OnRoundChanged(int) {
    const Team& players = GetMatch()->GetPlayerTeam();
    // The team is checked first, so tanks on the player's side don't send a report.
    if (std::ranges::find(players, Ref<Tank>(this)) == players.end() && std::exchange(_mustReportShot, false))
        ReportShot();
    GetEngine().CheckMovementFact();
}

void Tank::ReportShot() {
    Tank* player = GetMatch()->GetPlayerTank();
    // Reading also clears the sum, even if no event follows, so the next report starts from 0.
    const int damage = std::exchange(_damageFromPlayer, 0);
    if (!player)
        return;
    // The player's own damage is cleared as well. With several opponents, the first report carries
    // it and the others send 0.
    const int damageToPlayer = std::exchange(player->_damageFromPlayer, 0);
    if (player->lastWeaponType != WeaponType::None)
        AnalyticsManager::Instance().SendEvent(
            AnalyticsKeys::SHOT_MADE, {{Parameters::DAMAGE_DONE_ENEMY, damage},
                                       {Parameters::DAMAGE_DONE_PLAYER, damageToPlayer},
                                       {Parameters::WEAPON_ID, std::string(NameOf(player->lastWeaponType))},
                                       {Parameters::POWER, int(player->_dragRatio * 100)},
                                       {Parameters::ANGLE, int(player->_barrelAngle)}});
}

}
