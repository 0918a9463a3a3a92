#include "ui/battle/BattleTouches.h"

#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/container/SignalBus.h"
#include "engine/Game.h"
#include "engine/ui/Stick.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/Signals.h"
#include "foundation/windows/buttons/AdvancedButton.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "progress/VibrationManager.h"
#include "ui/battle/GameWindow.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(BattleTouches)

namespace {

// Heights of the screen.
constexpr float GuiHeight = 640;      // In the units of a drag,
constexpr float CameraHeight = 1080;  // and of a pinch.
constexpr float TapReach = 0.02;      // Fingers tremble, and a tap leaves the camera with the shot.
constexpr double PinchSeconds = 0.3;  // Two fingers never come down at once.

Level* GetLevel() {
    return LevelManager::Instance().GetLevel();
}

std::vector<Vec2> GetFingers() {
    return engine::Game::Get().fingers.GetPixels();
}

/// From pixels, which are counted downwards.
Vec2 ToScreenHeights(Vec2 pixels) {
    return pixels * Vec2{1, -1} * (1 / engine::Game::Get().screen.size.y);
}

bool IsAtRest(const engine::Stick& stick) {
    return stick.GetValue() == Vec2{};
}

}

void BattleTouches::OnEnable() {
    for (const Ref<AdvancedButton>& button : {backgroundButton, aimJoystickButton, moveJoystickButton}) {
        button->onDown.Add(this, &BattleTouches::BackgroundButton_OnDown);
        button->onClick.Add(this, &BattleTouches::BackgroundButton_OnUp);
    }
    aimJoystick->OnHold.Add(this, &BattleTouches::Joystick_OnHold);
    moveJoystick->OnHold.Add(this, &BattleTouches::Joystick_OnHold);
    Level::OnLevelStateChanged.Add(this, &BattleTouches::Level_OnLevelStateChanged);
}

void BattleTouches::OnDisable() {
    for (const Ref<AdvancedButton>& button : {backgroundButton, aimJoystickButton, moveJoystickButton}) {
        button->onDown.Remove(this, &BattleTouches::BackgroundButton_OnDown);
        button->onClick.Remove(this, &BattleTouches::BackgroundButton_OnUp);
    }
    aimJoystick->OnHold.Remove(this, &BattleTouches::Joystick_OnHold);
    moveJoystick->OnHold.Remove(this, &BattleTouches::Joystick_OnHold);
    Level::OnLevelStateChanged.Remove(this, &BattleTouches::Level_OnLevelStateChanged);
}

bool BattleTouches::CheckOnPossobilityTankController(const Tank& tank) {
    return GetLevel()->levelType != LevelType::Multiplayer || (tank.IsPlayerTank() && !tank.IsReadyForShot());
}

void BattleTouches::CustomUpdate() {
    GetJoystickInput();
    const Tank* player = GetLevel()->GetPlayerTank();
    const bool canDrive = player && !player->IsFrozenCantMove && !_isControlsDisable;
    if (_touchType == TouchType::TankControl && canDrive)
        MoveControl();
    else if (_touchType != TouchType::None && _touchType != TouchType::Target)
        OnTouch();
}

// A drag goes on from where the barrel points. A finger that is left over from two does nothing.
void BattleTouches::GetJoystickInput() {
    if (IsAtRest(*aimJoystick) && IsAtRest(*moveJoystick))
        return;
    GetOwner().Find<GameWindow>()->SetActiveArrowButtons(false);
    Level& level = *GetLevel();
    Tank* tank = level.GetCurrentTank();
    if ((!level.IsPlayerTankShoot() && !level.IsHotSeat()) || !tank ||
        !CheckOnPossobilityTankController(*tank) || GetFingers().size() > 1)
        return;
    const LevelTutorial* lesson = level.As<LevelTutorial>();
    if (!IsAtRest(*moveJoystick)) {
        if (lesson && lesson->IsDisableTankControl())
            return;
        _touchType = TouchType::TankControl;
        moveJoystickSprite->SetEnabled(!tank->IsFrozenCantMove);
        return;
    }
    if (!aimJoystick->IsHeld() || (lesson && lesson->IsDisableWeaponControl()))
        return;
    if (std::exchange(_touchType, TouchType::Target) != TouchType::Target) {
        _beginTime = Time::Now();
        _lastStretchVector = Vec2{tank->GetWeaponDragRatio() * aimJoystickSensitivityReduction, 0}.GetRotated(
            tank->GetTargetBarrelAngle());
    }
    aimJoystickSprite->SetEnabled(true);
}

void BattleTouches::MoveControl() {
    Tank* tank = GetLevel()->GetCurrentTank();
    if (!tank)
        return;
    if (!moveJoystick->IsHeld())
        return tank->SetMovingState(MovingState::None);
    if (_signalBus && ProgressManager::Instance().GetBattleCount() == 0)
        _signalBus->Fire(MovePlayerTankSignal{});
    if (tank->IsAI() || !tank->IsTargetingTank())
        return;
    const Vec2 push = moveJoystick->GetValue();
    const bool isRight = push.x >= 0 && push.GetLength() >= minStretchMove;
    const bool isWrongWay =
        !isRight && GetLevel()->levelType == LevelType::LevelTutorial;  // The crate is right.
    tank->SetMovingState(isWrongWay ? MovingState::None
                         : isRight  ? MovingState::MoveRight
                                    : MovingState::MoveLeft);
    GetOwner().Find<GameWindow>()->UpdateFuelProgresBarVolume(*tank, false);
}

// An aim moves as smoothly as the finger, and nothing of the way is lost when that lets go.
void BattleTouches::OnFrame() {
    if (_touchType == TouchType::Target && GetLevel())
        OnDrag();
}

