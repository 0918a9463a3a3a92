#include "battle/terrain/Grave.h"

#include "battle/camera/CameraController.h"
#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankDeath.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/physics/Physics.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/extensions/ArrayExtension.h"
#include "gameflow/LevelManager.h"
#include "gameflow/VibrationManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Grave)

void Grave::StartGrave(bool isPlayerTank, const Tank& tank) {
    SoundManager::Instance().PlayAudioWithKey("FLY_TOMBSTONE");
    SoundManager::Instance().PlayAudioWithKey("TANK_DEATH_SEQUENCE");
    GetTransform().SetWorldPosition(GetTransform().GetWorldPosition() + Vec3{0, slideYOnStart, 0});
    SnapToGround();
    ShowModel(tank.GetCurrentTankLevel());

    const float angle = float(ArrayExtension::RandomObject(targetRotationAngles));
    stone->transform.SetPosition({0, dropHeight, 10});
    stone->transform.SetRotation(0);
    Tween(*stone)
        .Position({0, stoneTweenEndY, 10}, Duration(dropSeconds))
        .Ease(InQuad)
        .Then([this, isPlayerTank, angle, isWatched = TankDeath::IsWatched(tank)] {
            Land(angle);
            if (isWatched)
                FrameCamera(isPlayerTank);
        });
    if (grass) {
        grass->transform.SetFlip(angle < 0, false);
        Tween(*grass).Position({0, grassTweenEndY, 10}, Duration(dropSeconds));
    }
}

void Grave::SnapToGround() {
    constexpr float RayLength = 20000;
    const Vec3 position = GetTransform().GetWorldPosition();
    if (const auto ground = Physics::Get().CastRay(position.GetFlat(), {0, -1}, RayLength, {"Terrain"}))
        GetTransform().SetWorldPosition(Vec3::From(ground->point, position.z));
}

void Grave::ShowModel(int tankLevel) {
    const auto isOf = [tankLevel](const GraveInfo& info) {
        return std::ranges::count(info.levels, tankLevel);
    };
    const auto chosen = std::ranges::find_if(graveInfos, isOf);
    if (chosen == graveInfos.end())
        return;
    for (const GraveInfo& info : graveInfos)
        info.spriteTranform->SetActive(info.spriteTranform == chosen->spriteTranform);
}

// The stone bounces, and the ground below it gives way.
void Grave::Land(float angle) {
    VibrationManager::Instance().PlayVibration(Haptic::MediumImpact);
    if (effectTemplate)
        EffectManager::Instance().CreateEffect(*effectTemplate, GetOwner(), stone->transform.GetPosition(),
                                               1.5);
    Tween(*stone).Scale(Vec2{1.12f, 0.86f}, 0.09s).Scale(Vec2{0.96f, 1.06f}, 0.1s).Scale(1, 0.1s);
    Tween(*stone).Rotation(-angle, 0.4s).Ease(OutBack);
    TerrainManager::Instance().DecreaseTerrain(GetTransform().GetWorldPosition(), 1.5, DecalType::Explosion_1,
                                               1, BezierPlatformType::MediumExplodeCrater);
    ReplaceOthers();
    SoundManager::Instance().PlayAudioWithKey("IMPACT_TOMBSTONE");
}

void Grave::ReplaceOthers() {
    constexpr float Distance = 600;
    Level* level = LevelManager::Instance().GetLevel();
    if (!level)
        return;
    std::erase_if(level->graves, [this](const Ref<Grave>& other) {
        const auto getDistance = [&] {
            return std::abs(other->GetTransform().GetWorldPosition().x - GetTransform().GetWorldPosition().x);
        };
        const bool isNear = other && getDistance() <= Distance;
        if (isNear)
            other->GetOwner().Destroy();
        return isNear || !other;
    });
    level->graves.push_back(*this);
}

void Grave::FrameCamera(bool isPlayerTank) {
    CameraController& camera = CameraController::Instance();
    camera.SetPosition({.Duration = 0.5,
                        .Position = GetTransform().GetWorldPosition(),
                        .InputCameraState = CameraState::ViewTankDeath},
                       true);
    camera.ApplyShakeWithDuration(0.5, 5, false, CameraShakeType::StoneFall);
    if (!isPlayerTank)
        After(0.2, [] { SoundManager::Instance().PlayAudioWithKey("APPLAUSE"); });
}

}
