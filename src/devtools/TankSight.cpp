/*
 * Compares the screen area around a tank with the window and with its controls. GetPlace turns the
 * tank's surroundings into window coordinates, and FindObstacles collects the names of what gets
 * in the way.
 */
#include "devtools/TankSight.h"

#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/Tank.h"
#include "engine/core/SceneObject.h"
#include "engine/ui/Rectangle.h"
#include "foundation/windows/UiManager.h"
#include "ui/battle/GameWindow.h"

#include <algorithm>
#include <array>

namespace GameFlow {

namespace {

// Half the size of the area around a tank that must be visible, in units.
constexpr Vec2 HalfSize = {240, 170};
// Paths below "Safe" in the battle window. They are also the names that FindObstacles returns, in
// this order.
constexpr std::array Controls = {
    "Left/Health/Bar", "Left/Portrait",  "Right/Health/Bar",      "Right/Portrait",          "Timer",
    "Pause",           "Controls/Drive", "Controls/Weapons/Fire", "Controls/Weapons/Select", "Back"};

// Returns the area around the tank in the coordinates of the battle window.
Rect GetPlace(const Tank& tank, const SceneObject& window) {
    Vec2 reach;
    // Two corners are enough, since the other two are their mirror images and abs() makes them
    // equal. A tank turned by 90 degrees swaps the reach from 240 by 170 to 170 by 240.
    for (const Vec2 corner : {HalfSize, HalfSize * Vec2{1, -1}}) {
        const Vec2 turned = corner.GetRotated(tank.GetRealTankZAngle());
        reach = {std::max(reach.x, std::abs(turned.x)), std::max(reach.y, std::abs(turned.y))};
    }
    const Vec2 middle = tank.GetCenterPoint().GetFlat();
    return Rect::Between(WorldSpaceUiBase::CalculatePositionFromGameToGUI(window, middle - reach),
                         WorldSpaceUiBase::CalculatePositionFromGameToGUI(window, middle + reach));
}

}

std::vector<std::string> TankSight::FindObstacles(const Tank& tank) {
    const SceneObject& window = UiManager::Instance().Get<GameWindow>().GetOwner();
    const Rect place = GetPlace(tank, window);
    std::vector<std::string> obstacles;
    // The common part equals the place only if the place lies wholly inside the window.
    if (place.GetCommon(window.Get<engine::Rectangle>().GetArea()) != place)
        obstacles.emplace_back("edge");
    for (const char* name : Controls) {
        // Each path must exist in the window, even for a control that is hidden at the moment,
        // because the result is dereferenced before the check for activity.
        const SceneObject& control = *window.FindChild(std::string("Safe/") + name);
        const Rect area = control.transform.GetWorldMatrix() * control.Get<engine::Rectangle>().GetArea();
        if (control.IsActiveInHierarchy() && !place.GetCommon(area).IsEmpty())
            obstacles.emplace_back(name);
    }
    return obstacles;
}

}
