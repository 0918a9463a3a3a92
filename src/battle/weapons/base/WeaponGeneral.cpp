/*
 * Carries a projectile from the barrel to its end. Load hides it, PrepareBeforeShoot plans its
 * automatic actions, and the first UpdateWeapon launches it through StartMovingAction. Each update
 * resumes waiting routines, checks the rules and then moves the projectile; contacts come back
 * through StartCollision. Rules and triggers meet in Activate and lead to ActivationActivity,
 * where actionType selects what happens. Flight, damage, effects, sounds and emission are separate
 * components on the same object, and many helpers here do nothing if theirs is absent.
 */
#include "battle/weapons/base/WeaponGeneral.h"

#include "battle/BattleWindow.h"
#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/LevelObject.h"
#include "battle/MatchRandom.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/AutoActivation.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/EmissionTile.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponLevelUpgradeManager.h"
#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"
#include "battle/weapons/base/WeaponSound.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/MovementsPhysics.h"
#include "engine/core/Angle.h"
#include "engine/core/Random.h"
#include "engine/physics/GroundCollider.h"
#include "engine/physics/Physics.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/tweens/TweenRotation.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/VibrationManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(WeaponGeneral)

namespace {

// How far ahead UpdateWeapon looks for an obstacle before it starts calling CustomUpdate.
constexpr float MOVEMENT_PHYSIC_ENABLE_COLLIDE_DISTANCE = 500;
constexpr float DecalForCrater = 2.4f;
constexpr float StartShakeSeconds = 0.5f;
constexpr float ShakeAmplitude = 5;

// The type All accepts every known kind of object, but not a collider whose kind is None.
bool IsOfType(const RayHit& hit, CollideObjectType type) {
    const CollideObjectType kind = LevelObject::KindOf(*hit.collider);
    return kind == type || (type == CollideObjectType::All && kind != CollideObjectType::None);
}

}

// Collects the rules and triggers once, in the order of the components. The order matters, because
// an automatic action uses the type of the first rule. Rules that come later have to be added with
// AddActivation.
void WeaponGeneral::OnCreate() {
    for (const auto& component : GetOwner().GetComponents())
        if (auto* rule = component->As<WeaponActivation>())
            _activations.push_back(*rule);
        else if (auto* trigger = component->As<AutoActivation>())
            _autoActivations.push_back(*trigger);
}

Emission* WeaponGeneral::GetEmission() const {
    return GetOwner().Find<Emission>();
}

WeaponDamage* WeaponGeneral::GetWeaponDamage() const {
    return GetOwner().Find<WeaponDamage>();
}

WeaponEffect* WeaponGeneral::GetWeaponEffect() const {
    return GetOwner().Find<WeaponEffect>();
}

EmissionTile* WeaponGeneral::GetEmissionTile() const {
    return GetOwner().Find<EmissionTile>();
}

WeaponLevelUpgradeSettings* WeaponGeneral::GetWeaponLevelUpgradeSettings() const {
    return GetOwner().Find<WeaponLevelUpgradeSettings>();
}

const std::vector<Template<WeaponGeneral>>& WeaponGeneral::GetEmittedObjects() const {
    // The shared empty list lets the method return a reference even without an Emission.
    static const std::vector<Template<WeaponGeneral>> None;
    const Emission* emission = GetEmission();
    return emission ? emission->EmittedObjects : None;
}

MovementsPhysics* WeaponGeneral::GetMovementsPhysics() const {
    return GetOwner().Find<MovementsPhysics>();
}

// May be called only while a level is loaded, since the pointer is used without a test. GetGround
// has the same condition for the terrain.
Level& WeaponGeneral::GetLevel() const {
    return *LevelManager::Instance().GetLevel();
}

TerrainBase& WeaponGeneral::GetGround() const {
    return *TerrainManager::Instance().currentTerrain;
}

void WeaponGeneral::Load(Tank& tank) {
    tankOwner = tank;
    WeaponId = tank.DriverID;
    IsWeaponFromTank = true;
    // The projectile stays inactive until StartMovingAction switches it on.
    GetOwner().SetActive(false);
}

std::string WeaponGeneral::GetWeaponName() const {
    const GUIWeapon* weapon = ContentManager::Instance().GetWeaponByType(weaponType);
    return weapon ? weapon->GetWeaponNameLocalization() : std::string(NameOf(weaponType));
}

std::string WeaponGeneral::GetIconSpriteName() const {
    const GUIWeapon* weapon = ContentManager::Instance().GetWeaponByType(weaponType);
    return weapon ? weapon->GetWeaponIconName() : "";
}

