/*
 * Turns taps on the panel into corners, and raises ButtonClicked for those that hit one.
 */
#include "devtools/panel/TouchSequenceView.h"

namespace GameFlow {

void TouchSequenceView::SetButtonsInteractable(bool isInteractable) {
    // Removing the old listener first keeps repeated calls with true from reporting a tap twice.
    _panel.OnTap.RemoveAll(this);
    if (isInteractable)
        _panel.OnTap.Add(this, [this](engine::Vec2 place) {
            if (const auto corner = FindCorner(place.x, place.y))
                ButtonClicked(*corner);
        });
}

std::optional<Corner> TouchSequenceView::FindCorner(float x, float y) {
    constexpr float Size = 0.15f;
    const bool isTop = y < Size;
    if (!isTop && y < 1 - Size)
        return {};
    if (x < Size)
        return isTop ? Corner::TopLeft : Corner::BottomLeft;
    if (x >= 1 - Size)
        return isTop ? Corner::TopRight : Corner::BottomRight;
    // The middle buttons reach from 0.425 to 0.575.
    if (x >= 0.5f - Size / 2 && x < 0.5f + Size / 2)
        return isTop ? Corner::TopMiddle : Corner::BottomMiddle;
    return {};
}

}
