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

    /// Visibility is 0 outside of the view and 1 in the middle.
    virtual void SetVisibilityState(float visibility) = 0;
};

}