void WeaponGeneral::CreateWeaponId(const std::string& parentId) {
    // The id records the descent: piece 2 of "A" is "A;2", and piece 1 of that piece is "A;2;1".
    // With number 0, a piece shares the id of its parent.
    WeaponId = DivideNumber == 0 ? parentId : parentId + ";" + std::to_string(DivideNumber);
}

void WeaponGeneral::SetWeaponLevel(int level) {
    if (const auto* settings = GetWeaponLevelUpgradeSettings()) {
        // With three levels, a request for 5 becomes 3 and a request for 0 becomes 1. The settings
        // need at least one level, because clamp requires an upper limit that isn't below the
        // lower one.
        _weaponLevel = std::clamp(level, 1, settings->GetLevelCount());
        WeaponLevelUpgradeManager::Instance().SetWeaponForLevel(*this, _weaponLevel);
    } else if (Emission* emission = GetEmission()) {
        // Without level settings, _weaponLevel keeps its value and an emitter just gets its
        // default piece.
        emission->AddDefaultEmittedObjectTemplate();
    }
}

void WeaponGeneral::SetMaxAvaliableLevel() {
    const auto* settings = GetWeaponLevelUpgradeSettings();
    SetWeaponLevel(settings ? settings->GetLevelCount() : 1);
}

float WeaponGeneral::GetDamageMultiplier() const {
    const auto* settings = GetWeaponLevelUpgradeSettings();
    return settings ? settings->GetSettings(_weaponLevel).damageMultiplier : 1;
}

void WeaponGeneral::WeaponLevelActivity() {
    if (WeaponDamage* damage = GetWeaponDamage())
        damage->SetMultiplier(GetDamageMultiplier());
}

void WeaponGeneral::SetStartMoveParametrs(float velocityAngle, float windVelocity, float velocity,
                                          float velocityRatio) {
    if (MovementsPhysics* flight = GetMovementsPhysics())
        flight->SetStartMoveParametrs(velocityAngle, windVelocity, velocity, velocityRatio);
}

// Looks at the front of the team only: if that tank is gone, the result is null even if other
// enemies remain.
Tank* WeaponGeneral::GetFirstEnemy() const {
    const Team& enemies = GetLevel().GetEnemyTeam();
    return enemies.empty() ? nullptr : enemies.front().Get();
}

void WeaponGeneral::PrepareBeforeShoot() {
    // Gives the first step a valid previous position, as no update has run yet.
    _previousPosition = GetPosition();
    if (const Tank* enemy = GetFirstEnemy())
        for (const Ref<AutoActivation>& trigger : _autoActivations)
            if (trigger->AutoActivationEnabled())
                trigger->CalculateActivationTime(*this, enemy->GetTransform().GetWorldPosition());
}

void WeaponGeneral::UpdateWeapon(float deltaTime) {
    // Speeds up or slows down this projectile alone. With a multiple of 2, a step of 0.02 seconds
    // counts as 0.04 for its flight and its timers.
    const float seconds = deltaTime * deltaTimeMultiple;
    // The exchange returns the old value, so the launch happens once, before anything else in the
    // first step.
    if (!std::exchange(_isStartMoving, true))
        StartMovingAction();
    // Stored before the routines resume, because they may move the projectile as well.
    // CustomUpdate then gets the whole way of this step.
    _previousPosition = GetPosition();
    // Runs before the test of IsDisablePhysic, so routines can still move a projectile whose
    // physics is switched off.
    _nextStep.ResumeAll();
    UpdateActivations(seconds);
    MovementsPhysics* flight = GetMovementsPhysics();
    // An action that has just run may have ended the flight or switched off the physics; the
    // projectile must not fly on then.
    if (_isNeedDestroy || IsDisablePhysic || !flight)
        return;
    flight->UpdatePosition(seconds);
    // Needed even if a contact is known to be near: the call also finds tanks that the projectile may hit.
    if (GetCollidePosition(CollideObjectType::All, MOVEMENT_PHYSIC_ENABLE_COLLIDE_DISTANCE))
        _isContactNear = true;
    // The flag stays set until CollisionActivity resets it. The checks therefore go on even if the
    // ray, which follows the nose, misses the obstacle in a later step.
    if (_isContactNear)
        flight->CustomUpdate(_previousPosition.GetFlat(), GetPosition().GetFlat());
}

