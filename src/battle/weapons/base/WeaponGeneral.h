#pragma once

#include "battle/camera/CameraShakeType.h"
#include "battle/CollideObjectType.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/weapons/base/WeaponActionType.h"
#include "battle/weapons/base/WeaponActivation.h"
#include "battle/weapons/flight/ICustomMovementPhysics.h"
#include "engine/core/Enum.h"
#include "engine/physics/Physics.h"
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

/// A projectile. At first it is loaded under the barrel. After the shot the match moves it in each physics
/// step until it is done.
///
/// Other components of the object say how the projectile flies (MovementsPhysics), when it performs its
/// action (WeaponActivation), how it splits (Emission), what damage it does (WeaponDamage), and how it looks
/// and sounds (WeaponEffect, WeaponSound). content/templates/weapons/README.md shows how to add a weapon.
class WeaponGeneral : public Component, public ICustomMovementPhysics {
    FIELDS(WeaponGeneral, Component, weaponType, actionType, terrainDestroyRadius, bezierCraterType,
           decalType, decalScale, deltaTimeMultiple, musntPlayShotTankAnimation, mustNotCameraFollow,
           cameraFlyScale, shakeOnStartEnable, shakeOnStartDuration, shakeOnStartAmplitude,
           autoActivationEnabled)

public:
    static constexpr float SCALE = Physics::UnitsPerMetre;
    static constexpr float GRAVITY_ACCELERATION = Physics::Gravity / SCALE;
    static constexpr float MAX_VELOCITY_SCALE = 1;  ///< Never read. Share of the highest speed at full power.

    WeaponType weaponType{};
    WeaponActionType actionType = WeaponActionType::Divided;
    float terrainDestroyRadius = 1.5f;  ///< Radius of the crater; 1 is 160 units.
    BezierPlatformType bezierCraterType = BezierPlatformType::MediumExplodeCrater;
    DecalType decalType{};
    float decalScale = 1;         ///< Size of the explosion's mark on the ground. If 0, it fits the crater.
    float deltaTimeMultiple = 1;  ///< Factor for the speed at which the projectile's time passes.
    bool musntPlayShotTankAnimation = false;
    bool mustNotCameraFollow = false;

    // Never read.
    float cameraFlyScale = 0;
    bool shakeOnStartEnable = false;
    float shakeOnStartDuration = 0.5f;
    float shakeOnStartAmplitude = 30;
    bool autoActivationEnabled = true;

    // Where the projectile comes from.
    Ref<Tank> tankOwner;
    /// Read only by tests: the tank's DriverID and the DivideNumber of each split, as in "driverId10;2".
    std::string WeaponId;
    bool IsWeaponFromTank = false;    ///< False for a piece.
    Ref<WeaponGeneral> ParentWeapon;  ///< The projectile that has sent out this piece.
    Vec3 ParentWeaponCachedPosition;  ///< Position of ParentWeapon when it sent out this piece.
    /// Number of the piece, from 1 on. 0 for what a tank has fired, and for pieces that need no number.
    int DivideNumber = 0;
    bool IsLastInSequence = false;  ///< True for the last piece, or the last pair of pieces.

    void Load(Tank& tank);
    /// Called when the projectile is loaded and has its level.
    virtual void AfterInstantiateAction() {}

    virtual std::string GetWeaponName() const;  ///< The weapon's name in the player's language.
    std::string GetIconSpriteName() const;
    int GetWeaponLevel() const { return _weaponLevel; }
    void SetWeaponLevel(int level);
    void SetMaxAvaliableLevel();        ///< Not called.
    float GetDamageMultiplier() const;  ///< Factor for the template's damage at the weapon's level.
    void CreateWeaponId(const std::string& parentId);

    // Firing and moving.
    void SetStartMoveParametrs(float velocityAngle, float windVelocity, float velocity, float velocityRatio);
    void PrepareBeforeShoot();
    /// Called in each physics step. deltaTime is Level::weaponTimeScale times as long as the step. So the
    /// seconds that are counted with it, such as those of flights and fuses, are shorter than those of Wait.
    virtual void UpdateWeapon(float deltaTime);
    /// Called when the player taps the screen. Performs the action if the projectile waits for a tap.
    void TapActivity() { Activate(WeaponActivationType::Tap); }
    bool HaveTapActivation() const;

    const std::vector<Ref<AutoActivation>>& GetAutoActivations() const { return _autoActivations; }

