/*
 * Grows one rectangle around all the squares, then derives the free part of the sight, the scale
 * and the position from it, in this order, because each step needs the one before.
 */
#include "battle/camera/CameraFrame.h"

namespace GameFlow {

namespace {

constexpr Vec2 WindowSize = {1440, 1080};  // The battle window has at least so many units.

// Too much for a picture begins at its lower end.
float Limit(float value, float from, float to) {
    return std::max(std::min(value, to), from);
}

Rect GetAround(Vec2 middle, float reach) {
    return {middle.x - reach, middle.y - reach, 2 * reach, 2 * reach};
}

}

CameraFrame::CameraFrame(Vec2 middle, float reach) : _first(GetAround(middle, reach)), _all(_first) {}

void CameraFrame::Add(Vec2 middle, float reach) {
    const Rect added = GetAround(middle, reach);
    _all =
        Rect::Between({std::min(_all.x, added.x), std::min(_all.y, added.y)},
                      {std::max(_all.GetEndX(), added.GetEndX()), std::max(_all.GetEndY(), added.GetEndY())});
}

Rect CameraFrame::GetFree(Vec2 sight, const Edges& covered) {
    // The smaller ratio counts: a sight of 2880 by 1620 gives min(2, 1.5), so an edge of 100
    // covers 150.
    const float unit = std::min(sight.x / WindowSize.x, sight.y / WindowSize.y);
    const Edges edges{covered.left * unit, covered.top * unit, covered.right * unit, covered.bottom * unit};
    return edges.GetInside({-sight.x / 2, -sight.y / 2, sight.x, sight.y});
}

CameraFrame::View CameraFrame::GetView(Vec2 sight, const Edges& covered, float nearest,
                                       float farthest) const {
    const Rect free = GetFree(sight, covered);
    // The tighter direction decides: 3000 by 1000 in a free 300 by 200 needs max(10, 5) = 10.
    const float scale =
        Limit(std::max(_all.width / free.width, _all.height / free.height), nearest, farthest);
    const Vec2 wanted = {_all.GetCenter().x - free.GetCenter().x * scale, _all.y - free.y * scale};
    // At the farthest scale not everything may fit. These limits then shift the camera until the
    // first square lies in the free part.
    return {{Limit(wanted.x, _first.GetEndX() - free.GetEndX() * scale, _first.x - free.x * scale),
             Limit(wanted.y, _first.GetEndY() - free.GetEndY() * scale, _first.y - free.y * scale)},
            scale};
}

}