void WeaponGeneral::StartMovingAction() {
    GetOwner().SetParentInPlace(GetLevel().GetOwner());
    if (const MovementsPhysics* flight = GetMovementsPhysics())
        // Before the shot, the projectile was rotated like the barrel.
        SetWeaponAngle(flight->GetWeaponAngle());
    GetTransform().SetScale({1, 1, 1});
    // Has to come before PlayStartEffects, because WeaponEffect shows the flash and smoke only
    // while it is active.
    GetOwner().SetActive(true);
    PlayStartEffects();
    PlayAudio(WeaponSoundType::OnShoot);
    PlayAudioEverywhere(WeaponSoundType::OnFly);
    PlayAnnouncerAudio();
    _startPosition = GetPosition();
    // WeaponLevelActivity has to be called before MovementStart, which may already hit a tank at the muzzle.
    WeaponLevelActivity();
    // For a shot from a tank, the first stretch leads from the tank's centre to the muzzle, so it
    // covers the barrel too. For a piece, both points are the same.
    const Vec3 from = IsWeaponFromTank && tankOwner ? tankOwner->GetCenterPoint() : _startPosition;
    if (MovementsPhysics* flight = GetMovementsPhysics())
        flight->MovementStart(from.GetFlat(), _startPosition.GetFlat());
}

void WeaponGeneral::PlayStartEffects() const {
    WeaponEffect* effect = GetWeaponEffect();
    if (!effect)
        return;
    if (SceneObject* root = effect->GetTrailParent())
        PlayEffectOn(*root, WeaponEffectType::Trail);
    // The flash belongs to the barrel. Without a tank, the projectile itself becomes the parent of
    // its start effects.
    if (IsWeaponFromTank && tankOwner)
        effect->PlayWeaponShotRoutine(*tankOwner->barrel, tankOwner->GetWeaponSpawnPoint());
    else
        effect->PlayWeaponShotRoutine(GetOwner(), GetPosition());
}

void WeaponGeneral::SetNeedDestroy(bool isDone) {
    // Only the change from false to true cleans up, so repeated calls are harmless. The flag is
    // set before BeforeDestroyActions so that a nested call from there can't start the cleanup
    // again. Passing false takes back the request, but not a cleanup that has already run.
    if (isDone && !_isNeedDestroy) {
        _isNeedDestroy = true;
        BeforeDestroyActions();
        _sounds.clear();
        ClearEffects();
    }
    _isNeedDestroy = isDone;
}

// Waits for at least one step, even with 0 seconds, because the test comes after the first wait.
// Only UpdateWeapon resumes _nextStep, so the routine goes on at the start of a step, before the
// rules and the movement. The tolerance keeps a rounding error from costing an extra step.
Task<> WeaponGeneral::Wait(float seconds) {
    const double end = Time::Now() + seconds;
    do
        co_await FrameAwaiter(_nextStep);
    while (Time::Now() < end - Time::Tolerance);
}

void WeaponGeneral::Later(float seconds, std::function<void()> action) {
    Run(ActLater(seconds, std::move(action)));
}

Task<> WeaponGeneral::ActLater(float seconds, std::function<void()> action) {
    co_await Wait(seconds);
    action();
}

// Shows the share 0 at once and then one share per step. A duration of four steps gives about 0,
// 0.25, 0.5 and 0.75. The last call, outside the loop, makes sure that the end state is reached
// exactly; with 0 seconds it is the only one.
Task<> WeaponGeneral::Animate(float seconds, std::function<void(float share)> show) {
    for (float time = 0; time < seconds; time += float(Time::Step)) {
        show(time / seconds);
        co_await Wait(0);
    }
    show(1);
}

Task<> WeaponGeneral::MoveBy(Vec3 way, float seconds) {
    // The start is captured now and each position is calculated from it, so errors don't add up.
    // Other movements during this time are overwritten.
    return Animate(
        seconds, [=, this, start = GetPosition()](float share) { SetPosition(start + way * share); });
}

Task<> WeaponGeneral::Turn(float from, float to, float seconds) {
    auto& tweenRotation = TweenRotation::InitGO<TweenRotation>(GetOwner(), seconds);
    tweenRotation.movesInSteps = true;
    tweenRotation.ignoreTimeScale = false;
    tweenRotation.beginRotation = from;
    tweenRotation.endRotation = to;
    tweenRotation.Restart();
    // The tween does the turning; this loop only looks once per step whether it has finished.
    while (tweenRotation.IsRun())
        co_await Wait(0);
}

void WeaponGeneral::Activate(WeaponActivationType type, const CollisionInfo* collision) {
    // Set as soon as an event reaches a projectile with rules, even if none of them reacts to this
    // type.
    _isWasActive |= !_activations.empty();
    // Works on a copy, because a rule with isAutoRemoved erases itself from _activations and an
    // action may add rules. Added rules wait for the next event. The test skips a rule whose
    // component has gone in the meantime.
    for (const Ref<WeaponActivation>& rule : std::vector(_activations))
        if (rule)
            rule->Activate(*this, type, collision);
}

