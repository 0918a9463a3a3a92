/*
 * Scales plain rectangles about a point, and sets the edge distances of a Rectangle by field name.
 * The four setters differ only in the name they hand to SetEdge.
 */
#include "unused/extensions/RectExtension.h"

#include "engine/ui/Rectangle.h"

namespace GameFlow {

using engine::Rect;
using engine::Rectangle;
using engine::Vec2;

namespace {

void SetEdge(Rectangle& rectangle, const char* edge, float distance) {
    // The field is looked up at run time and must be a std::optional<float>; the compiler can't
    // catch a wrong name.
    rectangle.GetType().FindField(edge)->In<std::optional<float>>(&rectangle) = distance;
    // The value was written straight into the field, so the rectangle has to be told.
    rectangle.OnContentChange();
}

}

Rect RectExtension::ScaleSizeBy(const Rect& rect, float scale) {
    return ScaleSizeBy(rect, scale, rect.GetCenter());
}

// The pivot keeps its place. A 10 by 4 rectangle at 0, 0 scaled by 2 about 5, 2 gets x = 5 - 5 * 2
// = -5, y = -2 and the size 20 by 8.
Rect RectExtension::ScaleSizeBy(const Rect& rect, float scale, Vec2 pivot) {
    return {pivot.x + (rect.x - pivot.x) * scale, pivot.y + (rect.y - pivot.y) * scale, rect.width * scale,
            rect.height * scale};
}

void RectExtension::SetLeft(Rectangle& rectangle, float left) {
    SetEdge(rectangle, "left", left);
}

void RectExtension::SetRight(Rectangle& rectangle, float right) {
    SetEdge(rectangle, "right", right);
}

void RectExtension::SetTop(Rectangle& rectangle, float top) {
    SetEdge(rectangle, "top", top);
}

void RectExtension::SetBottom(Rectangle& rectangle, float bottom) {
    SetEdge(rectangle, "bottom", bottom);
}

}
