#pragma once

#include "battle/camera/CameraShakeType.h"
#include "battle/CollideObjectType.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/ICustomMovementPhysics.h"
#include "battle/weapons/base/WeaponActionType.h"
#include "battle/weapons/base/WeaponActivation.h"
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

/// Whatever a tank fires, and each piece of it: loaded under the barrel at first, then in the hands of the
/// match, which moves it step by step until it is done.
///
/// Other components of the object say how it flies (MovementsPhysics), what sets off its one action
/// (WeaponActivation), into what it splits (Emission), how it hurts (WeaponDamage) and what is seen and heard
/// (WeaponEffect, WeaponSound). A kind of weapon overrides some of the steps below.
/// content/templates/weapons/README.md shows how to add one.
class WeaponGeneral : public Component, public ICustomMovementPhysics {
    FIELDS(WeaponGeneral, Component, weaponType, actionType, terrainDestroyRadius, bezierCraterType,
           decalType, decalScale, deltaTimeMultiple, musntPlayShotTankAnimation, mustNotCameraFollow,
           cameraFlyScale, shakeOnStartEnable, shakeOnStartDuration, shakeOnStartAmplitude,
           autoActivationEnabled)

public:
    static constexpr float SCALE = 470;  ///< Units of the scene for one metre.
    static constexpr float GRAVITY_ACCELERATION = 9.81f;
    static constexpr float MAX_VELOCITY_SCALE = 1;  ///< Of the highest speed, at full power.

    WeaponType weaponType{};
    WeaponActionType actionType = WeaponActionType::Divided;  ///< What it does when a rule sets it off.
    float terrainDestroyRadius = 1.5f;                        ///< Of its crater; 1 is 160 units.
    BezierPlatformType bezierCraterType = BezierPlatformType::MediumExplodeCrater;
    DecalType decalType{};
    float decalScale = 1;         ///< 0 fits the crater.
    float deltaTimeMultiple = 1;  ///< How much faster its time passes.
    bool musntPlayShotTankAnimation = false;
    bool mustNotCameraFollow = false;

    // Notes for designers: nothing reads these.
    float cameraFlyScale = 0;
    bool shakeOnStartEnable = false;
    float shakeOnStartDuration = 0.5f;
    float shakeOnStartAmplitude = 30;
    bool autoActivationEnabled = true;

    // Whose shot it is.
    Ref<Tank> tankOwner;
    std::string WeaponId;             ///< That of the tank's driver, and the numbers of the pieces.
    bool IsWeaponFromTank = false;    ///< And not a piece of another one.
    Ref<WeaponGeneral> ParentWeapon;  ///< Which has sent it out.
    Vec3 ParentWeaponCachedPosition;  ///< Where that was then.
    int DivideNumber = 0;             ///< 0 for what a tank fired; pieces count from 1.
    bool IsLastInSequence = false;    ///< The last piece of its fan.

    /// A tank loads it.
    void Load(Tank& tank);
    virtual void AfterInstantiateAction() {}  ///< It is loaded, with its level.

    virtual std::string GetWeaponName() const;  ///< The key of its text.
    std::string GetIconSpriteName() const;
    int GetWeaponLevel() const { return _weaponLevel; }
    void SetWeaponLevel(int level);
    void SetMaxAvaliableLevel();
    float GetDamageMultiplier() const;  ///< Of its level.
    void CreateWeaponId(const std::string& parentId);

    // What the match does with it.
    void SetStartMoveParametrs(float velocityAngle, float windVelocity, float velocity, float velocityRatio);
    void PrepareBeforeShoot();
    virtual void UpdateWeapon(float deltaTime);
    void TapActivity() { Activate(WeaponActivationType::Tap); }  ///< The player touches the screen.
    bool HaveTapActivation() const;                              ///< Whether that means something to it.

    /// What may set it off without a finger.
    const std::vector<Ref<AutoActivation>>& GetAutoActivations() const { return _autoActivations; }

    /// Once it is done, the match takes it away.
    bool IsNeedDestroy() const { return _isNeedDestroy; }
    virtual void SetNeedDestroy(bool isDone = true);

    /// Whether its owner stands to the right of it.
    bool IsLeftOfOwner() const;

    /// For the tank on the right everything is the other way round, so that both sides have the same shot.
    bool IsMirrored() const;