    bool IsNeedDestroy() const { return _isNeedDestroy; }  ///< If true, the match removes the projectile.
    virtual void SetNeedDestroy(bool isDone = true);

    bool IsLeftOfOwner() const;

    // The flight. Angles are in degrees, counter-clockwise from the right, speeds in units a second,
    // accelerations in metres per second squared, and a velocityRatio is a share of the highest speed.
    // Arguments of 0 mean "as before", so the angle to the right is 360.
    void ChangeMoveParametrs(float angle, float velocity = 0, float velocityRatio = 0,
                             float acceleration = 0);
    void FlyStraightTo(const Vec3& point, float velocity = 0, float velocityRatio = 0);
    float GetAngleTo(const Vec3& point) const;
    WeaponFlyType GetWeaponFlyType() const;
    void SetWeaponFlyType(WeaponFlyType type) const;
    float GetMaxVelocity() const;               ///< The highest speed in metres a second.
    float GetStartAngle(float aimAngle) const;  ///< The angle at which a shot with this aim begins to fly.
    float GetVelocity() const { return GetVelocityVector().GetLength(); }
    Vec2 GetVelocityVector() const;
    bool IsSpeedDecrease() const;         ///< Not called. Whether the projectile points upwards.
    float GetVelocityAngle() const;       ///< The projectile's current direction.
    float GetStartVelocityAngle() const;  ///< The direction in which the path began.
    float GetWeaponAngle() const;         ///< The angle by which the projectile is rotated.
    void SetWeaponAngle(float angle) const;
    bool IsFlyingLeft() const;
    /// Null if the template has none. Then SetWeaponFlyType, SetWeaponAngle, GetStartVelocityAngle and
    /// IsFlyingLeft must not be called.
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

    /// Returns where a ray meets the first obstacle of this type. Without an angle, the ray points ahead.
    /// Also adds the tanks on the ray to GetTanksForCheckingCollide: the projectile can hit only those.
    std::optional<Vec3> GetCollidePosition(CollideObjectType type, float rayLength,
                                           std::optional<float> angle = {});

    /// The direction of the surface normal below a point or the projectile: 90 if level, 0 without a surface.
    float GetCollideNormalAngle(CollideObjectType type = CollideObjectType::All,
                                float rayLength = GroundRayLength, std::optional<Vec3> point = {}) const;
    static constexpr float GroundRayLength = 20000;  ///< Reaches the ground from anywhere.

    /// A point above the projectile from which a ray down also meets a tank that surrounds the projectile.
    Vec3 GetPointAboveTanks() const { return GetPosition() + Vec3{0, 700, 0}; }

    /// Sends out a piece, which flies from the next physics step on.
    template<typename Kind>
    Kind& Emit(const Kind& weaponTemplate, const Vec3& position, int divideNumber = 0) {
        return static_cast<Kind&>(EmitWeapon(weaponTemplate, position, divideNumber));
    }
    /// Gives a piece the owner, the type and the level of this projectile.
    virtual void SetEmittedWeaponInfo(WeaponGeneral& child);

    // Null if the template has no such component.
    Emission* GetEmission() const;
    EmissionTile* GetEmissionTile() const;
    WeaponDamage* GetWeaponDamage() const;
    WeaponEffect* GetWeaponEffect() const;
    WeaponLevelUpgradeSettings* GetWeaponLevelUpgradeSettings() const;

    /// The templates of the pieces at the weapon's level.
    const std::vector<Template<WeaponGeneral>>& GetEmittedObjects() const;

    // PlayEffect leaves the effect in place, and PlayEffectOn moves it with the parent. Both return null if
    // the weapon has no such effect.
    SceneObject* PlayEffect(WeaponEffectType type, std::optional<Vec3> position = {}) const;
    SceneObject* PlayEffectOn(SceneObject& parent, WeaponEffectType type) const;
    // PlayAudio plays at the projectile's position. Sounds that loop end with the projectile.
    void PlayAudio(WeaponSoundType type) { PlayAudioAt(GetPosition(), type); }
    void PlayAudioEverywhere(WeaponSoundType type) { PlayAudioAt({}, type); }
    void StopAudio(WeaponSoundType type) { _sounds[type].Stop(); }
    void ShakeCamera(CameraShakeType type = CameraShakeType::EasyShake) const;
    void ShowWholeGround() const;  ///< Zooms the camera out.
    void Vanish();                 ///< Hides the projectile and its trail, but doesn't end it.
    void ClearEffects() const;     ///< Removes the trail and the effect of type IdleEffect.
    void ClearTrail() const;

