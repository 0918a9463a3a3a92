#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

/// Moves an object of a window to and fro all the time, such as a cloud or an arrow.
class Sway : public Component {
    FIELDS(Sway, Component, way, seconds, start)

public:
    Vec2 way = {0, 12};  ///< Layout units from the middle to one end of the movement.
    float seconds = 1;   ///< Duration of a whole movement: to one end, to the other, and back to the middle.
    /// The share of a movement, from 0 to 1, by which the object is ahead, so that neighbours don't move
    /// alike.
    float start = 0;

    void OnCreate() override;
    void OnFrame() override;

private:
    Ref<Rectangle> _rectangle;
    Vec2 _middle;
};

}
