/*
 * Builds a disc as a fan of triangles around the centre of _area, again after each change of the
 * area or the vertex count, while the bounds for a layout follow only in SetSize.
 */
#include "legacy/toolkit/shapes/CircleColoredMesh.h"

namespace GameFlow {

COMPONENT(CircleColoredMesh)

void CircleColoredMesh::SetVertexCount(int count) {
    _vertexCount = count;
    Build();
}

void CircleColoredMesh::SetSize(Vec2 size) {
    Fill({-size.x / 2, -size.y / 2, size.x, size.y});
    MeshRecalculateBounds();
}

void CircleColoredMesh::Fill(const Rect& area) {
    _area = area;
    Build();
}

void CircleColoredMesh::Build() {
    // One vertex is the centre, so 33 leave 32 for the rim. Fewer than 3 on the rim would enclose
    // no area.
    const auto count = std::uint32_t(std::max(_vertexCount - 1, 3));
    std::vector<Vec3> vertices = {Vec3::From(_area.GetCenter())};
    std::vector<std::uint32_t> triangles;
    for (std::uint32_t i = 0; i < count; ++i) {
        const Vec2 direction = Vec2{1, 0}.GetRotated(360 * float(i) / float(count));
        vertices.push_back(Vec3::From(_area.GetCenter() + direction * _area.GetSize() * 0.5f));
        // The modulo closes the fan: with 32 points on the rim, the last triangle is {0, 32, 1}.
        triangles.insert(triangles.end(), {0, i + 1, (i + 1) % count + 1});
    }
    SetMeshVertices(vertices);
    SetMeshTriangles(std::move(triangles));
}

}
