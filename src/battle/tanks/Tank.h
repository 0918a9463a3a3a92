#pragma once

#include "battle/BonusType.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/MovingState.h"
#include "battle/tanks/TankType.h"
#include "battle/weapons/base/WeaponType.h"
#include "engine/physics/Contact.h"
#include "foundation/GameFlow.h"
#include "online/AccountInfoWeapon.h"
#include "progress/WeaponBarInfo.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace GameFlow {

class AI;
class DamageInfo;
class Level;
class TankDefensiveProtocol;
class TankEngine;
class TankShieldBarrier;
class TrajectoryDrawer;
class WeaponGeneral;
class WeaponOnTerrainInfo;

/// A tank in a match: its health, its weapons and its aim. It drives by its TankEngine.
class Tank : public Component, public ContactListener {
    FIELDS(Tank, Component, tankType, healthPointsByLevel, barrel, weaponSpawnPoint, centerPoint,
           trajectoryDrawerTemplate, tankRigidbodyVelocityLimit)

public:
    inline static Event<Tank&, bool, float>
        OnHealthChanged;  ///< Whether it is a right tank, and its health, 0 to 1.
    inline static Event<float, bool>
        OnEnemyDamaged;  ///< Damage, and whether it was whole in the first round.

    TankType tankType = TankType::None;
    std::vector<int> healthPointsByLevel;
    Ref<SceneObject> barrel;
    Ref<SceneObject> weaponSpawnPoint;
    Ref<SceneObject> centerPoint;
    Template<TrajectoryDrawer> trajectoryDrawerTemplate;
    float tankRigidbodyVelocityLimit = 4000;

    // Who it is.
    std::string DriverID;
    bool IsRightTank = false;
    bool IsAI() const { return GetAI(); }
    AI* GetAI() const;
    bool IsPlayerTank() const;
    const std::string& GetNickname() const { return _nickname; }
    void SetNickname(const std::string& nickname);
    int GetCurrentTankLevel() const;
    void ResetTankLevel() {}
    bool IsWaitAI = false;
    bool IsAiStoryMode = false;
    float maxHealthAiStoryMode = 0;
    float hpMultiplier = 1;
    float damageMultiplier = 1;

    // Health.
    void InitializeTank();
    int GetMaxHealthPoints() const;
    int GetHealthPoints() const { return _healthPoints; }
    void SetHealthPoints(int points);
    void ChangeForciblyHealthPoints(int points);
    bool IsAlive() const { return GetHealthPoints() > 0; }
    int ApplyHit(int damage, const DamageInfo& hit);         ///< The health that it took.
    int RepairHealth(int health, const DamageInfo& repair);  ///< The health that it gave.
    bool IsAITankRageMode() const;
    bool IsPlayerTankToughNut() const;
    int LastHealthPoints = 0;  ///< When the present turn began.
    bool IsDeadByTerrainEffect = false;
    void StartShake();
    Task<> PlayDeathEffect();

    // Weapons.
    std::vector<WeaponBarInfo> availableWeapons;
    std::vector<WeaponType> weaponTypes;  ///< Of the available ones, in the same order.
    std::vector<WeaponType> newWeaponTypes;
    std::vector<WeaponType> playedWeapons;
    std::vector<Ref<WeaponGeneral>> weapons;  ///< Loaded.
    std::optional<AccountInfoWeapon> LastSelectedWeaponInfo;
    WeaponType lastWeaponType = WeaponType::None;  ///< Fired.
    int bonusBoxesFetched = 0;
    void SetAvailableWeapons(const std::vector<WeaponBarInfo>& weapons, int levelForWeapon);
    void ChangeWeapon(const WeaponGeneral* weaponTemplate, int weaponLevel = -1);
    void Fire();
    void CreateShootingInfo(const std::string& weaponNameKey, bool isNeedSend, bool isNeedShow);

    // Aim. Angles are degrees counter-clockwise from the right.
    float WeaponAngle = 0;
    float GetWeaponDragRatio() const { return _dragRatio; }
    void SetWeaponDragRatio(float ratio);
    float GetBarrelAngle() const { return _barrelAngle; }
    void SetBarrelAngle(float angle);
    float GetTargetBarrelAngle() const { return _targetBarrelAngle; }
    void SetTargetBarrelAngle(float angle);
    void AngleOnChange(float dragRatio, float angle);
    void FlipTank(bool facesLeft);
    Vec3 GetWeaponSpawnPoint() const;
    Vec3 GetCenterPoint() const;
    TrajectoryDrawer& GetTrajectoryDrawer();
    bool IsTargetingNow = false;
    bool IsReadyForShot() const { return _isReadyForShot; }
    void SetReadyForShot(bool isReady) { _isReadyForShot = isReady; }

    // Driving, and what happens to it.
    TankEngine& GetEngine() const;
    MovingState GetMovingState() const;
    void SetMovingState(MovingState state);
    bool IsCanAddForce() const;  ///< Slow enough to be thrown by a blast.
    bool IsFlyAfterExplode() const { return _isFlyAfterExplode; }
    void SetFlyAfterExplode(bool flies);  ///< Thrown into the air, until it lands.
    void Freeze(FreezeType type);
    void UnFreeze(FreezeType type);
    bool IsFrozenCantMove = false;
    bool IsFrozenDecreaseSpeed = false;

    // What protects it, and what it stands in.
    Ref<TankDefensiveProtocol> tankDefensiveProtocol;
    Ref<TankShieldBarrier> tankShieldBarrier;
    void ChangeTankLayer(Layer layer);
    bool IsInSmoke() const { return _isInSmoke; }
    void SetInSmoke(bool isInSmoke) { _isInSmoke = isInSmoke; }
    bool IsOnDamagedTerrainEffect = false;
    bool isUnderEffect = false;  ///< It carries acid.
    void EnableEffectOnTank(const std::shared_ptr<const WeaponOnTerrainInfo>& effect);

    void OnEnable() override;
    void OnDisable() override;
    void OnContactStay(const Contact& contact) override;

private:
    void BonusBox_OnBonusReceived(const std::string& driverId, const std::vector<WeaponBarInfo>& bonus,
                                  BonusType type);

    std::string _nickname;
    int _healthPoints = 0;
    float _barrelAngle = 0;
    float _targetBarrelAngle = 0;
    float _dragRatio = 0;
    bool _isReadyForShot = false;
    bool _isFlyAfterExplode = false;
    double _thrownAt = 0;
    bool _isInSmoke = false;
    Ref<TrajectoryDrawer> _trajectoryDrawer;
};

}
