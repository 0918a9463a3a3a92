/*
 * Divides an area among child cells along one axis in two passes: the first subtracts the lengths
 * of cells that aren't flexible, the second shares out the rest by weight and places the cells.
 * The area is the rectangle given to Arrange, unless SetOccupiedPixels or an outer cell has set
 * _occupiedPixels; _shift then moves its middle. SetOccupiedPixels and a turn of the device go
 * through UpdateLayout, while RepositionForCell calls Arrange itself.
 */
#include "legacy/toolkit/GUILayouter.h"

#include "foundation/CustomDebug.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUIOrientationManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUILayouter)

bool GUILayouter::FollowsOrientation() const {
    return isRootLayouter && rotationType != GUILayouterRotationType::Both && !ignoreActivations;
}

void GUILayouter::OnCreate() {
    // Checked only here for the subscription, so setting isRootLayouter later doesn't make the
    // layout listen.
    if (!isRootLayouter)
        return;
    GUIOrientationManager::Instance();  // Creates the manager, which notices when the device is turned.
    GUIOrientationManager::OnDeviceOrientationChanged.Add(
        this, &GUILayouter::GUIOrientationManager_OnDeviceOrientationChanged);
}

void GUILayouter::OnStart() {
    if (FollowsOrientation())
        GetOwner().SetActive(rotationType == GUIOrientationManager::GetCurrentRotationType());
}

void GUILayouter::GUIOrientationManager_OnDeviceOrientationChanged(GUILayouterRotationType current) {
    if (FollowsOrientation())
        GetOwner().SetActive(rotationType == current);
    ResetLayouter();
    UpdateLayout();
}

void GUILayouter::SetOccupiedPixels(const Rect& pixels) {
    _occupiedPixels = pixels;
    // An outer cell may have left a shift, which would move the new area away from the object.
    _shift = {};
    UpdateLayout();
}

void GUILayouter::Initialize() {
    if (!_occupiedPixels)
        UpdateLayout();
}

void GUILayouter::ResetLayouter() {
    _occupiedPixels.reset();
    _shift = {};
}

// Places the cells directly, since the outer layout is being arranged now and would ignore an update.
void GUILayouter::RepositionForCell(const LayoutCellInfo& cell) {
    // Set before Arrange, which then builds its area from _occupiedPixels and _shift and ignores
    // the rectangle passed to it.
    _occupiedPixels = cell.cellRect;
    _shift = GetShift(cell);
    std::vector<Rectangle*> cells;
    for (const auto& child : GetOwner().GetChildren())
        if (Rectangle* rectangle = child->IsActiveSelf() ? child->Find<Rectangle>() : nullptr)
            cells.push_back(rectangle);
    Arrange(cells, cell.cellRect);
}

Vec2 GUILayouter::GetShift(const LayoutCellInfo& cell) const {
    const float width = cell.cellRect.width / 2;
    const float height = cell.cellRect.height / 2;
    // With this shift alone the area begins at the object, and the anchor then moves it by half
    // the cell. In a horizontal layout with a cell 200 wide, Center keeps 100, so the area runs
    // from 0 to 200; Left gives 100 - 100 = 0, so it runs from -100 to 100.
    const Vec2 start = type == GUILayouterType::Horizontal ? Vec2{width, 0} : Vec2{0, height};
    switch (cell.anchor) {
        case AnchorType::Top:
            return start + Vec2{0, height};
        case AnchorType::Bottom:
            return start - Vec2{0, height};
        case AnchorType::Left:
            return start - Vec2{width, 0};
        case AnchorType::Right:
            return start + Vec2{width, 0};
        case AnchorType::Center:
            break;
    }
    return start;
}

void GUILayouter::UpdateLayout() {
    if (Rectangle* rectangle = GetOwner().Find<Rectangle>())
        rectangle->OnContentChange();
}

Vec2 GUILayouter::Measure(const std::vector<Rectangle*>& children) {
    if (_occupiedPixels)
        return _occupiedPixels->GetSize();
    const bool isHorizontal = type == GUILayouterType::Horizontal;
    float along = 0;
    float across = 0;
    for (Rectangle* child : children) {
        const Vec2 wanted = child->GetWantedSize();
        across = std::max(across, isHorizontal ? wanted.y : wanted.x);
        // With zeros passed in, only FixedSize cells add to the length; flexible and relative ones
        // count as 0.
        if (const auto cell = child->GetOwner().Find<GUILayoutCell>())
            along += cell->GetLength(0, 0, 0);
    }
    return isHorizontal ? Vec2{along, across} : Vec2{across, along};
}

void GUILayouter::Arrange(const std::vector<Rectangle*>& children, const Rect& rectangle) {
    const Vec2 room = _occupiedPixels ? _occupiedPixels->GetSize() : Vec2();
    const Rect area =
        _occupiedPixels ? Rect{_shift.x - room.x / 2, _shift.y - room.y / 2, room.x, room.y} : rectangle;
    const bool isHorizontal = type == GUILayouterType::Horizontal;
    const int whole = int(isHorizontal ? area.width : area.height);
    // With 500 units, a fixed cell of 100 and flexible weights of 1 and 3, spare becomes 400 and
    // the flexible cells get 100 and 300.
    int spare = whole;
    float weights = 0;
    bool hasFlexible = false;
    for (Rectangle* child : children)
        if (const auto cell = child->GetOwner().Find<GUILayoutCell>()) {
            if (cell->type == GUILayoutCellType::Flexible) {
                hasFlexible = true;
                weights += cell->GetSizeValue();
            } else {
                spare -= int(cell->GetLength(float(whole), 0, 0));
            }
        }
    if (hasFlexible && weights < 1 && spare >= 1)
        CustomDebug::LogError(GetOwner().name + ": Weights for flexible cells is 0!");

    // ILayoutCellHandlers may read the areas of other cells, so all cells are placed before any call.
    std::vector<std::pair<GUILayoutCell*, Rect>> placed;
    int cursor = isInversed ? whole : 0;
    for (Rectangle* child : children) {
        const auto cell = child->GetOwner().Find<GUILayoutCell>();
        // A child without a cell takes no length from the others and chooses its place within the
        // whole area.
        if (!cell) {
            child->Place(child->ChooseArea(area));
            continue;
        }
        const float length = cell->GetLength(float(whole), float(spare), weights);
        // If inversed, the cursor marks the far end of the next cell: with 500 units, a first cell
        // of 100 begins at 400.
        const float start = float(cursor) - (isInversed ? length : 0);
        const Rect rect = isHorizontal ? Rect{area.x + start, area.y, length, area.height}
                                       : Rect{area.x, area.y + start, area.width, length};
        child->Place(rect);
        placed.emplace_back(cell, rect);
        // The fraction is dropped to keep the cursor on whole units: three equal flexible cells in
        // 100 units begin at 0, 33 and 66.
        cursor += isInversed ? -int(length) : int(length);
    }
    // Cells get their area relative to the divided one: a cell at x = -150 in an area that begins
    // at -250 receives 100.
    for (const auto& [cell, rect] : placed)
        cell->Reposition(type, isHorizontal
                                   ? Rect{rect.x - area.x, -rect.height / 2, rect.width, rect.height}
                                   : Rect{-rect.width / 2, rect.y - area.y, rect.width, rect.height});
}

}
