#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

/// Lets something drift to and fro all the time, such as a cloud or an arrow.
class Sway : public Component {
    FIELDS(Sway, Component, way, seconds, start)

public:
    Vec2 way = {0, 12};  ///< From the middle to one end.
    float seconds = 1;   ///< There and back.
    float start = 0;     ///< How much of that has passed at first, so that neighbours differ.

    void OnCreate() override;
    void OnFrame() override;

private:
    Ref<Rectangle> _rectangle;
    Vec2 _middle;
};

}