void WeaponGeneral::UpdateActivations(float deltaTime) {
    // Rules for another actionType aren't updated, so their time stands still. A Timer rule thus
    // starts counting when its actionType becomes the current one.
    for (const Ref<WeaponActivation>& rule : std::vector(_activations))
        if (rule && rule->actionType == actionType)
            rule->UpdateActivation(deltaTime, *this);
    UpdateAutoActivations(deltaTime);
}

// Does nothing online: there are no bots, and the two devices would draw different random numbers.
void WeaponGeneral::UpdateAutoActivations(float deltaTime) {
    const Tank* enemy = GetFirstEnemy();
    if (!enemy || _activations.empty() || GetLevel().levelType == LevelType::Multiplayer)
        return;
    // IsNeedActivate is asked first, so it receives the time of each step even while the trigger
    // is disabled.
    for (const Ref<AutoActivation>& trigger : std::vector(_autoActivations))
        if (trigger->IsNeedActivate(GetPosition(), enemy->GetTransform().GetWorldPosition(), deltaTime) &&
            trigger->AutoActivationEnabled()) {
            // Erased before the action, so a trigger fires at most once.
            std::erase(_autoActivations, trigger);
            Activate(_activations.front()->activationType);
        }
}

// Adds the component and enters it in the list, since OnCreate looks for rules only once.
WeaponActivation& WeaponGeneral::AddActivation() {
    auto& rule = GetOwner().Add<WeaponActivation>();
    _activations.push_back(rule);
    return rule;
}

void WeaponGeneral::RemoveActivation(WeaponActivation& rule) {
    // Takes the rule off the list only; its component stays on the object.
    std::erase(_activations, Ref<WeaponActivation>(rule));
}

void WeaponGeneral::SetActivatePosition(const Vec3& position) const {
    for (const Ref<WeaponActivation>& rule : _activations)
        if (rule && rule->activationType == WeaponActivationType::Position)
            rule->activatePosition = position;
}

bool WeaponGeneral::HaveTapActivation() const {
    return std::ranges::any_of(
        _activations,
        [](const Ref<WeaponActivation>& rule) {
            return rule && rule->activationType == WeaponActivationType::Tap;
        });
}

void WeaponGeneral::ActivationActivity() {
    // The effect and the sound belong to the activation itself, so they are played for the action
    // None, too.
    PlayEffect(WeaponEffectType::OnActivate);
    PlayAudio(WeaponSoundType::OnActivate);
    switch (actionType) {
        case WeaponActionType::Divided:
            return DivideExplosionActivity();
        case WeaponActionType::DestroyTerrain:
            return DestroyTerrainActivity();
        case WeaponActionType::Bounces:
            return BounceActivity();
        case WeaponActionType::Physic:
            return PhysicActivity();
        case WeaponActionType::FlagArea:
            return AirStrikeActivity();
        case WeaponActionType::BurstFire:
            return BurstFireActivity();
        case WeaponActionType::Explosion:
            return ExplosionActions();
        case WeaponActionType::None:
            return;
    }
}

void WeaponGeneral::DivideExplosionActivity() {
    if (Emission* emission = GetEmission())
        emission->Divide();
}

void WeaponGeneral::BurstFireActivity() {
    // Differs from a division only by its actionType; both leave the work to Emission.
    if (Emission* emission = GetEmission())
        emission->Divide();
}

void WeaponGeneral::ExplosionActions() {
    // Deals damage and shows the effect, but neither digs a crater nor ends the flight; Burst does
    // all of this. Without WeaponDamage, the effect is left out as well.
    if (WeaponDamage* damage = GetWeaponDamage()) {
        damage->Explode();
        PlayEffect(WeaponEffectType::OnExplosion);
    }
}

void WeaponGeneral::StartCollision(const CollisionInfo& collision) {
    // Stored before CollisionActivity, because the damage, the decal and the crater take their
    // place from the latest contact. The projectile is also moved back to this point, as it may
    // have flown past it within the step.
    _collidePosition = collision.IntersectionPoint;
    SetPosition(collision.IntersectionPoint);
    CollisionActivity(collision);
}

void WeaponGeneral::CollisionActivity(const CollisionInfo& collision) {
    PlayEffect(WeaponEffectType::OnCollision, GetCollidePosition());
    PlayAudio(WeaponSoundType::OnCollision);
    if (collision.Type == CollideObjectType::Tank) {
        PlayAudio(WeaponSoundType::OnCollissionForTank);
        // A collision of type Tank has to carry its tank. The acid comes before the rules below,
        // which may end the flight.
        PoisonTank(*collision.tank);
    }
    Activate(WeaponActivationType::Collision, &collision);
    // This contact is done. After a bounce, for example, the ray in UpdateWeapon has to find the
    // next obstacle first.
    _isContactNear = false;
}

