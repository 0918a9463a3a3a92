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

/// A tank in a match: its health, its weapons and its aim. TankEngine drives it, TankThrow lets it fly from a
/// blast, TankEffects and TankSkeletonAnimation show what happens to it, and TankDeath is its end.
class Tank : public Component {
    FIELDS(Tank, Component, tankType, healthPointsByLevel, barrel, defaultBarrelPoint,
           flippBarrelPoint, weaponSpawnPoint, centerPoint, trajectoryDrawerTemplate, chanceATLPlayerTank,
           percentATLPlayerTankHealth, percentATLPlayerTankDamage, chanceATLAITank, percentATLAITankHealth,
           percentATLAITankHealthRage, percentATLPlayerTankHealthToughNut, damageMultiplier)

public:
    static constexpr auto TANK_TAG = "Tank";  ///< Every tank of a match has it.

    inline static Event<Tank&, bool, float>
        OnHealthChanged;  ///< Whether it is a right tank, and its health, 0 to 1.
    inline static Event<float, bool>
        OnEnemyDamaged;                          ///< Damage, and whether it was whole in the first round.
    inline static Event<Tank&> OnWeaponChanged;  ///< It has loaded another one.
    Event<> OnTankCollidedWithTerrain;
    Event<> OnMineSetOff;
    Event<MovingState> OnDriveRequest;         ///< It is about to drive, brake or stop.
    Event<const std::string&> OnShootingInfo;  ///< The name of what it has found appears.

    TankType tankType{};
    std::vector<int> healthPointsByLevel;
    Ref<SceneObject> barrel;              ///< An invisible pivot that points along its x axis.
    Ref<SceneObject> defaultBarrelPoint;  ///< Where it is when the tank looks to the right,
    Ref<SceneObject> flippBarrelPoint;    ///< and to the left.
    Ref<SceneObject> weaponSpawnPoint;
    Ref<SceneObject> centerPoint;
    Template<TrajectoryDrawer> trajectoryDrawerTemplate;

    // Luck that keeps matches exciting. Chances are from 0 to 1, the rest is in percent.
    float chanceATLPlayerTank = 0;  ///< A hit that would nearly kill the player's tank
    float percentATLPlayerTankHealth = 0;
    float percentATLPlayerTankDamage = 100;  ///< is only so strong.
    float chanceATLAITank = 0;               ///< A hit that leaves a bot with nearly nothing kills it.
    float percentATLAITankHealth = 0;
    float percentATLAITankHealthRage = 30;          ///< Below this a bot aims better,
    float percentATLPlayerTankHealthToughNut = 15;  ///< and the player is praised for winning.

    // Who it is.
    std::string DriverID;
    bool IsRightTank = false;
    bool IsAI() const { return GetAI(); }
    AI* GetAI() const;
    bool IsPlayerTank() const;
    bool IsTargetingTank() const;  ///< Its team is aiming.
    const std::string& GetNickname() const { return _nickname; }
    void SetNickname(const std::string& nickname);
    int GetCurrentTankLevel() const;
    void SetCurrentTankLevel(int level);
    void ResetTankLevel() { _level = {}; }
    bool IsWaitAI = false;
    bool IsAiStoryMode = false;
    float maxHealthAiStoryMode = 0;
    float hpMultiplier = 1;
    float damageMultiplier = 1;

    // Health.
    void InitializeTank() { _healthPoints = GetMaxHealthPoints(); }
    int GetMaxHealthPoints() const;
    int GetHealthPoints() const { return _healthPoints; }
    void SetHealthPoints(int points);
    void ChangeForciblyHealthPoints(int points);
    bool IsHealthToldByOthers = false;  ///< Only the forced change counts.
    bool IsPlaceToldByOthers = false;   ///< Where it drives is a guess: no mines, no fuel.
    bool IsAlive() const { return _healthPoints > 0; }
    int ApplyHit(int damage, const DamageInfo& hit);         ///< The health that it took.
    int RepairHealth(int health, const DamageInfo& repair);  ///< The health that it gave.
    bool IsAITankRageMode() const { return IsBelow(percentATLAITankHealthRage); }
    bool IsPlayerTankToughNut() const { return IsBelow(percentATLPlayerTankHealthToughNut); }
    bool IsDeadByTerrainEffect = false;  ///< Fire, acid or the like took the last of it.
    int LastHealthPoints = 0;            ///< When the present turn began.
    float DamageCount = 0;               ///< What the player's tank has done to others.
    void StartShake();
    Task<> PlayDeathEffect();
    void SetDeathOnStart();  ///< It was dead already when a player came back to the match.

