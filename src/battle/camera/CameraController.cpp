#include "battle/camera/CameraController.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(CameraController)

namespace {

constexpr float Haste = 2.5;  // The share of the way that it makes in a second.

}

void CameraController::SetStartCameraSettings(const LevelCameraSettings&,
                                              const LevelCameraSettings& horizontal, Tank*) {
    _settings = horizontal;
    _targetScale = horizontal.startScale;
    GetTransform().SetScale({_targetScale, _targetScale, 1});
}

void CameraController::UpdateCamera(const std::vector<Ref<Tank>>&, Tank*,
                                    const std::vector<Ref<WeaponGeneral>>& weapons, Tank* currentTank) {
    const Component* followed = currentTank;
    for (const Ref<WeaponGeneral>& weapon : weapons)
        if (weapon && !weapon->mustNotCameraFollow)
            followed = weapon.Get();
    if (!followed)
        return;
    _target = followed->GetTransform().GetWorldPosition().GetFlat();
    _targetScale = weapons.empty() ? _settings.startScale : scaleMaxWeaponFollow;
}

void CameraController::CustomUpdate(float deltaTime) {
    const float share = std::min(Haste * deltaTime, 1.0f);
    Vec3 position = GetTransform().GetPosition();
    const Vec2 target = {std::clamp(_target.x, _settings.minX, _settings.maxX),
                         std::clamp(_target.y, _settings.minY, _settings.maxY)};
    position = position + Vec3::From((target - position.GetFlat()) * share);
    GetTransform().SetPosition(position);
    const float scale = GetScale() + (_targetScale - GetScale()) * share;
    GetTransform().SetScale({scale, scale, 1});
}

void CameraController::SetPositionScale(const CameraInfo& info) {
    _target = info.Position.GetFlat();
    if (info.NewScale != 0)
        _targetScale = info.NewScale;
}

void CameraController::SetPositionTank(const CameraInfo& info) {
    if (!info.Tanks.empty() && info.Tanks.front())
        SetPositionScale(
            {.Position = info.Tanks.front()->GetTransform().GetWorldPosition(), .NewScale = info.NewScale});
}

}
