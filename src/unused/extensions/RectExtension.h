#pragma once

#include "engine/core/Rect.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class RectExtension {
public:
    static engine::Rect ScaleSizeBy(const engine::Rect& rect, float scale);
    static engine::Rect ScaleSizeBy(const engine::Rect& rect, float scale, engine::Vec2 pivot);

    // Set the distance between an edge of the rectangle and the same edge of its parent.
    static void SetLeft(engine::Rectangle& rectangle, float left);
    static void SetRight(engine::Rectangle& rectangle, float right);
    static void SetTop(engine::Rectangle& rectangle, float top);
    static void SetBottom(engine::Rectangle& rectangle, float bottom);
};

}
