#include "ui/battle/BattleTouches.h"

#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/TrajectoryDrawer.h"
#include "engine/container/SignalBus.h"
#include "engine/Game.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Stick.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/Signals.h"
#include "foundation/windows/buttons/AdvancedButton.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "progress/VibrationManager.h"
#include "ui/battle/EmojiPanel.h"
#include "ui/battle/GameWindow.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BattleTouches)

namespace {

constexpr float GuiHeight = 640;      // Height of the screen in the unit in which drags are measured.
constexpr float CameraHeight = 1080;  // Height of the screen in the unit in which pinches are measured.

Level* GetLevel() {
    return LevelManager::Instance().GetLevel();
}

std::vector<Vec2> GetFingers() {
    return engine::Game::Get().fingers.GetPixels();
}

/// Converts pixels to screen heights. The y axis points down in pixels, and up in the result.
Vec2 ToScreenHeights(Vec2 pixels) {
    return pixels * Vec2{1, -1} * (1 / engine::Game::Get().screen.size.y);
}

bool IsAtRest(const engine::Stick& stick) {
    return stick.GetValue() == Vec2{};
}

// If the tank has tilted since it was aimed, this brings the barrel back to the allowed angles.
void ApplyOwnAim(Tank& tank) {
    tank.AngleOnChange(tank.GetWeaponDragRatio(), tank.GetTargetBarrelAngle());
}

}

void BattleTouches::OnEnable() {
    Listen(aimJoystickButton->onDrag, &BattleTouches::AimJoystick_OnDrag);
    Listen(aimJoystickButton->onClick, &BattleTouches::SaveLastAimPosition);
    for (const Ref<AdvancedButton>& button : {backgroundButton, aimJoystickButton, moveJoystickButton}) {
        Listen(button->onDown, &BattleTouches::BackgroundButton_OnDown);
        Listen(button->onClick, &BattleTouches::BackgroundButton_OnUp);
    }
    Listen(aimJoystick->OnHold, &BattleTouches::Joystick_OnHold);
    Listen(moveJoystick->OnHold, &BattleTouches::Joystick_OnHold);
    Listen(Level::OnLevelStateChanged, &BattleTouches::Level_OnLevelStateChanged);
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
    else if (_touchType == TouchType::Target)
        OnDrag();
    else if (_touchType != TouchType::None)
        OnTouch();
}

// A new drag of the aiming stick continues from the aim at which the previous drag has ended.
void BattleTouches::GetJoystickInput() {
    if (IsAtRest(*aimJoystick) && IsAtRest(*moveJoystick))
        return;
    GetOwner().Get<GameWindow>().SetActiveArrowButtons(false);
    Level& level = *GetLevel();
    Tank* tank = level.GetCurrentTank();
    if ((!level.IsPlayerTankShoot() && !level.IsHotSeat()) || !tank ||
        !CheckOnPossobilityTankController(*tank) || GetFingers().size() > 1)
        return;
    const LevelTutorial* tutorial = level.As<LevelTutorial>();
    if (!IsAtRest(*moveJoystick) && !(tutorial && tutorial->IsDisableTankControl())) {
        _touchType = TouchType::TankControl;
        moveJoystickSprite->SetEnabled(!tank->IsFrozenCantMove);
    } else if (!IsAtRest(*aimJoystick) && !(tutorial && tutorial->IsDisableWeaponControl())) {
        aimJoystickSprite->SetEnabled(true);
        _lastStretchVector = tank->GetTrajectoryDrawer().lastStretchVector;
        if (std::exchange(_touchType, TouchType::Target) != TouchType::Target)
            _stretchVector = _lastStretchVector;
    }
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
    const LevelType match = GetLevel()->levelType;
    // The tank can't drive to the left in the tutorial, where the player has to reach a crate on the right.
    const bool isWrongWay = !isRight && match == LevelType::LevelTutorial;
    if (!isWrongWay && (match != LevelType::Multiplayer || tank->IsPlayerTank()))
        tank->SetMovingState(isRight ? MovingState::MoveRight : MovingState::MoveLeft);
    GetOwner().Get<GameWindow>().UpdateFuelProgresBarVolume(*tank, false);
}

void BattleTouches::OnDrag() {
    const std::vector<Vec2> fingers = GetFingers();
    if (fingers.size() != 1 || _isControlsDisable || !GetLevel()->IsPlayerTankShoot())
        return;
    const Vec2 way = ToScreenHeights(fingers.front() - _beginPosition) * GuiHeight;
    if (way == Vec2{})
        return;
    _stretchVector = _lastStretchVector + way;
    // Slightly longer than necessary, because rounding would otherwise show full power as 99 in some
    // directions.
    if (_stretchVector.GetLength() > aimJoystickSensitivityReduction)
        _stretchVector = _stretchVector.GetNormalized() * (aimJoystickSensitivityReduction * 1.000001f);
    SetDrag(_stretchVector);
}