// Makes acid, which the game's texts call slime, stick to the tank.
void WeaponGeneral::PoisonTank(Tank& tank) const {
    const WeaponEffect* effects = GetWeaponEffect();
    // Whether a weapon poisons is read from the template of the patch it leaves: only an acid
    // patch does.
    const EffectOnTerrain* slime = effects ? effects->GetWeaponOnTerrain() : nullptr;
    if (!slime || slime->weaponOnTerrainType != WeaponOnTerrainType::Acid)
        return;
    tank.EnableEffectOnTank(std::make_shared<const WeaponOnTerrainInfo>(
        effects->GetWeaponOnTerrainDamageInfo(tankOwner, GetIconSpriteName())));
    // The window may be absent, and the display concerns the player's own tank only.
    if (BattleWindow* window = BattleWindow::Find(); window && tank.IsPlayerTank())
        window->SetActiveHudEffectWithType(WeaponOnTerrainType::Acid, true);
}

// Follows a ray from the projectile, by default along its nose, and returns the first hit of the
// wanted type. On the way, it adds the tanks it meets to _tanksForCheckingCollide, without
// duplicates. Tanks behind the returned hit aren't noted.
std::optional<Vec3> WeaponGeneral::GetCollidePosition(CollideObjectType type, float rayLength,
                                                      std::optional<float> angle) {
    const MovementsPhysics* flight = GetMovementsPhysics();
    if (!flight)
        return {};
    const Vec2 direction = Vec2{1, 0}.GetRotated(angle.value_or(GetWeaponAngle()));
    for (const RayHit& hit : Physics::Get().CastRayThrough(GetPosition().GetFlat(), direction, rayLength,
                                                           flight->GetLayerMaskForCheckingCollision())) {
        const Ref<Tank> tank = hit.collider->GetOwner().Find<Tank>();
        // A ray that starts inside the tank that fired hits it at distance 0, which must not count
        // as a target. At a greater distance the same tank does count, so a shot can fall back on
        // its owner.
        const bool isLeavingBarrel = hit.distance == 0 && tank == tankOwner;
        if (tank && !isLeavingBarrel && !std::ranges::count(_tanksForCheckingCollide, tank))
            _tanksForCheckingCollide.push_back(tank);
        if (IsOfType(hit, type))
            return Vec3::From(hit.point, GetPosition().z);
    }
    return {};
}

float WeaponGeneral::GetCollideNormalAngle(CollideObjectType type, float rayLength,
                                           std::optional<Vec3> point) const {
    constexpr float Height = 100;
    // Starting 100 units higher finds the surface even if the point lies slightly below it. The
    // ray's length includes this height: a length of 150 reaches 50 units below the point.
    const Vec2 start = point.value_or(GetPosition()).GetFlat() + Vec2{0, Height};
    for (const RayHit& hit : Physics::Get().CastRayThrough(start, {0, -1}, rayLength))
        if (IsOfType(hit, type))
            return hit.normal.GetAngle();
    // Level ground would give 90; 0 stands for no hit.
    return 0;
}

void WeaponGeneral::ChangeMoveParametrs(float angle, float velocity, float velocityRatio,
                                        float acceleration) {
    if (MovementsPhysics* flight = GetMovementsPhysics())
        flight->ChangeMoveParametrs(angle, velocity, velocityRatio, acceleration);
}

void WeaponGeneral::FlyStraightTo(const Vec3& point, float velocity, float velocityRatio) {
    // Gravity has to be off before the new course is set, or the path would bend. The call needs a
    // MovementsPhysics component, which SetWeaponFlyType uses without a test.
    SetWeaponFlyType(WeaponFlyType::Direct);
    ChangeMoveParametrs(GetAngleTo(point), velocity, velocityRatio);
}

float WeaponGeneral::GetAngleTo(const Vec3& point) const {
    const float angle = (point - GetPosition()).GetFlat().GetAngle();
    // The result is never 0: a point at the same height to the right gives 360.
    return angle == 0 ? 360 : angle;
}

WeaponFlyType WeaponGeneral::GetWeaponFlyType() const {
    const MovementsPhysics* flight = GetMovementsPhysics();
    return flight ? flight->weaponFlyType : WeaponFlyType::PhysicalArc;
}

void WeaponGeneral::SetWeaponFlyType(WeaponFlyType type) const {
    GetMovementsPhysics()->weaponFlyType = type;
}

float WeaponGeneral::GetMaxVelocity() const {
    const MovementsPhysics* flight = GetMovementsPhysics();
    return flight ? flight->maxVelocity : 0;
}