void BattleTouches::OnDrag() {
    const std::vector<Vec2> fingers = GetFingers();
    if (fingers.size() != 1 || _isControlsDisable || !GetLevel()->IsPlayerTankShoot())
        return;
    const Vec2 way = ToScreenHeights(fingers.front() - _beginPosition) * GuiHeight;
    if (way == Vec2{})
        return;
    SetDrag(_lastStretchVector + way);
    EventsDispatcher::Instance().CallTankControlEvent();
}

void BattleTouches::SetDrag(Vec2 stretch) const {
    const float power = std::min(stretch.GetLength() / aimJoystickSensitivityReduction, 1.0f);
    GetLevel()->OnDragWeapon(power, stretch.GetAngle());
}

// While there is something to aim, two fingers look around; otherwise one is enough.
void BattleTouches::OnTouch() {
    const std::vector<Vec2> fingers = GetFingers();
    CameraController& camera = CameraController::Instance();
    if (moveJoystick->IsHeld())
        return;
    if (fingers.size() == 1 && _touchType != TouchType::Zoom && !aimJoystick->IsHeld()) {
        if (_touchType == TouchType::Tap &&
            ToScreenHeights(fingers.front() - _beginPosition).GetLength() < TapReach)
            return;
        _touchType = TouchType::Swipe;
        camera.UpdateCameraSwipe(
            ToScreenHeights(fingers.front() - std::exchange(_previousSwipePosition, fingers.front())));
    } else if (fingers.size() == 2) {
        const Vec2 middle = (fingers[0] + fingers[1]) * 0.5f;
        const float pinch = ToScreenHeights(fingers[0] - fingers[1]).GetLength() * CameraHeight;
        if (std::exchange(_touchType, TouchType::Zoom) == TouchType::Zoom) {
            camera.UpdateCameraSwipe(ToScreenHeights(middle - _previousSwipePosition));
            camera.UpdateCameraZoom(_previousPinch - pinch);
        }
        _previousSwipePosition = middle;
        _previousPinch = pinch;
    }
}

// What the first of two fingers has aimed until now was not meant.
void BattleTouches::BackgroundButton_OnDown() {
    if (std::exchange(_touchType, TouchType::Tap) == TouchType::Target &&
        Time::Now() - _beginTime < PinchSeconds)
        SetDrag(_lastStretchVector);
    GetOwner().Find<GameWindow>()->ClosePanels();
    CameraController::Instance().BackgroundButtonDown();
    if (const std::vector<Vec2> fingers = GetFingers(); !fingers.empty())
        _beginPosition = _previousSwipePosition = fingers.front();
    if (Level* level = GetLevel())
        level->OnDownTap();
}

void BattleTouches::BackgroundButton_OnUp() {
    const Level* level = GetLevel();
    Tank* tank = level ? level->GetCurrentTank() : nullptr;
    if (!tank || level->GetCurrentLevelState() == LevelState::Prepare)
        return;
    GetOwner().Find<GameWindow>()->SetActiveArrowButtons(true);
    aimJoystickSprite->SetEnabled(true);
    if (tank->GetMovingState() != MovingState::None)
        tank->SetMovingState(MovingState::Braking);
    moveJoystickSprite->SetEnabled(true);
    CameraController::Instance().DisableCameraFollowOnSwipe();
    _touchType = TouchType::None;
}

void BattleTouches::Joystick_OnHold(bool isHeld) {
    if (isHeld)
        VibrationManager::Instance().PlayVibration(Haptic::Selection);
}

void BattleTouches::EndTurn() {
    _isControlsDisable = true;
    _touchType = TouchType::None;
    if (Tank* tank = GetLevel()->GetCurrentTank())
        tank->SetMovingState(MovingState::None);
}

// The aim through a match.

void BattleTouches::Level_OnLevelStateChanged(LevelState state, LevelState) {
    if (state == LevelState::Prepare)
        _isControlsDisable = true;
    if (!IsTargetingState(state))
        return;
    _isControlsDisable = false;
    Tank* tank = GetLevel()->GetCurrentTank();
    if (tank && !tank->IsAI() && GetLevel()->IsPlayerTankShoot())
        BeginAim(*tank);
}

// As the last shot has flown, whatever has happened to the tank, and to the side of its opponent.
void BattleTouches::BeginAim(Tank& tank) const {
    const Tank& opponent = GetLevel()->GetNearestAliveEnemy(tank.GetCenterPoint());
    const float side = opponent.GetCenterPoint().x - tank.GetCenterPoint().x;
    const Vec2 aim = tank.HasAimed() ? Vec2{1, 0}.GetRotated(tank.angle) : startTankControlVector.GetFlat();
    tank.AngleOnChange(tank.HasAimed() ? tank.GetWeaponDragRatio() : GetStartPower(tank, opponent),
                       Vec2{std::copysign(aim.x, side), aim.y}.GetAngle());
}

// A little short of the opponent, so that the first drag explains itself.
float BattleTouches::GetStartPower(const Tank& tank, const Tank& opponent) const {
    const float fastest = tank.weapons.empty() ? 0 : tank.weapons.front()->GetMaxVelocity();
    if (fastest == 0)
        return tank.GetWeaponDragRatio();
    const Vec2 way = (opponent.GetCenterPoint() - tank.GetWeaponSpawnPoint()).GetFlat() * startReach;
    const Vec2 aim = startTankControlVector.GetFlat().GetNormalized();
    const float rise = std::max(std::abs(way.x) * aim.y - way.y * aim.x, 1.0f);
    const float speed = std::abs(way.x) * std::sqrt(WeaponGeneral::GRAVITY_ACCELERATION /
                                                    (2 * aim.x * rise * WeaponGeneral::SCALE));
    return std::min(speed / fastest, 1.0f);
}

}
