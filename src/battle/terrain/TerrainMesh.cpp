/*
 * Turns the surface line into three meshes that have one column for each point: soil, a shade over
 * it and a line along the top. SetSurface stores the points, then either Build sizes and fills all
 * the meshes, or WriteColumn rewrites the columns around moved points. Draw paints the meshes in
 * that order, so the line covers the upper edge of the soil. The heights at which the shade begins
 * are calculated in Build alone, so craters made later cut into the colours instead of shifting
 * them.
 */
#include "battle/terrain/TerrainMesh.h"

#include "battle/terrain/Triangulator.h"
#include "engine/render/Art.h"
#include "engine/render/Painter.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TerrainMesh)

namespace {

void SetSize(Mesh& mesh, std::uint32_t columns, std::uint32_t height) {
    mesh.points.resize(columns * height);
    mesh.triangles = Triangulator::TriangulateTerrain(columns, height);
}

void Hang(SceneObject* cliff, Vec2 end) {
    if (cliff)
        cliff->transform.SetPosition(Vec3::From(end, cliff->transform.GetPosition().z));
}

}

// The surface must not be empty, because its first and last points place the cliffs and the
// shoulders.
void TerrainMesh::SetSurface(std::span<const Vec2> surface) {
    Hang(leftCliff.Get(), surface.front());
    Hang(rightCliff.Get(), surface.back());
    std::vector<Vec2> line{surface.front() + Shoulder * Vec2{-1, 1}};
    line.insert(line.end(), surface.begin(), surface.end());
    line.push_back(surface.back() + Shoulder);
    const std::vector<Vec2> old = std::exchange(_surface, std::move(line));
    // With an equal number of points, the triangles and the shade heights stay valid. The first
    // call always builds, because the old line is empty.
    if (old.size() != _surface.size())
        return Build();
    // Also redraws the neighbours of a moved point, because the direction of the line changes there.
    const auto hasMoved = [&](std::size_t i) { return i < old.size() && old[i] != _surface[i]; };
    // For i = 0, i - 1 wraps around to a huge number, which the bound in hasMoved rejects.
    for (std::size_t i = 0; i < old.size(); ++i)
        if (hasMoved(i - 1) || hasMoved(i) || hasMoved(i + 1))
            WriteColumn(i);
}

void TerrainMesh::Build() {
    // The shading begins at the average height of this many surface points to each side.
    constexpr int Smoothness = 40;
    const int count = int(_surface.size());
    _shadeTops.assign(_surface.size(), 0);
    for (int i = 0; i < count; ++i) {
        // The clamp leaves out the two shoulder points and repeats the outermost surface point
        // instead. For i = 0, 42 of the 81 samples read point 1.
        for (int k = -Smoothness; k <= Smoothness; ++k)
            _shadeTops[std::size_t(i)] += _surface[std::size_t(std::clamp(i + k, 1, count - 2))].y;
        _shadeTops[std::size_t(i)] /= 2 * Smoothness + 1;
    }

    const std::uint32_t columns = std::uint32_t(_surface.size());
    SetSize(_soil, columns, 2);
    // One row at the surface, one for each colour and one at the floor.
    SetSize(_shade, columns, std::uint32_t(GetShadeHeight()));
    SetSize(_line, columns, 4);
    for (std::size_t i = 0; i < _surface.size(); ++i)
        WriteColumn(i);
}

void TerrainMesh::WriteColumn(std::size_t i) {
    const Vec2 point = _surface[i];
    const Vec2 share{1 / groundSpriteScale, -2 / groundSpriteScale};
    // A surface below the bottom gets a column of height 0 instead of one that is upside down.
    const Vec2 floor{point.x, std::min(bottom, point.y)};
    _soil.points[i * 2] = {point, point * share, {}};
    _soil.points[i * 2 + 1] = {floor, floor * share, {}};

    Mesh::Point* shade = &_shade.points[i * GetShadeHeight()];
    *shade = {point, {}, GetColorAt(i, point.y)};
    for (std::size_t row = 0; row < colors.size(); ++row) {
        // A single colour would otherwise divide 0 by 0. Three colours with a depth of 1300 lie 0,
        // 650 and 1300 below the top of the shade.
        const float share = colors.size() == 1 ? 1 : float(row) / float(colors.size() - 1);
        // Rows that a crater has cut away collapse onto the surface and take the colour of that
        // depth.
        const float y = std::min(point.y, _shadeTops[i] - depth * share);
        *++shade = {{point.x, y}, {}, GetColorAt(i, y)};
    }
    *++shade = {floor, {}, GetColorAt(i, floor.y)};

    // The line fades at its upper and lower edge, so that it looks smooth.
    const Vec2 before = _surface[i == 0 ? 0 : i - 1];
    const Vec2 after = _surface[std::min(i + 1, _surface.size() - 1)];
    const Vec2 normal = (after - before).GetNormalized().GetPerpendicular();
    constexpr float Smooth = 2;
    const float half = lineWidth / 2;
    Mesh::Point* line = &_line.points[i * 4];
    line[0] = {point + normal * (half + Smooth), {}, lineColor.WithAlpha(0)};
    line[1] = {point + normal * half, {}, lineColor};
    line[2] = {point - normal * half, {}, lineColor};
    line[3] = {point - normal * (half + Smooth), {}, lineColor.WithAlpha(0)};
}

Color TerrainMesh::GetColorAt(std::size_t i, float y) const {
    if (colors.empty())
        return {0, 0, 0, 0};
    // With three colours, a quarter of the depth gives place 0.5: an equal mix of the first two.
    const float place = std::clamp((_shadeTops[i] - y) / depth, 0.0f, 1.0f) * float(colors.size() - 1);
    const std::size_t row = std::min(std::size_t(place), colors.size() - 1);
    return Color::Mix(colors[row], colors[std::min(row + 1, colors.size() - 1)], place - float(row));
}

void TerrainMesh::Draw(const Brush& brush) {
    if (_surface.empty())
        return;
    const Paint paint{brush.tint * color};
    if (!drawing.empty()) {
        _soil.texture = Art::Get().GetDrawing(drawing).texture;
        brush.painter.DrawMesh(_soil, brush.place, paint);
    }
    brush.painter.DrawMesh(_shade, brush.place, paint);
    brush.painter.DrawMesh(_line, brush.place, paint);
}

}
