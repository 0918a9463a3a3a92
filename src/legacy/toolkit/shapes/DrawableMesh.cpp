/*
 * Keeps the mesh that a subclass calculates in UpdateMesh. After Change, the next GetMesh
 * calculates it again, points it at the colour of the atlas drawing and shifts it to its anchor.
 * Draw adds scale and tint from outside, which is why neither needs a call of Change.
 */
#include "legacy/toolkit/shapes/DrawableMesh.h"

#include "engine/render/Art.h"
#include "engine/render/Painter.h"

namespace GameFlow {

COMPONENT(DrawableMesh)

void DrawableMesh::Draw(const Brush& brush) {
    // The anchor shift is already in the points, so an anchored edge lies at 0 and stays there at
    // any scale.
    brush.painter.DrawMesh(GetMesh(), brush.place * Matrix({}, 0, _scale), {brush.tint * color});
}

const Mesh& DrawableMesh::GetMesh() {
    if (!_mesh) {
        _mesh = UpdateMesh();
        CheckSpriteCollectionData(*_mesh);
        RecalculateAnchor(_mesh->points);
    }
    return *_mesh;
}

void DrawableMesh::CheckSpriteCollectionData(Mesh& mesh) const {
    if (spriteAtlasName.empty())
        return;
    const Drawing& drawing = Art::Get().GetDrawing(spriteAtlasName);
    mesh.texture = drawing.texture;
    // All points share one texture coordinate, so the shape takes a single colour from the drawing
    // and not its picture.
    for (Mesh::Point& point : mesh.points)
        point.uv = drawing.uv.GetCenter();
}

void DrawableMesh::RecalculateAnchor(std::vector<Mesh::Point>& points) const {
    Rect extent;
    for (const Mesh::Point& point : points)
        extent = Rect::Between(
            {std::min(extent.x, point.position.x), std::min(extent.y, point.position.y)},
            {std::max(extent.GetEndX(), point.position.x), std::max(extent.GetEndY(), point.position.y)});
    // A shape from y = -10 to y = 30 moves down by 30 for Top and up by 10 for Bottom.
    Vec2 shift;
    if (vertAnchor != VerticalAnchor::Center)
        shift.y = vertAnchor == VerticalAnchor::Top ? -extent.GetEndY() : -extent.y;
    if (horizAnchor != HorizontalAnchor::Center)
        shift.x = horizAnchor == HorizontalAnchor::Right ? -extent.GetEndX() : -extent.x;
    for (Mesh::Point& point : points)
        point.position += shift;
}

}
