#include "battle/tanks/TankDeath.h"

#include "battle/camera/CameraController.h"
#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankDefensiveProtocol.h"
#include "battle/tanks/TankEffects.h"
#include "battle/tanks/TankSkeletonAnimation.h"
#include "battle/terrain/Grave.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "engine/physics/BoxCollider.h"
#include "engine/physics/RigidBody.h"
#include "foundation/audio/AudioKeys.h"
#include "foundation/audio/SoundManager.h"
#include "gameflow/LevelManager.h"
#include "gameflow/VibrationManager.h"

namespace GameFlow {

COMPONENT(TankDeath)

namespace {

constexpr float PreDeathSeconds = 0.3f;
constexpr float WreckSeconds = 0.7f;
constexpr float CameraSeconds = 0.9f;
constexpr float CraterRadius = 2.5f;
constexpr float DecalScale = 6;
constexpr float ShakeWay = 22;
constexpr float HatchLift = 10;  // It flies up with so many times the force to the side.

}

void TankDeath::OnStart() {
    wreck->SetActive(false);
    hatch->SetActive(false);
}

void TankDeath::StartShake() {
    SceneObject& look = GetOwner().FindInChildren<TankSkeletonAnimation>()->GetOwner();
    const Vec3 place = look.transform.GetPosition();
    Tween(look)
        .Position(place + Vec3{ShakeWay, 0, 0}, 0.04s)
        .Position(place - Vec3{ShakeWay, 0, 0}, 0.06s)
        .Repeat();
}

Task<> TankDeath::PlayDeathEffect() {
    const Ref<Tank> tank = GetOwner().Find<Tank>();
    const Ref<TankDeath> self = this;
    tank->ChangeTankLayer(Layer("Tank"));
    if (tank->tankDefensiveProtocol)
        tank->tankDefensiveProtocol->GetOwner().Destroy();
    if (auto* collider = GetOwner().FindInChildren<BoxCollider>())
        collider->SetEnabled(false);
    GetOwner().FindInChildren<TankSkeletonAnimation>()->EnableAnimation(true, AnimationType::PreDeath);
    co_await Seconds(PreDeathSeconds);
    if (!self)
        co_return;
    Explode(*tank);
    co_await Seconds(WreckSeconds);
    if (self && _grave)
        _grave->StartGrave(tank->IsPlayerTank(), *tank);
}

void TankDeath::Explode(Tank& tank) {
    SceneObject& place = *GetOwner().GetParent();
    const Vec3 position = GetTransform().GetPosition();
    EffectManager& effects = EffectManager::Instance();
    effects.PlayEffectWith(EffectType::TankDieExplosion, place, position, 2);
    effects.PlayEffectWith(EffectType::TankDieSmoke, place, position + Vec3{0, 10, 0}, 1);
    effects.PlayEffectWith(EffectType::TankDieBurning, GetOwner(), {});
    GetOwner().Find<TankEffects>()->StopAll();
    VibrationManager::Instance().PlayVibration(Haptic::Failure);
    SoundManager::Instance().PlayAudioWithKey("EXPLOSION_TANK");
    ShowWreck();

    if (IsWatched(tank)) {
        CameraController& camera = CameraController::Instance();
        camera.SetPositionScale(
            {.Duration = CameraSeconds,
             .Position = GetTransform().GetWorldPosition(),
             .NewScale = (camera.GetLevelSettings().maxScale + camera.GetStartCameraScale()) / 2,
             .InputCameraState = CameraState::ViewTankDeath});
        camera.ApplyShakeWithDuration(0, 0, false, CameraShakeType::TankDeathShake);
    }
    TerrainManager& ground = TerrainManager::Instance();
    if (!ground.currentTerrain)
        return;
    _grave =
        Instantiate(*graveTemplate, ground.currentTerrain->GetOwner(), GetTransform().GetWorldPosition());
    ground.DecreaseTerrain(GetTransform().GetWorldPosition(), CraterRadius, DecalType::Explosion_1,
                           DecalScale, BezierPlatformType::MediumExplodeCrater);
    if (auto* body = GetOwner().Find<RigidBody>()) {
        body->SetFreeze(Freeze::Nothing);
        body->SetDrag(1);
    }
}

void TankDeath::SetDeathOnStart() {
    ShowWreck();
}

void TankDeath::ShowWreck() {
    GetOwner().FindInChildren<TankSkeletonAnimation>()->EnableAnimation(false, AnimationType::TankDeath);
    wreck->SetActive(true);
    ThrowHatch();
}

void TankDeath::ThrowHatch() {
    hatch->SetParentInPlace(*GetOwner().GetParent());
    hatch->SetActive(true);
    const float side = Random::Range(0, 2) == 1 ? 1 : -1;
    const float force = Random::Range(forceRandomMin, forceRandomMax);
    RigidBody& body = *hatch->Find<RigidBody>();
    body.AddForce({side * force, HatchLift * force});
    body.AddTorque(Random::Range(torqueRandomMin, torqueRandomMax));
}

// In a tournament many fall, and only the last one of a side is worth a look.
bool TankDeath::IsWatched(const Tank& tank) {
    const Level* level = LevelManager::Instance().GetLevel();
    if (!level || level->levelType != LevelType::LevelTournament)
        return true;
    return !LevelTeams::IsTeamAlive(tank.IsRightTank ? level->secondTeamTanks : level->firstTeamTanks);
}

}
