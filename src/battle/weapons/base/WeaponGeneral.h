#pragma once

#include "battle/camera/CameraShakeType.h"
#include "battle/CollideObjectType.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/weapons/base/WeaponActionType.h"
#include "battle/weapons/base/WeaponActivation.h"
#include "battle/weapons/flight/ICustomMovementPhysics.h"
#include "engine/core/Enum.h"
#include "foundation/audio/SoundLoop.h"

#include <functional>
#include <map>
#include <optional>
#include <string>

namespace GameFlow {

DECLARE_ENUM(DecalType)
DECLARE_ENUM(WeaponEffectType)
DECLARE_ENUM(WeaponFlyType)
DECLARE_ENUM(WeaponSoundType)
DECLARE_ENUM(WeaponType)
class AutoActivation;
class Emission;
class EmissionTile;
class Level;
class MovementsPhysics;
class TerrainBase;
class WeaponDamage;
class WeaponEffect;
class WeaponLevelUpgradeSettings;

/// A projectile: what a tank fires, or one of the pieces into which that splits. At first it is loaded under
/// the barrel. After the shot the match moves it in each physics step until it is done.
///
/// Other components of the object say how the projectile flies (MovementsPhysics), when it performs its
/// action (WeaponActivation), how it splits (Emission), what damage it does (WeaponDamage), and how it looks
/// and sounds (WeaponEffect, WeaponSound). Subclasses override some of the functions below.
/// content/templates/weapons/README.md shows how to add a weapon.
class WeaponGeneral : public Component, public ICustomMovementPhysics {
    FIELDS(WeaponGeneral, Component, weaponType, actionType, terrainDestroyRadius, bezierCraterType,
           decalType, decalScale, deltaTimeMultiple, musntPlayShotTankAnimation, mustNotCameraFollow,
           cameraFlyScale, shakeOnStartEnable, shakeOnStartDuration, shakeOnStartAmplitude,
           autoActivationEnabled)

public:
    static constexpr float SCALE = 470;  ///< Units of the scene in one metre.
    static constexpr float GRAVITY_ACCELERATION = 9.81f;
    /// Share of the highest speed that a shot at full power reaches. Not used.
    static constexpr float MAX_VELOCITY_SCALE = 1;

    WeaponType weaponType{};
    /// The action of the projectile, which it performs when an activation rule applies.
    WeaponActionType actionType = WeaponActionType::Divided;
    float terrainDestroyRadius = 1.5f;  ///< Radius of the crater; 1 is 160 units.
    BezierPlatformType bezierCraterType = BezierPlatformType::MediumExplodeCrater;
    DecalType decalType{};
    /// Size of the mark that the explosion leaves on the ground. 0 makes the mark fit the crater.
    float decalScale = 1;
    float deltaTimeMultiple = 1;  ///< Factor for the speed at which the projectile's time passes.
    bool musntPlayShotTankAnimation = false;
    bool mustNotCameraFollow = false;

    // The next five values aren't used by the code.
    float cameraFlyScale = 0;
    bool shakeOnStartEnable = false;
    float shakeOnStartDuration = 0.5f;
    float shakeOnStartAmplitude = 30;
    bool autoActivationEnabled = true;

    // These fields say where the projectile comes from: which tank has fired it and, for a piece, which
    // projectile has split.
    Ref<Tank> tankOwner;
    /// An id of the projectile: the DriverID of its tank, and for a piece also the numbers of its splits, as
    /// in "driverId10;2".
    std::string WeaponId;
    bool IsWeaponFromTank = false;    ///< True for a projectile that a tank has fired, and false for a piece.
    Ref<WeaponGeneral> ParentWeapon;  ///< The projectile that has sent out this piece.
    Vec3 ParentWeaponCachedPosition;  ///< Position of ParentWeapon when it sent out this projectile.
    /// Number of the piece, usually from 1 on. Projectiles that a tank has fired have 0, and so do pieces
    /// that need no number.
    int DivideNumber = 0;
    /// True for the piece, or the pair of pieces, that a splitting projectile sends out last.
    bool IsLastInSequence = false;

    /// Loads the projectile into a tank.
    void Load(Tank& tank);
    /// For subclasses: called when the projectile is loaded and has its level.
    virtual void AfterInstantiateAction() {}

