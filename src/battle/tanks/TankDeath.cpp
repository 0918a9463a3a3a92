/*
 * Plays the end of a tank as a timed sequence. StartShake runs a looping shake on the
 * TweenPosition that the tank's object shares with other movements, and PlayDeathEffect later
 * disables it. PlayDeathEffect waits 0.3 seconds, swaps the tank for a wreck with a flying hatch,
 * digs a crater with a grave in it, and starts the grave 0.7 seconds later. From the explosion on,
 * the rigid body moves the wreck.
 */
#include "battle/tanks/TankDeath.h"

#include "battle/camera/CameraController.h"
#include "battle/EffectManager.h"
#include "battle/LevelTournamentWave.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankDefensiveProtocol.h"
#include "battle/tanks/TankEffects.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/tanks/TankSkeletonAnimation.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/Grave.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "engine/physics/BoxCollider.h"
#include "engine/physics/RigidBody.h"
#include "foundation/audio/AudioKeys.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenPosition.h"
#include "gameflow/LevelManager.h"
#include "progress/VibrationManager.h"

namespace GameFlow {

COMPONENT(TankDeath)

namespace {

constexpr float PreDeathSeconds = 0.3f;
constexpr float WreckSeconds = 0.7f;
constexpr float CameraSeconds = 0.9f;
constexpr float CraterRadius = 2.5f;
constexpr float DecalScale = 6;
constexpr float ShakeWay = 66;
constexpr float ShakeSeconds = 0.1f;
constexpr float TowerLift = 10;  // The upward force on the hatch is this many times the force to the side.

}

void TankDeath::OnStart() {
    tankBody->SetActive(false);
    tankTower->SetActive(false);
}

void TankDeath::StartShake() {
    auto& tween = GetOwner().Get<TweenPosition>();
    // A movement that is still running may finish first, since Shake overwrites the curve, end
    // points and duration of the same tween.
    if (tween.IsRun())
        tween.OnFinished = {this, [this](ITweener&) { Shake(); }};
    else
        Shake();
}

void TankDeath::Shake() {
    auto& tween = GetOwner().Get<TweenPosition>();
    // Cleared so that the callback set by StartShake can't start the shake a second time.
    tween.OnFinished = {};
    tween.animationCurve = beforeDeathTankShakeCurve;
    tween.style = Tweener::Style::Loop;
    // Starts from the current position, so a shake that had to wait begins where the previous
    // movement left the tank.
    tween.beginPosition = GetTransform().GetPosition();
    tween.endPosition = tween.beginPosition + Vec3{ShakeWay, 0, 0};
    tween.duration = ShakeSeconds;
    tween.scaleDuration = 1;
    tween.SetBeginStateImmediately();
    tween.Play();
}

Task<> TankDeath::PlayDeathEffect() {
    const Ref<Tank> tank = GetOwner().Find<Tank>();
    // The tank can be destroyed during either wait. This reference then becomes null, and the
    // checks after each co_await end the sequence before any member is touched.
    const Ref<TankDeath> self = this;
    tank->ChangeTankLayer(Layer("Tank"));
    tank->GetOverlays().HideAll();
    tank->RemoveTankDefensiveProtocol();
    GetOwner().Get<BoxCollider>().SetEnabled(false);
    GetOwner().GetInChildren<TankSkeletonAnimation>().EnableAnimation(true, AnimationType::PreDeath);
    co_await Seconds(PreDeathSeconds);
    if (!self)
        co_return;
    Explode(*tank);
    co_await Seconds(WreckSeconds);
    // _grave is null if there was no terrain to dig in; the wreck then stays without a grave.
    if (self && _grave)
        _grave->StartGrave(tank->IsPlayerTank(), *tank);
}

// All other movements of the tank end, because from now on physics moves the wreck.
void TankDeath::Explode(Tank& tank) {
    GetOwner().Get<TweenPosition>().SetEnabled(false);
    tank.SetFlyAfterExplode(false);
    // Must come before DigGrave changes the terrain, so that the dead tank no longer reacts to
    // changes of the ground.
    TerrainManager::OnTerrainChanged.RemoveAll(&tank);
    ShowEffects();
    ShowWreck();
    // The wreck is drawn behind the ground, because some tanks lose parts that roll into the wall of the
    // crater.
    tank.SetDepth(50);
    if (IsWatched(tank))
        ViewWreck(tank);
    if (TerrainManager::Instance().currentTerrain)
        DigGrave();
    RigidBody& body = GetOwner().Get<RigidBody>();
    // Lifts all constraints, so the wreck can both fall into the crater and roll over.
    body.SetFreeze(Freeze::Nothing);
    body.SetDrag(1);
}

void TankDeath::ShowEffects() const {
    SceneObject& place = *GetOwner().GetParent();
    const Vec3 position = GetTransform().GetPosition();
    EffectManager& effects = EffectManager::Instance();
    effects.PlayEffectWith(EffectType::TankDieExplosion, place, position, 2);
    effects.PlayEffectWith(EffectType::TankDieSmoke, place, position + Vec3{0, 10, 0}, 1);
    // The fire is attached to the wreck and moves with it, while the explosion and smoke belong to
    // the tank's parent and stay in place.
    effects.PlayEffectWith(EffectType::TankDieBurning, *tankBody, {});
    GetOwner().Get<TankEffects>().StopAll();
    VibrationManager::Instance().PlayVibration(Haptic::Failure);
    SoundManager::Instance().PlayAudioWithKey(AudioKeys::InGame::EXPLOSION_TANK);
}

void TankDeath::ViewWreck(const Tank& tank) const {
    CameraController& camera = CameraController::Instance();
    // Zooms halfway between the largest and the starting scale: with 3 and 1, the new scale is 2.
    camera.SetPositionScale(
        {.Duration = CameraSeconds,
         .Position = tank.GetTransform().GetWorldPosition(),
         .NewScale = (camera.GetLevelSettings().maxScale + camera.GetStartCameraScale()) / 2,
         .InputCameraState = CameraState::ViewTankDeath});
    camera.ApplyShakeWithDuration(0.5f, 5, false, CameraShakeType::TankDeathShake);
}

void TankDeath::DigGrave() {
    TerrainManager& ground = TerrainManager::Instance();
    const Vec3 position = GetTransform().GetWorldPosition();
    // The grave becomes a child of the terrain's object rather than of the tank, placed where the
    // tank was before the crater opened.
    _grave = Instantiate(*graveTemplate, ground.currentTerrain->GetOwner(), position);
    ground.DecreaseTerrain(position, CraterRadius, DecalType::Explosion_1, DecalScale,
                           BezierPlatformType::MediumExplodeCrater);
}

void TankDeath::ShowWreck() {
    GetOwner().GetInChildren<TankSkeletonAnimation>().EnableAnimation(false, AnimationType::TankDeath);
    if (backgroundSprite)
        backgroundSprite->SetActive(false);
    tankBody->SetActive(true);
    ForceTankTower();
}

void TankDeath::ForceTankTower() {
    Transform& hatch = tankTower->transform;
    // Mirrors the hatch for a tank that faces left. This has to happen before the change of
    // parent, because x is relative to the tank only until then.
    if (GetOwner().Get<Tank>().IsFlipped())
        hatch.SetPosition({-hatch.GetPosition().x, hatch.GetPosition().y, hatch.GetPosition().z});
    // Detached from the tank, so the hatch flies on its own and the wreck's movement doesn't drag
    // it along.
    tankTower->SetParentInPlace(*GetOwner().GetParent());
    tankTower->SetActive(true);
    const float side = Random::Range(0, 2) == 1 ? 1 : -1;
    const float force = Random::Range(forceRandomMin, forceRandomMax);
    RigidBody& body = tankTower->Get<RigidBody>();
    // A force of 50000 pushes the hatch 50000 to one side and 500000 upwards, so it rises steeply
    // whichever side is drawn.
    body.AddForce({side * force, TowerLift * force});
    body.AddTorque(Random::Range(torqueRandomMin, torqueRandomMax));
}

bool TankDeath::IsWatched(const Tank& tank) {
    Level* level = LevelManager::Instance().GetLevel();
    // Without a level, or in one that isn't a tournament, every death is watched.
    const auto* tournament = level ? level->As<LevelTournamentWave>() : nullptr;
    return !tournament || tournament->IsLastEnemyTank(tank) || tournament->IsLastPlayerTank(tank);
}

}
