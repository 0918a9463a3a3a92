#pragma once

namespace engine {
class Rectangle;
}

namespace GameFlow {

/// Something in a ScrollRectWrapper.
class IScrollItem {
public:
    virtual ~IScrollItem() = default;
    virtual engine::Rectangle& Rect() const = 0;

    /// From 0, which is out of sight, to 1 in the middle.
    virtual void SetVisibilityState(float visibility) = 0;
};

}
