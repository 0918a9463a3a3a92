/*
 * Drops a tombstone where a tank has died and makes room for it. StartGrave moves the grave onto
 * the ground, starts the drop and picks a model by the tank's level. The end of the position tween
 * calls Land, which shakes the device, digs a crater and clears away graves nearby. After that
 * FrameCamera shows the place, if the death was being watched when the drop began. Level::graves
 * is the list that the graves share.
 */
#include "battle/terrain/Grave.h"

#include "battle/camera/CameraController.h"
#include "battle/CollideObjectType.h"
#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "battle/ShootPositionChecker.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankDeath.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"
#include "foundation/tweens/TweenScale.h"
#include "gameflow/LevelManager.h"
#include "progress/VibrationManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Grave)

namespace {

constexpr float RayLength = 20000;
constexpr float Depth = 10;  // The tombstone is drawn behind tanks and in front of wrecks.

}

void Grave::StartGrave(bool isPlayerTank, const Tank& tank) {
    SoundManager::Instance().PlayAudioWithKey("FLY_TOMBSTONE");
    SoundManager::Instance().PlayAudioWithKey("TANK_DEATH_SEQUENCE");
    // Moves the start of the ray that looks for the ground below. If the ray finds nothing within
    // RayLength, the grave stays at this height.
    GetTransform().SetWorldPosition(GetTransform().GetWorldPosition() + Vec3{0, slideYOnStart, 0});
    // Whether the death is watched is determined now and kept as a bool. The callback holds no
    // reference to the tank, which may be gone when the stone lands.
    Drop(float(ArrayExtension::RandomObject(targetRotationAngles)),
         {this, [this, isPlayerTank, isWatched = TankDeath::IsWatched(tank)](ITweener&) {
              Land();
              if (isWatched)
                  FrameCamera(isPlayerTank);
          }});
    if (const auto ground = GetCollidePosition(CollideObjectType::Terrain, RayLength))
        GetTransform().SetWorldPosition(*ground);
    ShowModel(tank.GetCurrentTankLevel());
}

void Grave::Drop(float angle, const TweenCallback& callback) {
    // Rotation and scale are only put into their begin states here. Land starts them, so that the
    // stone leans and bounces on impact and not in the air.
    stoneTweenRotation->SetBeginStateImmediately();
    // The sign is turned round, so an angle of 15 ends at a rotation of -15. The tuft of grass is
    // mirrored for negative angles to suit the side to which the stone leans.
    stoneTweenRotation->endRotation = -angle;
    stoneTweenScale->SetBeginStateImmediately();
    stoneTweenPosition->SetBeginStateImmediately();
    stoneTweenPosition->endPosition = {0, stoneTweenEndY, Depth};
    stoneTweenPosition->SetEndState(0, callback);
    if (!grassTweenPosition)
        return;
    grassTransform->transform.SetFlip(angle < 0, false);
    grassTweenPosition->SetBeginStateImmediately();
    grassTweenPosition->endPosition = {0, grassTweenEndY, Depth};
    grassTweenPosition->SetEndState();
}

std::optional<Vec3> Grave::GetCollidePosition(CollideObjectType type, float rayLength) const {
    const Vec3 position = GetTransform().GetWorldPosition();
    return ShootPositionChecker::GetCollidePosition(position, position + Vec3{0, 1, 0}, type, rayLength);
}

void Grave::ShowModel(int tankLevel) {
    const auto isOf = [tankLevel](const GraveInfo& info) {
        return std::ranges::count(info.levels, tankLevel);
    };
    // The first entry that lists the level wins. Without one, the models stay as they are.
    const auto chosen = std::ranges::find_if(graveInfos, isOf);
    if (chosen == graveInfos.end())
        return;
    // Compares the models and not the entries, because two entries may share one model. Otherwise
    // the later entry would switch off what the chosen one has switched on.
    for (const GraveInfo& info : graveInfos)
        info.spriteTranform->SetActive(info.spriteTranform == chosen->spriteTranform);
}

void Grave::Land() {
    VibrationManager::Instance().PlayVibration(Haptic::MediumImpact);
    if (effectTemplate)
        EffectManager::Instance().CreateEffect(*effectTemplate, GetOwner(),
                                               stoneTweenPosition->GetTransform().GetPosition(), 1.5);
    stoneTweenScale->SetEndState();
    stoneTweenRotation->SetEndState();
    TerrainManager::Instance().DecreaseTerrain(GetTransform().GetWorldPosition(), 1.5, DecalType::Explosion_1,
                                               1, BezierPlatformType::MediumExplodeCrater);
    // Only now does this grave enter the level's list, so a stone that is still falling removes no
    // other and is not found there by another.
    ReplaceOthers();
    SoundManager::Instance().PlayAudioWithKey("IMPACT_TOMBSTONE");
}

void Grave::ReplaceOthers() {
    constexpr float Distance = 600;
    Level* level = LevelManager::Instance().GetLevel();
    if (!level)
        return;
    // Distance counts along x alone, whatever the difference in height: a grave exactly 600 away
    // goes, one at 601 stays. Null references are dropped in the same pass.
    std::erase_if(level->graves, [this](const Ref<Grave>& other) {
        const auto getDistance = [&] {
            return std::abs(other->GetTransform().GetWorldPosition().x - GetTransform().GetWorldPosition().x);
        };
        // The null check has to come first, since getDistance dereferences other.
        const bool isNear = other && getDistance() <= Distance;
        if (isNear)
            other->GetOwner().Destroy();
        return isNear || !other;
    });
    // Added after the search, because this grave is at distance 0 from itself and would be
    // destroyed too.
    level->graves.push_back(*this);
}

// Returns the camera to its earlier state, because a mine may have killed the tank while a player aims.
void Grave::FrameCamera(bool isPlayerTank) {
    CameraController& camera = CameraController::Instance();
    camera.SetPosition({.Duration = 0.5,
                        .Position = GetTransform().GetWorldPosition(),
                        .InputCameraState = CameraState::ViewTankDeath,
                        .ChangeStateDelay = 1,
                        .MustChangeStateAfter = true},
                       true);
    camera.ApplyShakeWithDuration(0.5, 5, false, CameraShakeType::StoneFall);
    // The applause follows the impact by 0.2 seconds, and is left out when the player's own tank
    // has died.
    if (!isPlayerTank)
        After(0.2, [] { SoundManager::Instance().PlayAudioWithKey("APPLAUSE"); });
}

}