void BattleTouches::SetDrag(Vec2 stretch) const {
    const float power = std::min(stretch.GetLength() / aimJoystickSensitivityReduction, 1.0f);
    GetLevel()->OnDragWeapon(power, stretch.GetAngle());
    EventsDispatcher::Instance().CallTankControlEvent();
}

void BattleTouches::OnTouch() {
    if (moveJoystick->IsHeld() || aimJoystick->IsHeld())
        return;
    const std::vector<Vec2> fingers = GetFingers();
    CameraController& camera = CameraController::Instance();
    if (fingers.size() == 1 && _touchType != TouchType::Zoom) {
        // The finger came down before the aiming stick appeared there, and would keep the camera away from
        // the player's tank.
        const Vec2 start = GetOwner().Get<engine::Canvas>().FromPixels(_beginPosition);
        if (GetLevel()->IsPlayerAiming() && aimJoystick->GetOwner().Get<Rectangle>().Contains(start)) {
            _touchType = TouchType::None;
            return;
        }
        _touchType = TouchType::Swipe;
        camera.UpdateCameraSwipe(
            ToScreenHeights(fingers.front() - std::exchange(_previousSwipePosition, fingers.front())));
    } else if (fingers.size() == 2) {
        const float pinch = ToScreenHeights(fingers[0] - fingers[1]).GetLength() * CameraHeight;
        if (std::exchange(_touchType, TouchType::Zoom) == TouchType::Zoom)
            camera.UpdateCameraZoom(_previousPinch - pinch);
        _previousPinch = pinch;
    }
}

void BattleTouches::BackgroundButton_OnDown() {
    _touchType = TouchType::Tap;
    GetOwner().Get<EmojiPanel>().Close();
    CameraController::Instance().BackgroundButtonDown();
    if (const std::vector<Vec2> fingers = GetFingers(); !fingers.empty())
        _beginPosition = _previousSwipePosition = fingers.front();
    if (Level* level = GetLevel())
        level->OnDownTap();
}

void BattleTouches::SaveLastAimPosition() const {
    Tank* tank = LevelManager::Instance().GetShownTank();
    if (tank && _touchType == TouchType::Target)
        tank->GetTrajectoryDrawer().lastStretchVector = _stretchVector;
}

void BattleTouches::BackgroundButton_OnUp() {
    const Level* level = GetLevel();
    Tank* tank = level ? level->GetCurrentTank() : nullptr;
    if (!tank || level->GetCurrentLevelState() == LevelState::Prepare)
        return;
    GetOwner().Get<GameWindow>().SetActiveArrowButtons(true);
    aimJoystickSprite->SetEnabled(true);
    if (tank->GetMovingState() != MovingState::None)
        tank->SetMovingState(MovingState::Braking);
    moveJoystickSprite->SetEnabled(true);
    CameraController::Instance().DisableCameraFollowOnSwipe();
    if (_touchType == TouchType::Target)
        SetDrag(_stretchVector);
    _touchType = TouchType::None;
}

void BattleTouches::Joystick_OnHold(bool isHeld) {
    if (isHeld)
        VibrationManager::Instance().PlayVibration(Haptic::Selection);
}

// CustomUpdate would miss the end of a drag, or a whole quick one, if the finger is lifted before the next
// physics step. That happens when the game draws few frames, or when a remote mouse sends its movements in
// bursts.
void BattleTouches::AimJoystick_OnDrag() {
    if (!GetLevel())
        return;
    GetJoystickInput();
    if (_touchType == TouchType::Target)
        OnDrag();
}

void BattleTouches::EndTurn() {
    SaveLastAimPosition();  // The time can end while the player still aims.
    _isControlsDisable = true;
    _touchType = TouchType::None;
    if (Tank* tank = GetLevel()->GetCurrentTank())
        tank->SetMovingState(MovingState::None);
}

void BattleTouches::Level_OnLevelStateChanged(LevelState state, LevelState) {
    const Level& level = *GetLevel();
    if (Tank* player = level.GetPlayerTank())
        ApplyOwnAim(*player);
    if (state == LevelState::Prepare) {
        _isControlsDisable = true;
        if (level.IsHotSeat())
            PrepareAims();
    } else if (IsTargetingState(state)) {
        _isControlsDisable = false;
        // Otherwise the camera would first spring back to the end of the ground when a finger that has moved
        // it is lifted, and only then fly to the tank.
        CameraController::Instance().BackgroundButtonDown();
        for (const Ref<Tank>& tank : level.tanks)
            ApplyOwnAim(*tank);
    }
}

void BattleTouches::PrepareAims() const {
    const Vec2 aim = startTankControlVector.GetFlat().GetNormalized() * (aimJoystickSensitivityReduction / 2);
    for (const Ref<Tank>& tank : GetLevel()->tanks)
        tank->GetTrajectoryDrawer().lastStretchVector = {tank->IsFlipped() ? -aim.x : aim.x, aim.y};
}

}
