/*
 * Shows an arrow with a portrait at the side of the screen while its tank is out of view there.
 * After each frame the tank's position is converted to the canvas, which decides whether the arrow
 * is visible, on which side it stands and how high. SetParentTank and SetSidePositions have to be
 * called before the arrow can appear, because placing it reads both. A click only passes the tank
 * on through EventsDispatcher.
 */
#include "ui/battle/TankNavigationArrow.h"

#include "battle/Level.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/Tank.h"
#include "engine/ui/Rectangle.h"
#include "foundation/CustomDebug.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(TankNavigationArrow)

void TankNavigationArrow::OnEnable() {
    Listen(button->onClick, &TankNavigationArrow::Button_OnClick);
}

void TankNavigationArrow::OnStart() {
    // Matches _isActive, which starts as false. SetActive skips calls that change nothing, so the
    // two must agree from the beginning.
    root->SetActive(false);
}

void TankNavigationArrow::Button_OnClick() {
    EventsDispatcher::Instance().CallTankNavigationArrowPressed(_parentTank.Get());
}

Tank* TankNavigationArrow::GetParentTank() const {
    if (!_parentTank)
        CustomDebug::Log("Not set parent tank on arrow");
    return _parentTank.Get();
}

void TankNavigationArrow::SetParentTank(Tank& tank) {
    _parentTank = tank;
    portrait->SetDrawing(
        ContentManager::Instance().GetTankByType(tank.tankType)->GetTankSmallIconSpriteName());
    ShowSide();
}

void TankNavigationArrow::SetSidePositions(SceneObject& left, SceneObject& right) {
    _leftPosition = left;
    _rightPosition = right;
}

void TankNavigationArrow::SetActiveButton(bool isActive) {
    button->SetEnabled(isActive);
}

void TankNavigationArrow::SetActive(bool isActive) {
    if (std::exchange(_isActive, isActive) != isActive)
        root->SetActive(isActive);
}

// In the colour of the tank's team, which changes with the turn if two players share the device.
void TankNavigationArrow::ShowSide() {
    const std::string& color = _parentTank->IsPlayerTank() ? playerColor : enemyColor;
    tankImage->SetDrawing("badge-" + color);
    arrowObject->GetInChildren<Sprite>().SetDrawing("icon-here-" + color);
}

void TankNavigationArrow::OnAfterFrame() {
    const Level* level = LevelManager::Instance().GetLevel();
    // No level counts as a finished one, so the code after the next check can use the level
    // without testing it.
    const LevelState state = level ? level->GetCurrentLevelState() : LevelState::Finish;
    if (state == LevelState::Finish || !_parentTank)
        return SetActive(false);
    // The arrow stays as it was while this state lasts.
    if (state == LevelState::WaitMasterApprove)
        return;
    CheckPosition();
    if (level->IsTargeting())
        ShowSide();
}

// Only tanks that are exactly beside the screen have an arrow, not those that are also above or below it. The
// arrow is at the height of the tank, but never where a control is.
void TankNavigationArrow::CheckPosition() {
    // Positions are measured from the middle, so half the canvas size is the distance to each
    // edge.
    const Vec2 half = GetOwner().GetParent()->Get<Rectangle>().GetSize() * 0.5f;
    const Vec2 tank = WorldSpaceUiBase::CalculatePositionFromGameToGUI(
        GetOwner(), _parentTank->GetTransform().GetWorldPosition().GetFlat());
    // With half a canvas of 640 by 360, a tank at (700, 100) gets an arrow, but one at (700, 400)
    // does not.
    SetActive(std::abs(tank.x) >= half.x && std::abs(tank.y) < half.y);
    // At a half height of 360 the arrow stays between -126 and 115.2, so a tank at 300 is marked
    // at 115.2.
    if (_isActive)
        PointTo({tank.x, std::clamp(tank.y, half.y * -0.35f, half.y * 0.32f)});
}

void TankNavigationArrow::PointTo(Vec2 tank) {
    _currentArrowState = tank.x < 0 ? ArrowState::Left : ArrowState::Right;
    const SceneObject& side = IsLeft() ? *_leftPosition : *_rightPosition;
    // The markers give only x; the height comes from the tank.
    GetOwner().Get<Rectangle>().SetOffset({side.transform.GetWorldPosition().x, tank.y});
    arrowObject->transform.SetFlip(IsLeft(), false);
}

}