float WeaponGeneral::GetStartAngle(float aimAngle) const {
    const Emission* emission = GetEmission();
    if (!emission || !emission->divideOnHorizontal)
        return aimAngle;
    // Such weapons start level, to the side they aim at: 60 gives 0 and 120 gives 180. The
    // remainder turns 300 into -60, which gives 0.
    return std::abs(std::remainder(aimAngle, 360.0f)) <= 90 ? 0 : 180;
}

Vec2 WeaponGeneral::GetVelocityVector() const {
    const MovementsPhysics* flight = GetMovementsPhysics();
    return flight ? flight->VelocityVector : Vec2{};
}

bool WeaponGeneral::IsSpeedDecrease() const {
    // Judged by the nose, not by the velocity: a projectile that points upwards loses speed.
    // Exactly level, at 0 or 180, doesn't count.
    return GetWeaponAngle() > 0 && GetWeaponAngle() < 180;
}

float WeaponGeneral::GetVelocityAngle() const {
    return GetVelocityVector().GetAngle();
}

float WeaponGeneral::GetStartVelocityAngle() const {
    return GetMovementsPhysics()->StartVelocityAngle;
}

float WeaponGeneral::GetWeaponAngle() const {
    // Brings the rotation into the range from -180 to 180, so 270 becomes -90. IsSpeedDecrease
    // relies on this range.
    return std::remainder(GetTransform().GetWorldRotation(), 360.0f);
}

void WeaponGeneral::SetWeaponAngle(float angle) const {
    GetMovementsPhysics()->SetWeaponAngle(angle);
}

bool WeaponGeneral::IsLeftOfOwner() const {
    return tankOwner && tankOwner->GetTransform().GetWorldPosition().x > GetPosition().x;
}

bool WeaponGeneral::IsFlyingLeft() const {
    // Uses the angle at the start, so later turns don't matter. The cosine also copes with angles
    // beyond 360: 120 and 480 both mean left.
    return std::cos(ToRadians(GetStartVelocityAngle())) < 0;
}

WeaponGeneral& WeaponGeneral::EmitWeapon(const WeaponGeneral& weaponTemplate, const Vec3& position,
                                         int divideNumber) {
    WeaponGeneral& child = Instantiate(weaponTemplate, GetLevel().GetOwner(), position);
    SetEmittedWeaponInfo(child);
    child.ParentWeaponCachedPosition = GetPosition();
    // Has to be set before CreateWeaponId, which builds the id from it.
    child.DivideNumber = divideNumber;
    child.CreateWeaponId(WeaponId);
    // Of several pieces, the camera may follow number 1 only.
    child.mustNotCameraFollow = divideNumber != 1;
    child._previousPosition = position;
    // The piece is only queued here; its launch takes place in its own first UpdateWeapon.
    GetLevel().GetWeaponsAddQueue().push_back(child);
    return child;
}

void WeaponGeneral::SetEmittedWeaponInfo(WeaponGeneral& child) {
    // The level is limited to the levels of the piece itself, and is set while the piece still has
    // the weaponType of its template. Below, that type is replaced, so names, icons and sounds are
    // looked up for the parent's weapon.
    child.SetWeaponLevel(_weaponLevel);
    child.tankOwner = tankOwner;
    child.ParentWeapon = this;
    child.weaponType = weaponType;
}

SceneObject* WeaponGeneral::PlayEffect(WeaponEffectType type, std::optional<Vec3> position) const {
    const TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    WeaponEffect* effect = GetWeaponEffect();
    // The effect becomes a child of the terrain's effects root, so it stays behind while the
    // projectile flies on. PlayEffectOn is for effects that move with an object.
    return effect && ground
               ? effect->PlayWeaponEffect(type, *ground->effectsRoot, position.value_or(GetPosition()))
               : nullptr;
}

SceneObject* WeaponGeneral::PlayEffectOn(SceneObject& parent, WeaponEffectType type) const {
    WeaponEffect* effect = GetWeaponEffect();
    return effect ? effect->PlayWeaponEffect(type, parent, parent.transform.GetWorldPosition()) : nullptr;
}

void WeaponGeneral::PlayAudioAt(std::optional<Vec3> place, WeaponSoundType type) {
    const auto* sound = GetOwner().Find<WeaponSound>();
    const std::string key = sound ? sound->SoundKeyForWeaponSoundType(type, weaponType) : "";
    if (key.empty())
        return;
    SoundManager& sounds = SoundManager::Instance();
    if (AudioSourceWrapper* player =
            place ? sounds.PlayAudioWithKey(key, *place) : sounds.PlayAudioWithKey(key))
        _sounds[type] = SoundLoop(player);
}

