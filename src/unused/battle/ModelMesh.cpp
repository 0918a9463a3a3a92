#include "unused/battle/ModelMesh.h"

#include "engine/render/Art.h"

namespace GameFlow {

Mesh ModelMesh::Cover(const MeshMaterial& material) const {
    Mesh mesh;
    Rect page;
    if (!material.drawing.empty()) {
        const Drawing& drawing = Art::Get().GetDrawing(material.drawing);
        mesh.texture = drawing.texture;
        page = drawing.uv;
    }
    for (std::size_t i = 0; i < vertices.size(); ++i) {
        const Vec2 share = i < uv.size() ? uv[i] : Vec2();
        mesh.points.push_back({vertices[i], Vec2{page.x, page.y} + share * page.GetSize(),
                               i < colors.size() ? colors[i] : Color()});
    }
    mesh.triangles = triangles;
    return mesh;
}

}
