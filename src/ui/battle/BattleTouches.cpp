#include "ui/battle/BattleTouches.h"

#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/TrajectoryDrawer.h"
#include "engine/ui/Rectangle.h"
#include "foundation/EventsDispatcher.h"
#include "gameflow/LevelManager.h"
#include "ui/battle/WorldSpaceUiBase.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(BattleTouches)

namespace {

constexpr float OldScreenHeight = 640;

Level* GetLevel() {
    return LevelManager::Instance().GetLevel();
}

}

float BattleTouches::GetHeight() const {
    return GetOwner().Find<Rectangle>()->GetSize().y;
}

Tank* BattleTouches::GetAimingTank() const {
    Level* level = GetLevel();
    Tank* tank = level ? level->GetCurrentTank() : nullptr;
    return tank && !tank->IsAI() && tank->IsTargetingTank() && !tank->IsReadyForShot() ? tank : nullptr;
}

BattleTouches::TouchType BattleTouches::ChooseType(Vec2 position) const {
    const Tank* tank = GetAimingTank();
    if (!tank)
        return TouchType::Swipe;
    const Vec2 place = WorldSpaceUiBase::GetPlace(GetOwner(), tank->GetCenterPoint().GetFlat());
    const float reach = aimReach * GetOwner().Find<Rectangle>()->GetSize().x;
    return std::abs(position.x - place.x) < reach ? TouchType::Target : TouchType::Swipe;
}

void BattleTouches::OnPress(const Touch& touch) {
    _fingers.push_back(touch);
    CameraController::Instance().BackgroundButtonDown();
    if (Level* level = GetLevel())
        level->OnDownTap();
    if (_fingers.size() > 1) {
        _touchType = TouchType::Zoom;
        return;
    }
    _touchType = ChooseType(touch.start);
    if (const Tank* tank = GetAimingTank())
        _stretch = Vec2{tank->GetWeaponDragRatio() * aimJoystickSensitivityReduction, 0}.GetRotated(
            tank->GetTargetBarrelAngle());
}

void BattleTouches::OnDrag(const Touch& touch) {
    const auto finger = std::ranges::find(_fingers, touch.start, &Touch::start);
    if (finger == _fingers.end())
        return;
    const float distanceBefore = GetFingerDistance();
    finger->position = touch.position;
    CameraController& camera = CameraController::Instance();
    if (_touchType == TouchType::Target)
        Aim(touch.step);
    else if (_touchType == TouchType::Swipe)
        camera.UpdateCameraSwipe(touch.step * (1 / GetHeight()));
    else if (_fingers.size() == 2)
        camera.UpdateCameraZoom(distanceBefore - GetFingerDistance());
}

float BattleTouches::GetFingerDistance() const {
    return _fingers.size() == 2 ? (_fingers[0].position - _fingers[1].position).GetLength() : 0;
}

void BattleTouches::Aim(Vec2 step) {
    Tank* tank = GetAimingTank();
    if (!tank)
        return;
    _stretch += step * (OldScreenHeight / GetHeight());
    const float length = _stretch.GetLength();
    if (length > aimJoystickSensitivityReduction)
        _stretch = _stretch * (aimJoystickSensitivityReduction / length);
    const float ratio = std::min(length / aimJoystickSensitivityReduction, 1.0f);
    GetLevel()->OnDragWeapon(ratio, std::atan2(_stretch.y, _stretch.x) * 180 / std::numbers::pi_v<float>);
    EventsDispatcher::Instance().CallTankControlEvent();
}

// A finger that is left over from a pinch does nothing.
void BattleTouches::OnRelease(const Touch& touch) {
    std::erase_if(_fingers, [&](const Touch& finger) { return finger.start == touch.start; });
    if (_touchType != TouchType::Target && GetLevel())
        CameraController::Instance().DisableCameraFollowOnSwipe();
    if (_fingers.empty())
        _touchType = TouchType::None;
}

void BattleTouches::Reset() {
    _touchType = TouchType::None;
    _fingers.clear();
}

}
