#pragma once

#include "foundation/audio/SoundLoop.h"
#include "foundation/GameFlow.h"
#include "foundation/kinds/MovingState.h"
#include "online/AccountInfoWeapon.h"
#include "progress/WeaponBarInfo.h"

#include <array>
#include <memory>
#include <optional>
#include <string>

namespace GameFlow {

DECLARE_ENUM(BonusType)
DECLARE_ENUM(FreezeType)
DECLARE_ENUM(LevelState)
DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class AI;
class DamageInfo;
class TankDefensiveProtocol;
class TankEffects;
class TankEngine;
class TankOverlays;
class TankShieldBarrier;
class TankSkeletonAnimation;
class TankThrow;
class TrajectoryDrawer;
class WeaponGeneral;
class WeaponOnTerrainInfo;

/// A tank in a match: its health, its weapons and its aim.
///
/// Other components of the same object do the rest: TankEngine drives the tank, TankThrow lets explosions
/// throw it, TankOverlays shows its name, health and aim, TankEffects shows smoke, fire and dust, and
/// TankDeath shows its end. If the driver is a bot, the object also has an AI.
class Tank : public Component {
    FIELDS(Tank, Component, tankType, healthPointsByLevel, barrel, defaultBarrelPoint, flippBarrelPoint,
           weaponSpawnPoint, centerPoint, trajectoryDrawerTemplate, chanceATLPlayerTank,
           percentATLPlayerTankHealth, percentATLPlayerTankDamage, chanceATLAITank, percentATLAITankHealth,
           percentATLAITankHealthRage, percentATLPlayerTankHealthToughNut, damageMultiplier)

public:
    static constexpr auto TANK_TAG = "Tank";  ///< The tag of all tanks in a match. Never read.

    /// Passes the tank, whether it is on the right, and its health from 0 to 1.
    inline static Event<Tank&, bool, float> OnHealthChanged;
    /// Raised when a tank other than the player's loses health. Passes the damage, and whether the tank had
    /// its full health in the first turn of the match.
    inline static Event<float, bool> OnEnemyDamaged;
    inline static Event<Tank&> OnWeaponChanged;
    Event<> OnTankCollidedWithTerrain;  ///< Raised when the tank touches the ground after a flight.
    Event<> OnMineSetOff;               ///< Raised when the tank has set off a mine.
    Event<MovingState> OnDriveRequest;  ///< Raised before the tank drives, brakes or stops.
    /// Raised when the tank has found a weapon. Passes the key of the weapon's name.
    Event<const std::string&> OnShootingInfo;

    TankType tankType{};
    std::vector<int> healthPointsByLevel;
    Ref<SceneObject> barrel;  ///< The invisible pivot of the barrel, which points along its x axis.
    // Places of the barrel when the tank faces right and left.
    Ref<SceneObject> defaultBarrelPoint;
    Ref<SceneObject> flippBarrelPoint;
    Ref<SceneObject> weaponSpawnPoint;
    Ref<SceneObject> centerPoint;
    Template<TrajectoryDrawer> trajectoryDrawerTemplate;

    // Luck in most matches against bots. Chances are from 0 to 1. All other values are in percent.

    /// Chance that a hit is weaker if it would bring the player's tank close to 0.
    float chanceATLPlayerTank = 0;
    float percentATLPlayerTankHealth = 0;    ///< Health that counts as close to 0.
    float percentATLPlayerTankDamage = 100;  ///< Damage that is left of a weakened hit.
    float chanceATLAITank = 0;  ///< Chance that a hit kills a bot if it would leave the bot nearly no health.
    float percentATLAITankHealth = 0;       ///< Health that counts as nearly none.
    float percentATLAITankHealthRage = 30;  ///< Below this health of the player's tank, bots aim better.
    /// The player is praised for surviving a hit with less health than this.
    float percentATLPlayerTankHealthToughNut = 15;

    // Driver, level and type.
    std::string DriverID;
    bool IsRightTank = false;
    bool IsAI() const { return GetAI(); }
    AI* GetAI() const;
    bool IsPlayerTank() const;
    bool IsTargetingTank() const;  ///< Whether the tank's team is aiming.
    const std::string& GetNickname() const { return _nickname; }
    void SetNickname(const std::string& nickname);
    int GetCurrentTankLevel() const;
    void SetCurrentTankLevel(int level);
    void ResetTankLevel() { _level = {}; }
    bool IsWaitAI = false;       ///< True for the tanks of bots, even before their AI component exists.
    bool IsAiStoryMode = false;  ///< If true, the tank's full health is maxHealthAiStoryMode.
    float maxHealthAiStoryMode = 0;
    float hpMultiplier = 1;      ///< Factor for the full health.
    float damageMultiplier = 1;  ///< Factor for the damage that the tank does.