// Only the player's own shots are announced, about half of them with the weapon's name.
void WeaponGeneral::PlayAnnouncerAudio() const {
    const auto* sound = GetOwner().Find<WeaponSound>();
    if (!sound || !IsWeaponFromTank || !tankOwner || !tankOwner->IsPlayerTank())
        return;
    // Uses Random instead of the level's generator, so an announcement doesn't shift the random
    // numbers of the match.
    const bool isNameSaid = !sound->announcerKey.empty() && Random::Range(0, 10) >= 5;
    SoundManager::Instance().PlayAudioWithKey(isNameSaid ? sound->announcerKey : "fire");
}

void WeaponGeneral::ShakeCamera(CameraShakeType type) const {
    CameraController::Instance().ApplyShakeWithDuration(StartShakeSeconds, ShakeAmplitude, true, type);
}

void WeaponGeneral::ShowWholeGround() const {
    constexpr float Overview = 20;
    CameraController& camera = CameraController::Instance();
    const LevelCameraSettings& settings = camera.GetLevelSettings();
    // A maxScale of 25 is used as it is. If maxScale is 20 or less, minScale is used instead, but
    // at most 20.
    const float scale =
        settings.maxScale > Overview ? settings.maxScale : std::min(settings.minScale, Overview);
    camera.SetScale({.Duration = 0.2f, .NewScale = scale, .MustChangeStateAfter = true});
}

// Hides the projectile without ending it: the object stays active, so its routines and rules can
// go on.
void WeaponGeneral::Vanish() {
    if (SceneObject* shell = GetOwner().FindChild("Shell"))
        shell->SetActive(false);
    ClearTrail();
}

void WeaponGeneral::ClearEffects() const {
    if (WeaponEffect* effect = GetWeaponEffect())
        effect->ClearEffects();
}

void WeaponGeneral::ClearTrail() const {
    if (WeaponEffect* effect = GetWeaponEffect())
        effect->ClearTrail();
}

void WeaponGeneral::Explode() const {
    // Deals the damage without showing the OnExplosion effect.
    if (WeaponDamage* damage = GetWeaponDamage())
        damage->Explode();
}

void WeaponGeneral::ExplodeHeavily() const {
    VibrationManager::Instance().PlayVibration(Haptic::Failure);
    if (WeaponDamage* damage = GetWeaponDamage())
        damage->Explode(true, false);
    PlayEffect(WeaponEffectType::OnExplosion);
}

void WeaponGeneral::Hit(const Ref<Tank>& tank) const {
    if (WeaponDamage* damage = GetWeaponDamage(); damage && tank)
        damage->Hit(*tank);
}

// Waits before each hit, and starts a new period as long as the time isn't used up: 1 second with
// a period of 0.4 gives three hits, at about 0.4, 0.8 and 1.2. The period has to be greater than
// 0, or the loop wouldn't end.
Task<> WeaponGeneral::HitTanks(Ref<Tank> tank, float seconds, float period) {
    for (float time = 0; time < seconds; time += period) {
        co_await Wait(period);
        // The tank may have been destroyed during the wait.
        if (!tank)
            co_return;
        Hit(tank);
        PlayEffect(WeaponEffectType::OnHit, tank->GetTransform().GetWorldPosition());
    }
}

std::vector<Ref<Tank>> WeaponGeneral::FindTanksOnRay(Vec2 direction, float length,
                                                     std::optional<Vec2> from) const {
    std::vector<Ref<Tank>> tanks;
    for (const RayHit& hit : Physics::Get().CastRayThrough(from.value_or(GetPosition().GetFlat()), direction,
                                                           length, {"Tank", "CurrentTank"})) {
        // A collider may sit on a child of the tank, and one tank may be hit several times, so the
        // parents are searched and duplicates skipped.
        const Ref<Tank> tank = hit.collider->GetOwner().FindInParents<Tank>();
        if (tank && !std::ranges::count(tanks, tank))
            tanks.push_back(tank);
    }
    return tanks;
}

void WeaponGeneral::Sting(const Ref<Tank>& tank, const Vec3& place) const {
    // Hit ignores a null tank, but the effect and the shaking come regardless.
    Hit(tank);
    PlayEffect(WeaponEffectType::OnHit, place);
    ShakeCamera();
}

void WeaponGeneral::StingFirstOnRay(Vec2 direction, float length) const {
    // Only the layers of the tanks are tested, so the ground doesn't stop the ray. If the first
    // tank is already dead, nothing happens, even if a living one stands behind it.
    const auto hit =
        Physics::Get().CastRay(GetPosition().GetFlat(), direction, length, {"Tank", "CurrentTank"});
    const Ref<Tank> tank = hit ? hit->collider->GetOwner().FindInParents<Tank>() : nullptr;
    if (tank && tank->IsAlive())
        Sting(tank, Vec3::From(hit->point));
}

