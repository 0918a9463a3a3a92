/*
 * Once per frame, lets the old points drift, adds the object's position in front, smooths the line
 * and copies it for drawing.
 */
#include "battle/render/Trail.h"

#include "engine/render/Painter.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Trail)

void Trail::UpdateLine(double now) {
    for (Vertex& vertex : _vertices)
        vertex.point += speed * test;
    _vertices.push_front({GetTransform().GetShownWorldMatrix().origin, now});
    // Works in place, so each point already uses its smoothed newer neighbour. The newest point
    // and the two oldest stay as they are.
    for (std::size_t i = 1; i + 2 < _vertices.size(); ++i)
        _vertices[i].point = (_vertices[i - 1].point + _vertices[i + 1].point) * prevPointPositionDelta;
    const std::size_t count = std::size_t(std::max(vertexCount, 0));
    if (_vertices.size() < count)
        return;
    _line.clear();
    for (std::size_t i = 0; i < count; ++i)
        _line.push_back(_vertices[i].point);
    // Removes the oldest points, which no longer change the line that is drawn.
    _vertices.resize(std::min(_vertices.size(), count + 2));
}

void Trail::Draw(const Brush& brush) {
    const Color start = color * brush.tint;
    brush.painter.DrawLine(_line, {width, 0, start, start.WithAlpha(0)});
}

}
