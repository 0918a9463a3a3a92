/*
 * Draws a rectangle from a mesh that is kept between frames. Changes of its area, scale or offset
 * through the methods drop _mesh, and the next Draw that can be seen gets a new one from
 * UpdateMesh, which subclasses may override, and lays the pattern on it. The colour is only
 * applied while drawing, so a new tint keeps the mesh.
 */
#include "legacy/toolkit/shapes/ColorQuad.h"

#include "engine/render/Art.h"
#include "engine/render/Painter.h"
#include "legacy/toolkit/shapes/GridMesh.h"

namespace GameFlow {

COMPONENT(ColorQuad)

void ColorQuad::SetAnchor(AnchorEnum anchor) {
    _anchor = anchor;
    _mesh.reset();
}

void ColorQuad::SetSize(Vec2 size) {
    _size = size;
    _mesh.reset();
    AnnounceSize();
}

void ColorQuad::SetScale(Vec2 scale) {
    _scale = scale;
    GetTransform().SetScale(Vec3::From(scale * sizeMultiplier, GetTransform().GetScale().z));
    // The scale is also part of the texture coordinates, so changing the transform alone would
    // stretch the pattern instead of repeating it.
    _mesh.reset();
}

void ColorQuad::SetOffset(Vec2 offset) {
    _offset = offset;
    _mesh.reset();
}

void ColorQuad::Fill(const Rect& area) {
    _filledArea = area;
    _mesh.reset();
}

Rect ColorQuad::GetArea() const {
    // A rectangle received through Fill takes precedence over size and anchor from then on.
    if (_filledArea)
        return *_filledArea;
    // UpperCenter is 7, which gives column 1 and row 2: the area starts half a width to the left
    // of the object and a full height below it.
    const int column = int(_anchor) % 3;
    const int row = int(_anchor) / 3;
    return {-_size.x * float(column) / 2, -_size.y * float(row) / 2, _size.x, _size.y};
}

bool ColorQuad::CanBeSeen() const {
    const Vec2 scale = _scale * sizeMultiplier;
    return float(color.alpha) > 0.01f * 255 && scale.x > 0.01f && scale.y > 0.01f;
}

void ColorQuad::Draw(const Brush& brush) {
    if (!CanBeSeen())
        return;
    if (!_mesh) {
        _mesh = UpdateMesh(GetArea());
        if (!drawing.empty())
            LayDrawing(*_mesh);
    }
    brush.painter.DrawMesh(*_mesh, brush.place, {brush.tint * color});
}

void ColorQuad::LayDrawing(Mesh& mesh) const {
    mesh.texture = Art::Get().GetDrawing(drawing).texture;
    const Rect area = GetArea();
    for (Mesh::Point& point : mesh.points) {
        const Vec2 share{(point.position.x - area.x) / area.width, (point.position.y - area.y) / area.height};
        // With a scale of 3 and no offset, the coordinates run from 0 to 3, so the pattern appears
        // three times.
        const Vec2 place = share * _scale * sizeMultiplier + _offset;
        point.uv = {place.x, 1 - place.y};  // Drawings are measured from their upper edge.
    }
}

Mesh ColorQuad::UpdateMesh(const Rect& area) const {
    return MakeGridMesh(
        {area.x, area.GetEndX()}, {area.y, area.GetEndY()},
        [](float x, float y) {
            return Mesh::Point{{x, y}, {}, {}};
        });
}

}
