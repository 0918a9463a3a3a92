#include "ui/battle/BattleTouches.h"

#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/container/SignalBus.h"
#include "engine/Game.h"
#include "engine/ui/Stick.h"
#include "foundation/EventsDispatcher.h"
#include "gameflow/LevelManager.h"
#include "gameflow/Signals.h"
#include "gameflow/VibrationManager.h"
#include "progress/ProgressManager.h"
#include "ui/battle/GameWindow.h"
#include "ui/framework/buttons/AdvancedButton.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(BattleTouches)

namespace {

// Heights of the screen.
constexpr float GuiHeight = 640;      // In the units of a drag,
constexpr float CameraHeight = 1080;  // and of a pinch.
constexpr float DefaultVelocity = 20;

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
    for (const Ref<AdvancedButton>& button : {backgroundButton, aimJoystickButton, moveJoystickButton})
        button->onDown.Add(this, &BattleTouches::BackgroundButton_OnDown);
    backgroundButton->onClick.Add(this, &BattleTouches::BackgroundButton_OnUp);
    moveJoystickButton->onClick.Add(this, &BattleTouches::BackgroundButton_OnUp);
    aimJoystickButton->onClick.Add(this, &BattleTouches::AimJoystickButton_OnUp);
    aimJoystick->OnHold.Add(this, &BattleTouches::Joystick_OnHold);
    moveJoystick->OnHold.Add(this, &BattleTouches::Joystick_OnHold);
    Level::OnLevelStateChanged.Add(this, &BattleTouches::Level_OnLevelStateChanged);
}

void BattleTouches::OnDisable() {
    for (const Ref<AdvancedButton>& button : {backgroundButton, aimJoystickButton, moveJoystickButton})
        button->onDown.Remove(this, &BattleTouches::BackgroundButton_OnDown);
    backgroundButton->onClick.Remove(this, &BattleTouches::BackgroundButton_OnUp);
    moveJoystickButton->onClick.Remove(this, &BattleTouches::BackgroundButton_OnUp);
    aimJoystickButton->onClick.Remove(this, &BattleTouches::AimJoystickButton_OnUp);
    aimJoystick->OnHold.Remove(this, &BattleTouches::Joystick_OnHold);
    moveJoystick->OnHold.Remove(this, &BattleTouches::Joystick_OnHold);
    Level::OnLevelStateChanged.Remove(this, &BattleTouches::Level_OnLevelStateChanged);
}