    // Health.
    void InitializeTank() { _healthPoints = GetMaxHealthPoints(); }
    int GetMaxHealthPoints() const;
    int GetHealthPoints() const { return _healthPoints; }
    void SetHealthPoints(int points);
    void ChangeForciblyHealthPoints(int points);
    /// If true, only ChangeForciblyHealthPoints changes the health, because the master decides about it.
    bool IsHealthToldByOthers = false;
    /// If true, the driver plays on the other device, which also decides about fuel and mines.
    bool IsPlaceToldByOthers = false;
    bool IsAlive() const { return _healthPoints > 0; }
    /// Subtracts the damage of a hit from the health, after luck has changed the damage. Returns this damage,
    /// even if the tank had less health left.
    int ApplyHit(int damage, const DamageInfo& hit);
    /// Adds health, but not above the full health. Returns how much the tank has gained.
    int RepairHealth(int health, const DamageInfo& repair);
    bool IsAITankRageMode() const { return IsBelow(percentATLAITankHealthRage); }
    bool IsPlayerTankToughNut() const { return IsBelow(percentATLPlayerTankHealthToughNut); }
    bool IsDeadByTerrainEffect = false;  ///< Whether a patch has killed the tank.
    int LastHealthPoints = 0;            ///< At the start of the current turn.
    /// In the player's tank: the damage that all other tanks have taken in this match. Otherwise 0.
    float DamageCount = 0;
    void StartShake();
    Task<> PlayDeathEffect();
    /// Shows a wreck. For a tank that was already dead when the player returned to a match.
    void SetDeathOnStart();

    // Weapons.
    std::vector<WeaponBarInfo> availableWeapons;
    std::vector<WeaponType> weaponTypes;     ///< Types of the availableWeapons, in the same order.
    std::vector<WeaponType> newWeaponTypes;  ///< Types of the weapons that the weapon bar marks as new.
    std::vector<WeaponType> playedWeapons;
    std::vector<Ref<WeaponGeneral>> weapons;  ///< The loaded weapon. There is at most one.
    std::optional<AccountInfoWeapon> LastSelectedWeaponInfo;
    WeaponType lastWeaponType{};  ///< The weapon that was fired last.
    int bonusBoxesFetched = 0;    ///< Number of crates. Counted only for the player's tank.
    /// Whether the tank has found a weapon since the player last opened the weapon bar.
    bool ShouldViewWeaponNotification = false;

    /// Adds weapons. A weapon that the tank already has gets one more shot. If levelForWeapon is negative,
    /// new weapons keep their level.
    void SetAvailableWeapons(const std::vector<WeaponBarInfo>& weapons, int levelForWeapon);

    /// Loads a weapon, or BigShot if the template is null. If weaponLevel is -1, SelectWeapon finds the
    /// level.
    void ChangeWeapon(const WeaponGeneral* weaponTemplate, int weaponLevel = -1);
    void GetWeapon();  ///< Loads the first weapon of the weapon bar.
    void DestroyWeapons();
    void Fire();  ///< Plays the animation of a shot. MatchShot fires the projectile.
    /// If isNeedShow is true, shows the weapon's name over the tank. If isNeedSend is true, raises
    /// OnShootingInfo.
    void CreateShootingInfo(const std::string& weaponNameKey, bool isNeedSend, bool isNeedShow);

    // Aim. Angles are in degrees, counter-clockwise from the right.
    float WeaponAngle = 0;  ///< The angle of the next shot.
    float GetWeaponDragRatio() const { return _dragRatio; }
    void SetWeaponDragRatio(float ratio);
    float GetBarrelAngle() const { return _barrelAngle; }  ///< The angle at which the barrel points now.
    void SetBarrelAngle(float angle);                      ///< Also flips the tank to the side of the barrel.
    /// Whether the barrel's angle has changed since this flag was last set to false.
    bool WasBarrelAngleChanged = false;
    /// The angle at which the barrel was last aimed. SetReadyForShot turns the barrel back to it.
    float GetTargetBarrelAngle() const { return _targetBarrelAngle; }
    void SetTargetBarrelAngle(float angle);
    /// Changes the aim, but keeps the angle within the reach of the barrel. Called when the player aims.
    void AngleOnChange(float dragRatio, float angle);
    float LimitAngle(float angle) const;  ///< Returns the nearest angle that the barrel can reach.
    /// Called when the tank, and with it the barrel, has turned.
    void UpdateBarrelAngleWhenMove();
    void FlipTank(bool facesLeft);
    bool IsFlipped() const { return _isFlipped; }  ///< Whether the tank faces left.
    Vec3 GetWeaponSpawnPoint() const;
    Vec3 GetCenterPoint() const;
    Vec3 GetBarrelPoint() const;