    virtual std::string GetWeaponName() const;  ///< The weapon's name in the player's language.
    std::string GetIconSpriteName() const;
    int GetWeaponLevel() const { return _weaponLevel; }
    void SetWeaponLevel(int level);
    void SetMaxAvaliableLevel();
    float GetDamageMultiplier() const;  ///< Factor for the template's damage at the weapon's level.
    void CreateWeaponId(const std::string& parentId);

    // Functions that the match calls to fire and move the projectile.
    void SetStartMoveParametrs(float velocityAngle, float windVelocity, float velocity, float velocityRatio);
    void PrepareBeforeShoot();
    virtual void UpdateWeapon(float deltaTime);
    /// If the projectile waits for a tap, makes it perform its action, for example split. Called when the
    /// player taps the screen during the flight.
    void TapActivity() { Activate(WeaponActivationType::Tap); }
    bool HaveTapActivation() const;  ///< Whether a tap makes the projectile perform its action.

    /// The triggers that make a bot's projectile perform its action in flight, since bots can't tap.
    const std::vector<Ref<AutoActivation>>& GetAutoActivations() const { return _autoActivations; }

    /// Whether the projectile is done, so that the match removes it.
    bool IsNeedDestroy() const { return _isNeedDestroy; }
    virtual void SetNeedDestroy(bool isDone = true);

    /// Whether the projectile is to the left of the tank that has fired it.
    bool IsLeftOfOwner() const;

    // These functions return and change the projectile's flight. Angles are in degrees, from the right
    // counter-clockwise, and speeds in units a second. A velocityRatio is a share of the highest speed. An
    // argument of 0 changes nothing, so the angle to the right is 360.
    void ChangeMoveParametrs(float angle, float velocity = 0, float velocityRatio = 0,
                             float acceleration = 0);
    void FlyStraightTo(const Vec3& point, float velocity = 0, float velocityRatio = 0);
    float GetAngleTo(const Vec3& point) const;
    WeaponFlyType GetWeaponFlyType() const;
    void SetWeaponFlyType(WeaponFlyType type) const;
    float GetMaxVelocity() const;  ///< The highest speed in metres a second.
    float GetVelocity() const { return GetVelocityVector().GetLength(); }
    Vec2 GetVelocityVector() const;
    bool IsSpeedDecrease() const;         ///< Whether the projectile points upwards. Not used.
    float GetVelocityAngle() const;       ///< The projectile's current direction.
    float GetStartVelocityAngle() const;  ///< The direction in which the path began.
    float GetWeaponAngle() const;         ///< The angle by which the projectile is rotated.
    void SetWeaponAngle(float angle) const;
    bool IsFlyingLeft() const;
    /// Returns null if the template has no MovementsPhysics. Without it, don't call SetWeaponFlyType,
    /// SetWeaponAngle, GetStartVelocityAngle or IsFlyingLeft.
    MovementsPhysics* GetMovementsPhysics() const;
    /// If true, the projectile stays where it is. Its activation rules still work.
    bool IsDisablePhysic = false;

    Vec3 GetPosition() const { return GetTransform().GetWorldPosition(); }
    void SetPosition(const Vec3& position) { GetTransform().SetWorldPosition(position); }
    Vec3 GetStartPosition() const { return _startPosition; }
    Vec3 GetPreviousPosition() const override { return _previousPosition; }

    /// The point of the latest collision, or the current position if there was none.
    Vec3 GetCollidePosition() const { return _collidePosition.value_or(GetPosition()); }
    void SetCollidePosition(std::optional<Vec3> position) { _collidePosition = position; }

    /// Returns the first obstacle of this type on a ray from the projectile, which points ahead if no angle
    /// is given. Also adds the tanks on the ray to GetTanksForCheckingCollide. The projectile can hit only
    /// tanks in that list.
    std::optional<Vec3> GetCollidePosition(CollideObjectType type, float rayLength,
                                           std::optional<float> angle = {});

    /// Returns the direction of the surface normal below a point, or below the projectile. It is 90 on level
    /// ground, and 0 if there is no surface.
    float GetCollideNormalAngle(CollideObjectType type = CollideObjectType::All,
                                float rayLength = GroundRayLength, std::optional<Vec3> point = {}) const;
    /// A ray of this length reaches the ground from anywhere.
    static constexpr float GroundRayLength = 20000;

    /// A point above the projectile from which a ray down also meets a tank that surrounds the projectile.
    Vec3 GetPointAboveTanks() const { return GetPosition() + Vec3{0, 700, 0}; }