bool BattleTouches::IsAiming() const {
    return aimJoystick->IsHeld();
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

void BattleTouches::GetJoystickInput() {
    if (IsAtRest(*aimJoystick) && IsAtRest(*moveJoystick))
        return;
    GetOwner().Find<GameWindow>()->SetActiveArrowButtons(false);
    const Level& level = *GetLevel();
    Tank* tank = level.GetCurrentTank();
    if ((!level.IsPlayerTankShoot() && !level.IsHotSeat()) || !tank ||
        !CheckOnPossobilityTankController(*tank) || GetFingers().size() > 1)
        return;
    if (!IsAtRest(*moveJoystick)) {
        _touchType = TouchType::TankControl;
        moveJoystickSprite->SetEnabled(!tank->IsFrozenCantMove);
        return;
    }
    if (std::exchange(_touchType, TouchType::Target) != TouchType::Target)
        _lastStretchVector = tank->stretchVector = tank->GetTrajectoryDrawer().lastStretchVector;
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
    const bool isRight = moveJoystick->GetValue().x >= 0;
    tank->SetMovingState(isRight ? MovingState::MoveRight : MovingState::MoveLeft);
    GetOwner().Find<GameWindow>()->UpdateFuelProgresBarVolume(*tank, false);
}

// An aim moves as smoothly as the finger, and nothing of the way is lost when that lets go.
void BattleTouches::OnFrame() {
    if (_touchType == TouchType::Target && GetLevel())
        OnDrag();
}

// A drag goes on from the aim that the last one has left.
void BattleTouches::OnDrag() {
    const std::vector<Vec2> fingers = GetFingers();
    Tank* player = GetLevel()->GetPlayerTank();
    if (fingers.size() != 1 || !player || _isControlsDisable || !GetLevel()->IsPlayerTankShoot())
        return;
    const Vec2 way = ToScreenHeights(fingers.front() - _beginPosition) * GuiHeight;
    if (way == Vec2{})
        return;
    Vec2 stretch = _lastStretchVector.GetFlat() + way;
    if (const float length = stretch.GetLength(); length > aimJoystickSensitivityReduction)
        stretch = stretch * (aimJoystickSensitivityReduction / length);
    player->stretchVector = Vec3::From(stretch);
    SetDrag(player->stretchVector);
}

void BattleTouches::SetDrag(const Vec3& inputStretchVector) {
    const Vec2 stretch = inputStretchVector.GetFlat();
    const float ratio = std::min(stretch.GetLength() / aimJoystickSensitivityReduction, 1.0f);
    GetLevel()->OnDragWeapon(ratio, stretch.GetAngle());
    EventsDispatcher::Instance().CallTankControlEvent();
}

// A finger that is left over from a pinch does nothing.
void BattleTouches::OnTouch() {
    const std::vector<Vec2> fingers = GetFingers();
    if (aimJoystick->IsHeld() || moveJoystick->IsHeld())
        return;
    if (fingers.size() == 1 && _touchType != TouchType::Zoom) {
        _touchType = TouchType::Swipe;
        CameraController::Instance().UpdateCameraSwipe(
            ToScreenHeights(fingers.front() - std::exchange(_previousSwipePosition, fingers.front())));
    } else if (fingers.size() == 2) {
        const float pinch = ToScreenHeights(fingers[0] - fingers[1]).GetLength() * CameraHeight;
        if (std::exchange(_touchType, TouchType::Zoom) == TouchType::Zoom)
            CameraController::Instance().UpdateCameraZoom(_previousPinch - pinch);
        _previousPinch = pinch;
    }
}

void BattleTouches::BackgroundButton_OnDown() {
    SaveLastAimPosition();  // Another finger interrupts it.
    _touchType = TouchType::Tap;
    GetOwner().Find<GameWindow>()->CloseEmojiPanel();
    CameraController::Instance().BackgroundButtonDown();
    if (const std::vector<Vec2> fingers = GetFingers(); !fingers.empty())
        _beginPosition = _previousSwipePosition = fingers.front();
    if (Level* level = GetLevel())
        level->OnDownTap();
}

void BattleTouches::AimJoystickButton_OnUp() {
    SaveLastAimPosition();
    BackgroundButton_OnUp();
}

void BattleTouches::SaveLastAimPosition() {
    Tank* tank = GetLevel() ? GetLevel()->GetCurrentTank() : nullptr;
    if (tank && _touchType == TouchType::Target)
        tank->GetTrajectoryDrawer().lastStretchVector = tank->stretchVector;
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
    if (std::exchange(_touchType, TouchType::None) == TouchType::Target)
        SetDrag(level->GetPlayerTank()->stretchVector);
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
    if (Tank* player = GetLevel()->GetPlayerTank())
        player->stretchVector = {};
}

// The aim through a match.

void BattleTouches::Level_OnLevelStateChanged(LevelState state, LevelState) {
    Tank* player = GetLevel()->GetPlayerTank();
    if (!player)
        return;
    player->AngleOnChange(player->GetWeaponDragRatio(), player->GetTargetBarrelAngle());
    if (state == LevelState::Prepare) {
        _isControlsDisable = true;
        SetStartAims();
    } else if (IsTargetingState(state)) {
        _isControlsDisable = false;
        ShowAims();
    }
}

void BattleTouches::SetStartAims() {
    for (const Ref<Tank>& tank : GetLevel()->tanks)
        if (GetLevel()->IsHotSeat() || tank->IsPlayerTank())
            tank->GetTrajectoryDrawer().lastStretchVector = GetStartAim(*tank);
}

Vec3 BattleTouches::GetStartAim(const Tank& tank) const {
    const Vec2 aim = startTankControlVector.GetFlat() * Vec2{tank.IsFlipped() ? -1.0f : 1.0f, 1};
    const float longest = aimJoystickSensitivityReduction / 2;
    return Vec3::From(aim * std::min(longest / aim.GetLength(), 1.0f));
}

void BattleTouches::ShowAims() {
    for (const Ref<Tank>& tank : GetLevel()->tanks) {
        const float angle = tank->GetTargetBarrelAngle();
        const bool isLoaded = !tank->weapons.empty() && tank->weapons.front();
        TrajectoryDrawer& drawer = tank->GetTrajectoryDrawer();
        tank->SetBarrelAngle(angle);
        drawer.SetAim(angle, drawer.GetCurrentDragRatio(),
                      isLoaded ? tank->weapons.front()->GetMaxVelocity() : DefaultVelocity);
        tank->AngleOnChange(tank->GetWeaponDragRatio(), angle);
    }
}

}
