/*
 * Clips a drawing to the ground and keeps the result as a mesh in the coordinates of the drawing.
 * Changes of terrain or length only clear _isBuilt, and the next Draw rebuilds the mesh, so
 * several changes between two frames cost one build. Build walks over the surface points below the
 * drawing, and AddPiece cuts the drawing's rectangle to each stretch between them. The colour
 * isn't part of the mesh, so a fade needs no rebuild.
 */
#include "battle/terrain/Decal.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/terrain/TerrainMesh.h"
#include "engine/render/Art.h"
#include "engine/render/Painter.h"

#include <algorithm>
#include <array>

namespace GameFlow {

COMPONENT(Decal)

namespace {

constexpr float Shallow = 40;  // A decal stays if the ground gets lower by less than this.

// Cuts a polygon, and returns the part in which the function "value" isn't negative. The function has to be
// linear.
template<typename Value>
std::vector<Vec2> Cut(const std::vector<Vec2>& shape, const Value& value) {
    std::vector<Vec2> rest;
    // An empty shape skips the loop, so the remainder by its size is never taken with zero.
    for (std::size_t i = 0; i < shape.size(); ++i) {
        const Vec2 from = shape[i];
        const Vec2 to = shape[(i + 1) % shape.size()];
        const float start = value(from);
        const float end = value(to);
        if (start >= 0)
            rest.push_back(from);
        // The edge crosses the border here, so a new corner is put on it. With values 3 and -1 the
        // corner lies at 3 / 4 of the way. The signs differ, so the divisor can't be zero.
        if ((start >= 0) != (end >= 0))
            rest.push_back(from + (to - from) * (start / (start - end)));
    }
    return rest;
}

}

void Decal::OnCreate() {
    _alphaOnStart = float(color.alpha) / 255;
    _lengthOnStart = _length;
}

void Decal::OnEnable() {
    Renew();
    Listen(TerrainManager::OnTerrainChanged, &Decal::TerrainManager_OnTerrainChanged);
}

// With _isNew set, the next Build takes the present surface height as its reference, so craters
// dug before no longer count.
void Decal::Renew() {
    _isNew = true;
    _isBuilt = false;
}

void Decal::SetLength(float length) {
    _length = length;
    _isBuilt = false;
}

void Decal::StartChangeColor(Color endColor, float seconds, const std::function<void()>& callback) {
    // Ends the running fade first, or two tweens would write the same colour.
    _fading.Kill();
    const auto setColor = [this](Color mixed) { color = mixed; };
    _fading = Tween(*this).Value(color, endColor, Duration(seconds), setColor).Then(callback);
}

void Decal::ResetDecal() {
    _fading.Kill();
    color = color.WithAlpha(_alphaOnStart);
    SetLength(_lengthOnStart);
}

void Decal::TerrainManager_OnTerrainChanged(Vec2, float) {
    _isBuilt = false;
}

void Decal::Draw(const Brush& brush) {
    if (!_isBuilt)
        Build();
    if (!_mesh.points.empty())
        brush.painter.DrawMesh(_mesh, brush.FromDrawing(), {brush.tint * color});
}

// Builds the decal's mesh from a piece for each stretch between two surface points.
void Decal::Build() {
    // Set before the early returns, so that a decal with nothing to show isn't built again in each
    // frame.
    _isBuilt = true;
    _mesh = {};
    const TerrainBase* terrain = TerrainManager::Instance().currentTerrain.Get();
    if (!terrain || drawing.empty())
        return;
    const Vec2 ground = terrain->GetTransform().GetWorldPosition().GetFlat();
    const float height = terrain->GetSurfaceHeight(GetTransform().GetWorldPosition().x - ground.x);
    // Remembers the height once after Renew. If it was 300, the decal still shows at 260 and is
    // hidden below that.
    if (std::exchange(_isNew, false))
        _height = height;
    // Long decals show the way of a shot through the ground, however deep.
    if (_length == 0 && height < _height - Shallow)
        return;
    const Drawing& picture = Art::Get().GetDrawing(drawing);
    _mesh.texture = picture.texture;
    Rect area = picture.box;
    if (_length > 0 && picture.repeats)
        area = {0, area.y, _length, area.height};
    _mesh.box = area;
    // Mirrors y, because the y axis of a drawing runs opposite to that of the world.
    const Matrix toWorld = GetTransform().GetWorldMatrix() * Matrix({}, 0, {1, -1});
    const Rect place = toWorld * area;
    // Piece i reaches from point i to point i + 1, and the surface points are numbered from 1 to
    // GetSurfaceCount(). The limit therefore keeps i + 1 within the surface.
    const int last = std::min(terrain->GetRoutIndex(place.GetEndX()) + 2, terrain->GetSurfaceCount());
    // Starts at the first surface point, because a decal may begin left of the ground.
    const int first = terrain->GetRoutIndex(std::max(place.x, ground.x)) + 1;
    for (int i = first; i < last; ++i)
        AddPiece(area, toWorld, ground + terrain->startTerrainPoints[std::size_t(i)],
                 ground + terrain->startTerrainPoints[std::size_t(i) + 1]);
    // The ground goes on beyond its first and last surface points with a shoulder, so a decal at
    // the edge gets a piece there too.
    const Vec2 start = ground + terrain->startTerrainPoints[1];
    const Vec2 end = ground + terrain->startTerrainPoints[std::size_t(terrain->GetSurfaceCount())];
    AddPiece(area, toWorld, start + TerrainMesh::Shoulder * Vec2{-1, 1}, start);
    AddPiece(area, toWorld, end, end + TerrainMesh::Shoulder);
    for (Mesh::Point& point : _mesh.points) {
        // Position within the original box, not within the lengthened area. For a box that starts
        // at 0 and is 100 wide, x = 250 gives 2.5, and so the drawing repeats.
        const Vec2 share = (point.position - Vec2{picture.box.x, picture.box.y}) *
                           Vec2{1 / picture.box.width, 1 / picture.box.height};
        point.uv = Vec2{picture.uv.x, picture.uv.y} + share * picture.uv.GetSize();
    }
}

void Decal::AddPiece(const Rect& area, const Matrix& toWorld, Vec2 left, Vec2 right) {
    std::vector<Vec2> shape = {{area.x, area.y},
                               {area.GetEndX(), area.y},
                               {area.GetEndX(), area.GetEndY()},
                               {area.x, area.GetEndY()}};
    // The first two cuts leave the strip between left.x and right.x, and the third the part below
    // the line from left to right. Needs left.x < right.x, since the third cut divides by the
    // difference.
    shape = Cut(
        shape, [&](Vec2 point) { return (toWorld * point).x - left.x; });
    shape = Cut(shape, [&](Vec2 point) { return right.x - (toWorld * point).x; });
    shape = Cut(shape, [&](Vec2 point) {
        const Vec2 place = toWorld * point;
        return std::lerp(left.y, right.y, (place.x - left.x) / (right.x - left.x)) - place.y;
    });
    const std::uint32_t start = std::uint32_t(_mesh.points.size());
    for (const Vec2 point : shape)
        _mesh.points.push_back({point, {}, {}});
    // Straight cuts keep the rectangle convex, so a fan from its first corner fills it. Four
    // corners give the triangles 0 1 2 and 0 2 3, and fewer than three give none.
    for (std::uint32_t i = 2; i < shape.size(); ++i)
        _mesh.triangles.insert(_mesh.triangles.end(), {start, start + i - 1, start + i});
}

}