    /// Sends out another projectile, which belongs to the same shot and flies from the next physics step on.
    template<typename Kind>
    Kind& Emit(const Kind& weaponTemplate, const Vec3& position, int divideNumber = 0) {
        return static_cast<Kind&>(EmitWeapon(weaponTemplate, position, divideNumber));
    }
    /// Gives a piece the owner, the type and the level of this projectile.
    virtual void SetEmittedWeaponInfo(WeaponGeneral& child);

    // These functions return null if the template has no such component.
    Emission* GetEmission() const;
    EmissionTile* GetEmissionTile() const;
    WeaponDamage* GetWeaponDamage() const;
    WeaponEffect* GetWeaponEffect() const;
    WeaponLevelUpgradeSettings* GetWeaponLevelUpgradeSettings() const;

    /// The templates of the pieces into which the projectile splits at its weapon's level.
    const std::vector<Template<WeaponGeneral>>& GetEmittedObjects() const;

    // These functions show an effect. With PlayEffect it stays where it is, and with PlayEffectOn it moves
    // with its parent. They return null if the weapon has no effect of this type.
    SceneObject* PlayEffect(WeaponEffectType type, std::optional<Vec3> position = {}) const;
    SceneObject* PlayEffectOn(SceneObject& parent, WeaponEffectType type) const;
    // These functions play a sound: PlayAudio at the projectile's position, PlayAudioEverywhere equally loud
    // everywhere. Sounds that loop end with the projectile.
    void PlayAudio(WeaponSoundType type) { PlayAudioAt(GetPosition(), type); }
    void PlayAudioEverywhere(WeaponSoundType type) { PlayAudioAt({}, type); }
    void StopAudio(WeaponSoundType type) { _sounds[type].Stop(); }
    void ShakeCamera(CameraShakeType type = CameraShakeType::EasyShake) const;
    void ShowWholeGround() const;  ///< Zooms the camera out to show the whole ground.
    void Vanish();                 ///< Hides the projectile, which flies on.
    void ClearEffects() const;     ///< Removes the trail and the effect of type IdleEffect.
    void ClearTrail() const;

    Level& GetLevel() const;

    /// Call co_await Wait(seconds) in a task. Wait counts physics steps, so that a shot is the same at any
    /// frame rate.
    Task<> Wait(float seconds);
    void Later(float seconds, std::function<void()> action);

    /// Plays an animation: calls the function "show" in each physics step with the share of the time that has
    /// passed, and at the end with 1.
    Task<> Animate(float seconds, std::function<void(float share)> show);
    Task<> MoveBy(Vec3 way, float seconds);
    /// Turns the projectile with the settings of its template's TweenRotation.
    Task<> Turn(float from, float to, float seconds);

    // These functions are called during the life of a projectile, in this order. Subclasses override them.
    virtual void StartMovingAction();
    virtual void WeaponLevelActivity();
    void HandleCollision(const CollisionInfo&) override {}
    void StartCollision(const CollisionInfo& collision) override;
    void EndCollision(const CollisionInfo&) override {}
    virtual void CollisionActivity(const CollisionInfo& collision);

    /// Performs the action of the projectile when an activation rule applies: calls the function below that
    /// belongs to actionType.
    virtual void ActivationActivity();
    virtual void DivideExplosionActivity();
    virtual void DestroyTerrainActivity() {}
    virtual void BounceActivity() {}
    virtual void PhysicActivity() { IsDisablePhysic = true; }
    virtual void AirStrikeActivity() {}
    virtual void BurstFireActivity();
    virtual void ExplosionActions();

    /// Whether a tap or a collision has reached the activation rules. Not used.
    bool IsWasActive() const { return _isWasActive; }

    /// For subclasses: called when a piece of the split projectile has been placed.
    virtual void ChildEmitAction(WeaponGeneral&) {}
    virtual void AfterDivideAction() {}
    /// For subclasses: called once, just before the projectile is removed.
    virtual void BeforeDestroyActions() {}

    WeaponActivation& AddActivation();  ///< Adds a rule that says when the projectile performs its action.
    void RemoveActivation(WeaponActivation& rule);
    std::vector<Ref<Tank>>& GetTanksForCheckingCollide() override { return _tanksForCheckingCollide; }
    int GetDivideNumber() const override { return DivideNumber; }
    void StopMoving() override { _isStartMoving = false; }

    void OnCreate() override;

protected:
    virtual void PlayAnnouncerAudio() const;
    void Activate(WeaponActivationType type, const CollisionInfo* collision = nullptr);
    std::vector<Ref<WeaponActivation>> GetActivations() const { return _activations; }