    // Weapons.
    std::vector<WeaponBarInfo> availableWeapons;
    std::vector<WeaponType> weaponTypes;     ///< Of the available ones, in the same order.
    std::vector<WeaponType> newWeaponTypes;  ///< Marked in the list.
    std::vector<WeaponType> playedWeapons;
    std::vector<Ref<WeaponGeneral>> weapons;  ///< Loaded.
    std::optional<AccountInfoWeapon> LastSelectedWeaponInfo;
    WeaponType lastWeaponType{};  ///< Fired.
    int bonusBoxesFetched = 0;
    bool ShouldViewWeaponNotification = false;  ///< It has found a weapon, and the player has not looked yet.

    /// Adds weapons, and one more shot for those that it has. Without a level they keep theirs.
    void SetAvailableWeapons(const std::vector<WeaponBarInfo>& weapons, int levelForWeapon);

    /// Loads a weapon, or BigShot. Without a level it has that of the weapon bar.
    void ChangeWeapon(const WeaponGeneral* weaponTemplate, int weaponLevel = -1);
    void GetWeapon();       ///< Loads the first one of the weapon bar.
    void DestroyWeapons();  ///< The loaded ones.
    void Fire();
    void CreateShootingInfo(const std::string& weaponNameKey, bool isNeedSend, bool isNeedShow);

    // Aim. Angles are degrees counter-clockwise from the right.
    float WeaponAngle = 0;
    float GetWeaponDragRatio() const { return _dragRatio; }
    void SetWeaponDragRatio(float ratio);
    float GetBarrelAngle() const { return _barrelAngle; }
    void SetBarrelAngle(float angle);
    bool WasBarrelAngleChanged = false;  ///< Since somebody has looked.
    float GetTargetBarrelAngle() const { return _targetBarrelAngle; }
    void SetTargetBarrelAngle(float angle);
    void AngleOnChange(float dragRatio, float angle);  ///< The player aims: no farther than the barrel goes.
    float LimitAngle(float angle) const;
    void UpdateBarrelAngleWhenMove();  ///< It has turned, and its barrel with it.
    void FlipTank(bool facesLeft);
    bool IsFlipped() const { return _isFlipped; }  ///< Looks to the left.
    Vec3 GetWeaponSpawnPoint() const;
    Vec3 GetCenterPoint() const;
    Vec3 GetBarrelPoint() const;

    /// The corners of its box: lower left, upper left, upper right, lower right.
    std::array<Vec2, 4> GetTankBorderPositions() const;
    Vec2 CameraPositionByBarrelAngle() const;  ///< A little ahead of it.
    TrajectoryDrawer& GetTrajectoryDrawer();
    bool IsTargetingNow = false;
    bool IsReadyForShot() const { return _isReadyForShot; }
    void SetReadyForShot(bool isReady);

    // Driving, and what happens to it.
    TankEngine& GetEngine() const;
    MovingState GetMovingState() const;
    void SetMovingState(MovingState state);
    void ForceStop() { SetMovingState(MovingState::None); }
    bool IsMoveDisable = false;
    float GetRealTankZAngle() const;       ///< Its tilt, from -180 to 180; the object itself stands at 180.
    bool IsFly() const { return _isFly; }  ///< Off a ramp, by its own speed. Nothing touches it there.
    void SetFly(bool flies);
    TankThrow& GetThrow() const;
    bool IsCanAddForce() const;  ///< Slow enough to be thrown by a blast.
    bool IsFlyAfterExplode() const;
    void SetFlyAfterExplode(bool flies);
    void BounceTank();  ///< Something heavy lands in it.
    void Freeze(FreezeType type);
    void UnFreeze(FreezeType type);
    bool IsFrozenCantMove = false;
    bool IsFrozenDecreaseSpeed = false;

    /// What floats over it.
    TankOverlays& GetOverlays() const;

    // What protects it, and what it stands in.
    Ref<TankDefensiveProtocol> tankDefensiveProtocol;
    Ref<TankShieldBarrier> tankShieldBarrier;
    void RemoveTankDefensiveProtocol();
    void RemoveTankShieldBarrier();
    void ChangeTankLayer(Layer layer);
    void SetDepth(float depth) const;  ///< Tanks with a larger depth are drawn farther behind.
    bool IsInSmoke() const { return _isInSmoke; }
    void SetInSmoke(bool isInSmoke);
    bool IsOnDamagedTerrainEffect = false;
    bool isUnderEffect = false;  ///< It carries acid.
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
    mutable std::optional<int> _level;  // Drawn or looked up when it is needed first.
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
    MovingState _lastSetMovingState = MovingState::None;  // For which the empty tank was reported.
    Ref<TrajectoryDrawer> _trajectoryDrawer;

    // Of the present round, for the reports.
    int _damageFromPlayer = 0;
    bool _mustReportShot = false;
};

}
