#include "legacy/toolkit/shapes/CircleColoredMesh.h"

namespace GameFlow {

COMPONENT(CircleColoredMesh)

Mesh CircleColoredMesh::UpdateMesh(const Rect& area) const {
    const auto count = std::uint32_t(std::max(vertexCount - 1, 3));
    Mesh mesh;
    mesh.points.push_back({area.GetCenter(), {}, {}});
    for (std::uint32_t i = 0; i < count; ++i) {
        const Vec2 direction = Vec2{1, 0}.GetRotated(360 * float(i) / float(count));
        mesh.points.push_back({area.GetCenter() + direction * area.GetSize() * 0.5f, {}, {}});
        mesh.triangles.insert(mesh.triangles.end(), {0, i + 1, (i + 1) % count + 1});
    }
    return mesh;
}

}
