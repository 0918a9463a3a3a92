#pragma once

#include "engine/core/Rect.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class RectExtension {
public:
    // Larger or smaller, around its middle or around a point.
    static engine::Rect ScaleSizeBy(const engine::Rect& rect, float scale);
    static engine::Rect ScaleSizeBy(const engine::Rect& rect, float scale, engine::Vec2 pivot);

    // How far a part of the interface stays away from an edge of its parent.
    static void SetLeft(engine::Rectangle& rectangle, float left);
    static void SetRight(engine::Rectangle& rectangle, float right);
    static void SetTop(engine::Rectangle& rectangle, float top);
    static void SetBottom(engine::Rectangle& rectangle, float bottom);
};

}