    /// Sets activatePosition in all activation rules that wait for a position.
    void SetActivatePosition(const Vec3& position) const;

    /// Digs the projectile's crater at the point of the latest collision, or at the current position if there
    /// was none.
    void IncreaseDecreaseTerrain();
    /// Digs a crater, or heaps up a hill if the radius is negative.
    void IncreaseDecreaseTerrain(const Vec3& point, float radius, BezierPlatformType craterType) const;
    /// Digs a crater, explodes and ends the projectile.
    void Burst();

    float GetDecalScale() const;
    void LeaveDecal() const;

    void Explode() const;         ///< Deals the damage of the explosion, without its visual effect.
    void ExplodeHeavily() const;  ///< Explodes with the visual effect and a strong vibration of the device.
    void Hit(const Ref<Tank>& tank) const;  ///< Deals the damage of a direct hit. The tank may be null.

    /// Hits a tank again and again, wherever it is. The first hit comes after one period.
    Task<> HitTanks(Ref<Tank> tank, float seconds, float period);

    /// Returns the tanks on a ray, the nearest first. Without a start the ray begins at the projectile.
    std::vector<Ref<Tank>> FindTanksOnRay(Vec2 direction, float length, std::optional<Vec2> from = {}) const;

    /// Deals the damage of a beam for one physics step, with a flash at the given place and a slight shake of
    /// the camera.
    void Sting(const Ref<Tank>& tank, const Vec3& place) const;

    /// Deals the damage of a beam to the first tank on a ray. See Sting.
    void StingFirstOnRay(Vec2 direction, float length) const;

    /// Leaves fire, ice, a mine or the like at a position. Without a position, uses the point of the latest
    /// collision.
    void LayOnTerrain(std::optional<Vec3> position = {}) const;

    /// Leaves patches of fire, ice or the like on both sides of the latest collision: "count" patches in all,
    /// at this distance from each other.
    void LayOnTerrainAside(int count, float distance) const;

    /// Returns a value for the weapon's level: "first" at level 1, "second" at levels 2 and 3, and "fourth"
    /// from level 4 on.
    template<typename T>
    T ForLevel(T first, T second, T fourth) const {
        return _weaponLevel < 2 ? first : _weaponLevel < 4 ? second : fourth;
    }

    /// Returns the entry of a list for the weapon's level. The last entry also holds for all higher levels.
    template<typename T>
    T AtLevel(const std::vector<T>& rows) const {
        return rows.empty() ? T() : rows[std::min(std::size_t(_weaponLevel), rows.size()) - 1];
    }

    std::vector<Ref<Tank>> GetAliveEnemies() const;
    /// The nearest living enemy that is closer than distance, or null.
    Tank* FindNearestEnemy(float distance) const;
    /// A random living enemy no farther than distance from x, or null.
    Tank* ChooseEnemyAround(float x, float distance) const;
    TerrainBase& GetGround() const;
    Vec3 GetSurfacePosition(float x) const;
    int GetRoutIndex() const;  ///< Index of the ground's surface point next to the projectile.
    /// Returns the position of a surface point of the ground, at the depth of the projectile.
    Vec3 GetPositionForTerrainIndex(int index) const;
    bool HasGround(float x) const;  ///< Whether x is between the borders of the ground.
    bool IsInGround() const;

private:
    WeaponGeneral& EmitWeapon(const WeaponGeneral& weaponTemplate, const Vec3& position, int divideNumber);
    Task<> ActLater(float seconds, std::function<void()> action);
    void PlayStartEffects() const;
    void UpdateActivations(float deltaTime);
    void UpdateAutoActivations(float deltaTime);
    void PlayAudioAt(std::optional<Vec3> place, WeaponSoundType type);
    void PoisonTank(Tank& tank) const;
    Tank* GetFirstEnemy() const;

    int _weaponLevel = 1;
    std::vector<Ref<WeaponActivation>> _activations;
    std::vector<Ref<AutoActivation>> _autoActivations;
    std::vector<Ref<Tank>> _tanksForCheckingCollide;
    std::map<WeaponSoundType, SoundLoop> _sounds;
    std::optional<Vec3> _collidePosition;
    Vec3 _previousPosition;
    Vec3 _startPosition;
    WaitList _nextStep;
    bool _isStartMoving = false;
    bool _isWasActive = false;
    bool _isContactNear = false;
    bool _isNeedDestroy = false;
};

}