float WeaponGeneral::GetDecalScale() const {
    // Without a decalScale of its own, a crater with a radius of 100 gets a decal scale of 240.
    // The absolute value is for negative radii, which raise the ground.
    return decalScale > 0 ? decalScale : DecalForCrater * std::abs(terrainDestroyRadius);
}

void WeaponGeneral::IncreaseDecreaseTerrain() {
    if (terrainDestroyRadius <= 0)
        return;
    // If there was no collision, this fixes the current position as the point of contact, so the
    // explosion that follows has the same centre as the crater.
    _collidePosition = GetCollidePosition();
    IncreaseDecreaseTerrain(*_collidePosition, terrainDestroyRadius, bezierCraterType);
}

void WeaponGeneral::IncreaseDecreaseTerrain(const Vec3& point, float radius,
                                            BezierPlatformType craterType) const {
    // The sign chooses the direction: a positive radius digs and leaves a decal, a negative one
    // adds ground, and 0 changes nothing.
    if (radius > 0)
        TerrainManager::Instance().DecreaseTerrain(point, radius, decalType, GetDecalScale(), craterType);
    else if (radius < 0)
        TerrainManager::Instance().IncreaseTerrain(point, -radius);
}

void WeaponGeneral::Burst() {
    // The crater comes first because it fixes the point that the explosion uses. The cleanup in
    // SetNeedDestroy comes last.
    IncreaseDecreaseTerrain();
    ExplosionActions();
    SetNeedDestroy();
}

void WeaponGeneral::LeaveDecal() const {
    if (decalType != DecalType::None)
        TerrainManager::Instance().AddDecalWithType(GetCollidePosition(), decalType, GetDecalScale());
}

void WeaponGeneral::LayOnTerrain(std::optional<Vec3> position) const {
    if (const WeaponEffect* effect = GetWeaponEffect())
        effect->CreateWeaponOnTerrain(position.value_or(GetCollidePosition()), *this);
}

void WeaponGeneral::LayOnTerrainAside(int count, float distance) const {
    // With a count of 5 and a distance of 100, the offsets are 100, -100, 200 and -200. The place
    // in the middle is left to the caller, and places beyond the borders of the ground are
    // skipped.
    for (int i = 1; i <= count / 2; ++i)
        for (const float side : {1.0f, -1.0f})
            if (const Vec3 place = GetCollidePosition() + Vec3{side * float(i) * distance, 0, 0};
                HasGround(place.x))
                LayOnTerrain(place);
}

std::vector<Ref<Tank>> WeaponGeneral::GetAliveEnemies() const {
    // A copy, so that sorting out the dead doesn't change the team of the level.
    std::vector<Ref<Tank>> enemies = GetLevel().GetEnemyTeam();
    std::erase_if(enemies, [](const Ref<Tank>& tank) { return !tank || !tank->IsAlive(); });
    return enemies;
}

Tank* WeaponGeneral::FindNearestEnemy(float distance) const {
    Tank* nearest = nullptr;
    for (const Ref<Tank>& tank : GetAliveEnemies()) {
        const float way = (tank->GetTransform().GetWorldPosition() - GetPosition()).GetFlat().GetLength();
        // The limit shrinks to the best distance so far. A tank exactly at the limit doesn't
        // count, and of two equally near tanks the earlier one wins.
        if (way < distance) {
            distance = way;
            nearest = tank.Get();
        }
    }
    return nearest;
}

// Compares horizontal distances only, and a tank exactly at the limit counts. If nobody is near,
// no random number is drawn.
Tank* WeaponGeneral::ChooseEnemyAround(float x, float distance) const {
    std::vector<Ref<Tank>> enemies = GetAliveEnemies();
    std::erase_if(enemies, [&](const Ref<Tank>& tank) {
        return std::abs(tank->GetTransform().GetWorldPosition().x - x) > distance;
    });
    return enemies.empty() ? nullptr
                           : enemies[std::size_t(GetLevel().GetRandom().Next(int(enemies.size())))].Get();
}

Vec3 WeaponGeneral::GetSurfacePosition(float x) const {
    return {x, GetGround().GetOwner().Get<GroundCollider>().GetHeight(x), GetPosition().z};
}

int WeaponGeneral::GetRoutIndex() const {
    return GetGround().GetRoutIndex(GetPosition().x + GetGround().GetSpacing() / 2);
}

Vec3 WeaponGeneral::GetPositionForTerrainIndex(int index) const {
    return Vec3::From(GetGround().GetSurfacePoint(index), GetPosition().z);
}

bool WeaponGeneral::HasGround(float x) const {
    // The borders themselves don't count as ground.
    return x > GetGround().leftBorder && x < GetGround().rightBorder;
}

bool WeaponGeneral::IsInGround() const {
    return GetPosition().y < GetSurfacePosition(GetPosition().x).y;
}

}
