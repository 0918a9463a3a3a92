/*
 * Holds a mesh that its users fill step by step. The vertices come first, since they decide how
 * many points can take colours and texture coordinates, and Draw does nothing until there are
 * triangles. New vertices leave the bounds as they were, so a layout hears of another size only
 * through SetMeshBounds or MeshRecalculateBounds.
 */
#include "legacy/toolkit/shapes/SpriteBaseMesh.h"

#include "engine/render/Painter.h"

namespace GameFlow {

COMPONENT(SpriteBaseMesh)

std::vector<Vec3> SpriteBaseMesh::GetMeshVertices() const {
    std::vector<Vec3> vertices;
    for (const Mesh::Point& point : _mesh.points)
        vertices.push_back(Vec3::From(point.position));
    return vertices;
}

void SpriteBaseMesh::SetMeshVertices(const std::vector<Vec3>& vertices) {
    // Points that remain keep their colour and texture coordinates, so moving vertices doesn't
    // require setting these again.
    _mesh.points.resize(vertices.size());
    for (std::size_t i = 0; i < vertices.size(); ++i)
        _mesh.points[i].position = vertices[i].GetFlat();
}

void SpriteBaseMesh::SetMeshColors32(const std::vector<Color>& colors) {
    // Surplus colours are ignored, and points beyond the end of the list keep the colour they
    // have.
    for (std::size_t i = 0; i < std::min(colors.size(), _mesh.points.size()); ++i)
        _mesh.points[i].color = colors[i];
}

void SpriteBaseMesh::SetMeshUV(const std::vector<Vec2>& uv) {
    for (std::size_t i = 0; i < std::min(uv.size(), _mesh.points.size()); ++i)
        _mesh.points[i].uv = uv[i];
}

void SpriteBaseMesh::SetMeshBounds(const Rect& bounds) {
    _bounds = bounds;
    AnnounceSize();
}

void SpriteBaseMesh::MeshRecalculateBounds() {
    if (_mesh.points.empty())
        return SetMeshBounds({});
    // Starts from a vertex, not from the origin: vertices from x = 5 to x = 8 give a width of 3,
    // not 8. This needs at least one point, hence the check above.
    Vec2 lowest = _mesh.points.front().position;
    Vec2 highest = lowest;
    for (const Mesh::Point& point : _mesh.points) {
        lowest = {std::min(lowest.x, point.position.x), std::min(lowest.y, point.position.y)};
        highest = {std::max(highest.x, point.position.x), std::max(highest.y, point.position.y)};
    }
    SetMeshBounds(Rect::Between(lowest, highest));
}

void SpriteBaseMesh::Draw(const Brush& brush) {
    if (!_mesh.triangles.empty())
        brush.painter.DrawMesh(_mesh, brush.place, {brush.tint * color});
}

}