    Level& GetLevel() const;

    /// For co_await in a task. Counts physics steps, so that a shot is the same at any frame rate.
    Task<> Wait(float seconds);
    void Later(float seconds, std::function<void()> action);

    /// Calls "show" in each physics step with the share of the time that has passed, and at the end with 1.
    Task<> Animate(float seconds, std::function<void(float share)> show);
    Task<> MoveBy(Vec3 way, float seconds);
    /// Turns the projectile with the settings of its template's TweenRotation.
    Task<> Turn(float from, float to, float seconds);

    // The steps of a projectile's life. StartMovingAction is called in the first physics step, and calls
    // WeaponLevelActivity, which adapts the projectile to its level. StartCollision calls CollisionActivity.
    virtual void StartMovingAction();
    virtual void WeaponLevelActivity();
    void HandleCollision(const CollisionInfo&) override {}
    void StartCollision(const CollisionInfo& collision) override;
    void EndCollision(const CollisionInfo&) override {}
    virtual void CollisionActivity(const CollisionInfo& collision);

    /// Called when an activation rule applies. Calls the function below that belongs to actionType.
    virtual void ActivationActivity();
    virtual void DivideExplosionActivity();
    virtual void DestroyTerrainActivity() {}
    virtual void BounceActivity() {}
    virtual void PhysicActivity() { IsDisablePhysic = true; }
    virtual void AirStrikeActivity() {}
    virtual void BurstFireActivity();
    virtual void ExplosionActions();

    /// Not called. Whether a tap or a collision has reached the activation rules.
    bool IsWasActive() const { return _isWasActive; }

    virtual void ChildEmitAction(WeaponGeneral&) {}  ///< Called for each piece that has been placed.
    virtual void AfterDivideAction() {}              ///< Called when the last piece has been sent out.
    virtual void BeforeDestroyActions() {}           ///< Called just before the projectile is removed.

    WeaponActivation& AddActivation();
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

    /// Digs the crater at GetCollidePosition. From then on, GetCollidePosition returns this point until the
    /// next collision.
    void IncreaseDecreaseTerrain();
    /// Digs a crater, or heaps up a hill if the radius is negative.
    void IncreaseDecreaseTerrain(const Vec3& point, float radius, BezierPlatformType craterType) const;
    void Burst();  ///< Digs a crater, explodes and ends the projectile.

    float GetDecalScale() const;
    void LeaveDecal() const;

    void Explode() const;         ///< Deals the damage of the explosion, without its visual effect.
    void ExplodeHeavily() const;  ///< Explodes with the visual effect and a strong vibration of the device.
    void Hit(const Ref<Tank>& tank) const;  ///< Deals the damage of a direct hit. The tank may be null.

    /// Hits a tank again and again, wherever it is. The first hit comes after one period.
    Task<> HitTanks(Ref<Tank> tank, float seconds, float period);

    /// Returns the tanks on a ray, the nearest first. Without a start the ray begins at the projectile.
    std::vector<Ref<Tank>> FindTanksOnRay(Vec2 direction, float length, std::optional<Vec2> from = {}) const;

    /// Deals a beam's damage for one physics step, shows a flash at the place, and shakes the camera.
    void Sting(const Ref<Tank>& tank, const Vec3& place) const;

    void StingFirstOnRay(Vec2 direction, float length) const;  ///< Calls Sting for the first tank on a ray.

    /// Leaves a patch or a mine at a position, or at GetCollidePosition.
    void LayOnTerrain(std::optional<Vec3> position = {}) const;

    /// Leaves half of "count" patches on each side of GetCollidePosition, one every "distance" units. None
    /// lies beyond the ends of the ground.
    void LayOnTerrainAside(int count, float distance) const;

    /// Returns "first" at level 1 of the weapon, "second" at levels 2 and 3, and "fourth" from level 4 on.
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
    int GetRoutIndex() const;                          ///< The surface point nearest to the projectile.
    Vec3 GetPositionForTerrainIndex(int index) const;  ///< A surface point, at the projectile's depth.
    bool HasGround(float x) const;                     ///< Whether x is between the borders of the ground.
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