    /// Returns the corners of the tank's box: lower left, upper left, upper right, lower right.
    std::array<Vec2, 4> GetTankBorderPositions() const;
    Vec2 CameraPositionByBarrelAngle() const;  ///< Returns a point a little ahead of the tank. Not called.
    TrajectoryDrawer& GetTrajectoryDrawer();
    bool IsTargetingNow = false;  ///< Never read.
    bool IsReadyForShot() const { return _isReadyForShot; }
    void SetReadyForShot(bool isReady);

    // Movement.
    TankEngine& GetEngine() const;
    MovingState GetMovingState() const;
    void SetMovingState(MovingState state);
    void ForceStop() { SetMovingState(MovingState::None); }
    bool IsMoveDisable = false;  ///< Never set. If true, the tank can't drive.
    /// The tilt from -180 to 180 degrees: 0 on level ground, where the object itself is turned by 180.
    float GetRealTankZAngle() const;
    /// Whether the tank has taken off from a ramp. Then nothing collides with it.
    bool IsFly() const { return _isFly; }
    void SetFly(bool flies);
    TankThrow& GetThrow() const;
    bool IsCanAddForce() const;  ///< Whether the tank is slow enough to be thrown by an explosion.
    bool IsFlyAfterExplode() const;
    void SetFlyAfterExplode(bool flies);
    /// Squeezes the tank. Called when the player has chosen a weapon or revived the tank.
    void BounceTank();
    void Freeze(FreezeType type);
    void UnFreeze(FreezeType type);
    bool IsFrozenCantMove = false;
    bool IsFrozenDecreaseSpeed = false;

    TankOverlays& GetOverlays() const;

    // Protections from hits. Null while the tank has none.
    Ref<TankDefensiveProtocol> tankDefensiveProtocol;
    Ref<TankShieldBarrier> tankShieldBarrier;
    void RemoveTankDefensiveProtocol();
    void RemoveTankShieldBarrier();

    void ChangeTankLayer(Layer layer);
    void SetDepth(float depth) const;  ///< Tanks with a larger depth are drawn farther behind.
    bool IsInSmoke() const { return _isInSmoke; }
    void SetInSmoke(bool isInSmoke);  ///< Smoke hides an opponent's name, health and protection.
    bool IsOnDamagedTerrainEffect = false;
    bool isUnderEffect = false;  ///< Whether acid sticks to the tank.
    void EnableEffectOnTank(const std::shared_ptr<const WeaponOnTerrainInfo>& effect);

    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;

private:
    void ChangeHealthPoints(int points);
    void BonusBox_OnBonusReceived(const std::string& driverId, const std::vector<WeaponBarInfo>& bonus,
                                  BonusType type);
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Level_OnRoundChanged(int round);
    void TerrainManager_OnTerrainChanged(Vec2 position, float radius);

    std::optional<int> ComputeLevel() const;
    int SelectWeapon(WeaponType type);
    int GetPartOfHealth(float percent) const;
    bool IsBelow(float percent) const;
    int ApplyLuck(int damage);
    Task<> ShowHealthChange(int lost, DamageInfo hit);
    void ReportShot();
    void PointBarrel(float worldAngle);
    void ShowMoving(MovingState before, MovingState state);
    void ReportEmptyTank(MovingState state);
    void ShowIce() const;
    TankSkeletonAnimation* GetLook() const;
    TankEffects& GetEffects() const;

    std::string _nickname = "Player";
    mutable std::optional<int> _level;  // Set by the first call of GetCurrentTankLevel.
    int _healthPoints = 0;
    float _barrelAngle = 0;
    float _targetBarrelAngle = 0;
    float _dragRatio = 0;
    bool _isFlipped = false;
    bool _isReadyForShot = false;
    bool _isFly = false;
    bool _isInSmoke = false;
    MovingState _movingState = MovingState::None;
    SoundLoop _driveSound;
    /// The direction in which the player last tried to drive without fuel.
    MovingState _lastSetMovingState = MovingState::None;
    Ref<TrajectoryDrawer> _trajectoryDrawer;

    // For the next report about a shot: the damage that the player has dealt to this tank, and whether the
    // player's shot still has to be reported.
    int _damageFromPlayer = 0;
    bool _mustReportShot = false;
};

}
