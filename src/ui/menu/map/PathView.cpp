/*
 * Samples a cubic Bezier curve between two levels and draws it as two textured ribbons, one for
 * the part already driven and one for the part ahead. Draw builds the ribbons when there are none
 * and keeps them until SetTravelled clears them, so a new curve has to be followed by
 * SetTravelled, as Initialization does through ChangeColor.
 */
#include "ui/menu/map/PathView.h"

#include "engine/core/Mix.h"
#include "engine/render/Art.h"
#include "engine/render/Painter.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(PathView)

namespace {

constexpr int PointCount = 33;

}

// Lays the road: a curve that is nearly horizontal at both levels.
void PathView::Initialization(Vec2 from, Vec2 to, bool active) {
    // From (0, 0) to (100, 50) the control points are (72, 26) and (28, 24).
    const float reach = (to.x - from.x) * 0.72f;
    const float lift = to.y > from.y ? 26.0f : -26.0f;
    const Vec2 first = from + Vec2{reach, lift};
    const Vec2 second = to - Vec2{reach, lift};
    _points.clear();
    for (int i = 0; i < PointCount; ++i) {
        const float t = float(i) / (PointCount - 1);
        const float rest = 1 - t;
        _points.push_back(from * (rest * rest * rest) + first * (3 * rest * rest * t) +
                          second * (3 * rest * t * t) + to * (t * t * t));
    }
    ChangeColor(active);
}

void PathView::SetTravelled(float share) {
    _travelled = share;
    _meshes.clear();
}

Vec2 PathView::GetPoint(float share) const {
    const float place = std::clamp(share, 0.0f, 1.0f) * (PointCount - 1);
    // Stops at the last but one point so that index + 1 exists. For share 1, place is 32 and index
    // is 31, and the mix by 1 gives the last point. There must be points already, otherwise at()
    // throws.
    const auto index = std::min(std::size_t(place), std::size_t(PointCount - 2));
    return Mix(_points.at(index), _points.at(index + 1), place - float(index));
}

void PathView::Draw(const Brush& brush) {
    if (_points.empty())
        return;
    if (_meshes.empty())
        _meshes = {Lay(_aheadDrawing, _travelled, 1), Lay(_travelledDrawing, 0, _travelled)};
    for (const Mesh& mesh : _meshes)
        brush.painter.DrawMesh(mesh, brush.FromDrawing(), {brush.tint * color});
}

Mesh PathView::Lay(const std::string& drawing, float fromShare, float toShare) const {
    // At a share of 0 or 1 one of the two meshes is empty, but _meshes still has two entries, so
    // Draw does not build them again in each frame.
    if (fromShare >= toShare)
        return {};
    std::vector<Vec2> line;
    for (int i = 0; i < PointCount; ++i)
        line.push_back(GetPoint(std::lerp(fromShare, toShare, float(i) / (PointCount - 1))) * Vec2{1, -1});
    return Mesh::Ribbon(line, std::vector<float>(line.size(), 1), Art::Get().GetDrawing(drawing));
}

}