    // Flight. Angles are degrees counter-clockwise from the right, speeds units a second; a ratio is a share
    // of the highest speed. What is 0 stays as it is; straight to the right is 360.
    void ChangeMoveParametrs(float angle, float velocity = 0, float velocityRatio = 0,
                             float acceleration = 0);
    void FlyStraightTo(const Vec3& point, float velocity = 0, float velocityRatio = 0);
    float GetAngleTo(const Vec3& point) const;
    WeaponFlyType GetWeaponFlyType() const;
    void SetWeaponFlyType(WeaponFlyType type) const;
    float GetMaxVelocity() const;  ///< Metres a second.
    float GetVelocity() const { return GetVelocityVector().GetLength(); }
    Vec2 GetVelocityVector() const;
    bool IsSpeedDecrease() const;         ///< It points upwards, so it gets slower.
    float GetVelocityAngle() const;       ///< Where it flies now,
    float GetStartVelocityAngle() const;  ///< and where it flew when this path began.
    float GetWeaponAngle() const;         ///< How it is turned.
    void SetWeaponAngle(float angle) const;
    bool IsFlyingLeft() const;
    MovementsPhysics* GetMovementsPhysics() const;
    bool IsDisablePhysic = false;  ///< It stays where it is. Its rules go on.

    // Place.
    Vec3 GetPosition() const { return GetTransform().GetWorldPosition(); }
    void SetPosition(const Vec3& position) { GetTransform().SetWorldPosition(position); }
    Vec3 GetStartPosition() const { return _startPosition; }
    Vec3 GetPreviousPosition() const override { return _previousPosition; }

    /// Where it has met something, or else where it is.
    Vec3 GetCollidePosition() const { return _collidePosition.value_or(GetPosition()); }
    void SetCollidePosition(std::optional<Vec3> position) { _collidePosition = position; }

    /// The first thing of a kind on a ray, of those that its flight can meet; without an angle straight
    /// ahead. From now on the flight looks out for the tanks on the way there.
    std::optional<Vec3> GetCollidePosition(CollideObjectType type, float rayLength,
                                           std::optional<float> angle = {});

    /// Where the ground, or what stands on it, looks to below a point: 90 is up, and 0 if there is nothing.
    /// Without a point it is that of the weapon.
    float GetCollideNormalAngle(CollideObjectType type = CollideObjectType::All,
                                float rayLength = GroundRayLength, std::optional<Vec3> point = {}) const;
    static constexpr float GroundRayLength = 20000;  ///< Reaches the ground from anywhere.

    /// So high above it that a ray down from there begins above a tank, too.
    Vec3 GetPointAboveTanks() const { return GetPosition() + Vec3{0, 700, 0}; }

    // Its parts.
    /// Sends out another weapon, which flies from the next step on as a part of this shot.
    template<typename Kind>
    Kind& Emit(const Kind& weaponTemplate, const Vec3& position, int divideNumber = 0) {
        return static_cast<Kind&>(EmitWeapon(weaponTemplate, position, divideNumber));
    }
    virtual void SetEmittedWeaponInfo(WeaponGeneral& child);  ///< It inherits its owner, kind and level.
    Emission* GetEmission() const;
    EmissionTile* GetEmissionTile() const;
    WeaponDamage* GetWeaponDamage() const;
    WeaponEffect* GetWeaponEffect() const;
    WeaponLevelUpgradeSettings* GetWeaponLevelUpgradeSettings() const;
    const std::vector<Template<WeaponGeneral>>& GetEmittedObjects() const;  ///< The pieces of its level.

    // What is seen and heard of it. Effects stay where they began, or hang on something and move with it. A
    // higher level looks larger and sounds deeper.
    float GetLevelScale() const { return 1 + 0.1f * float(_weaponLevel - 1); }
    float GetLevelPitch() const { return 1 - 0.03f * float(_weaponLevel - 1); }
    SceneObject* PlayEffect(WeaponEffectType type, std::optional<Vec3> position = {}) const;
    SceneObject* PlayEffectOn(SceneObject& parent, WeaponEffectType type) const;
    // At its place, or heard alike wherever the camera looks. A loop ends with the weapon.
    void PlayAudio(WeaponSoundType type) { PlayAudioAt(GetPosition(), type); }
    void PlayAudioEverywhere(WeaponSoundType type) { PlayAudioAt({}, type); }
    void StopAudio(WeaponSoundType type) { _sounds[type].Stop(); }
    void ShakeCamera(CameraShakeType type = CameraShakeType::EasyShake) const;
    void ShowWholeGround() const;  ///< The camera steps back.
    void Vanish();                 ///< Nobody sees it any more, but it goes on.
    void ClearEffects() const;     ///< Its trail and its idle effect fade.
    void ClearTrail() const;

    Level& GetLevel() const;

    /// Waits in the steps of the match, so that a shot is the same at any frame rate. Start tasks with Run.
    Task<> Wait(float seconds);
    void Later(float seconds, std::function<void()> action);

