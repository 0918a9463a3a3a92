#pragma once

namespace engine {
class Rectangle;
}

namespace GameFlow {

/// An item in a ScrollRectWrapper.
class IScrollItem {
public:
    virtual ~IScrollItem() = default;
    virtual engine::Rectangle& Rect() const = 0;

    /// Changes the look of the item. Visibility is 1 in the middle and 0 outside of the view.
    virtual void SetVisibilityState(float visibility) = 0;
};

}