    // What changes bit by bit does so in steps as well.
    /// Shows in each step how much of its time is over; the last time it is 1.
    Task<> Animate(float seconds, std::function<void(float share)> show);
    Task<> MoveBy(Vec3 way, float seconds);
    Task<> Turn(float from, float to, float seconds);  ///< As a TweenRotation of its template says.

    // The steps of its life, in the order in which they come. Kinds override these.
    virtual void StartMovingAction();
    virtual void WeaponLevelActivity();
    void HandleCollision(const CollisionInfo&) override {}
    void StartCollision(const CollisionInfo& collision) override;
    void EndCollision(const CollisionInfo&) override {}
    virtual void CollisionActivity(const CollisionInfo& collision);

    /// A rule sets it off. It does what its actionType says:
    virtual void ActivationActivity();
    virtual void DivideExplosionActivity();
    virtual void DestroyTerrainActivity() {}
    virtual void BounceActivity() {}
    virtual void PhysicActivity() { IsDisablePhysic = true; }
    virtual void AirStrikeActivity() {}
    virtual void BurstFireActivity();
    virtual void ExplosionActions();

    bool IsWasActive() const { return _isWasActive; }  ///< Something has happened that rules may wait for.

    virtual void ChildEmitAction(WeaponGeneral&) {}  ///< The Emission has put a piece into its place.
    virtual void AfterDivideAction() {}
    virtual void BeforeDestroyActions() {}  ///< It is done. Some kinds explode or dig only now.

    WeaponActivation& AddActivation();  ///< A rule that its template does not have.
    void RemoveActivation(WeaponActivation& rule);
    std::vector<Ref<Tank>>& GetTanksForCheckingCollide() override { return _tanksForCheckingCollide; }
    int GetDivideNumber() const override { return DivideNumber; }
    void StopMoving() override { _isStartMoving = false; }

    void OnCreate() override;

protected:
    virtual void PlayAnnouncerAudio() const;
    void Activate(WeaponActivationType type, const CollisionInfo* collision = nullptr);
    std::vector<Ref<WeaponActivation>> GetActivations() const { return _activations; }

    /// Tells its rules that wait for a position which one that is.
    void SetActivatePosition(const Vec3& position) const;

    /// A crater where it has met something, or else where it is. A radius below 0 heaps up a hill.
    void IncreaseDecreaseTerrain();
    void IncreaseDecreaseTerrain(const Vec3& point, float radius, BezierPlatformType craterType) const;
    /// A crater and a blast, and that was it.
    void Burst();

    float GetDecalScale() const;
    void LeaveDecal() const;

    void Explode() const;                   ///< A blast that nobody sees.
    void ExplodeHeavily() const;            ///< One that is seen, and felt in the hand for a while.
    void Hit(const Ref<Tank>& tank) const;  ///< Touches a tank, if there is one.

    /// Hurts a tank again and again, wherever it is. The first time comes after one period.
    Task<> HitTanks(Ref<Tank> tank, float seconds, float period);

    /// The tanks on a ray, the nearest first; it begins at the weapon, or elsewhere.
    std::vector<Ref<Tank>> FindTanksOnRay(Vec2 direction, float length, std::optional<Vec2> from = {}) const;

    /// What a beam does in each step to whoever stands in it: a hit, a flash at a place and a little shake.
    void Sting(const Ref<Tank>& tank, const Vec3& place) const;

    /// A beam that ends at the first tank.
    void StingFirstOnRay(Vec2 direction, float length) const;

    void LayOnTerrain(std::optional<Vec3> position = {}) const;

    /// To both sides, so many in all.
    void LayOnTerrainAside(int count, float distance) const;

    /// What a level brings: some things change at levels 2 and 4.
    template<typename T>
    T ForLevel(T first, T second, T fourth) const {
        return _weaponLevel < 2 ? first : _weaponLevel < 4 ? second : fourth;
    }

    /// The entry of its level; the last one holds for all higher ones.
    template<typename T>
    T AtLevel(const std::vector<T>& rows) const {
        return rows.empty() ? T() : rows[std::min(std::size_t(_weaponLevel), rows.size()) - 1];
    }

    std::vector<Ref<Tank>> GetAliveEnemies() const;
    Tank* FindNearestEnemy(float distance) const;  ///< A living one, no farther away than that; or null.
    Tank* ChooseEnemyAround(float x, float distance) const;  ///< The match draws one of those; or null.
    TerrainBase& GetGround() const;
    Vec3 GetSurfacePosition(float x) const;
    int GetRoutIndex() const;  ///< The point of the surface next to it.
    Vec3 GetPositionForTerrainIndex(int index) const;
    bool HasGround(float x) const;  ///< Not beyond its ends.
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
