/*
 * Turns a model into one mesh with its picture and, if the material has shadows, a second mesh of
 * the same shape with those. Corners without a texture position or colour get default values.
 */
#include "unused/battle/ModelMesh.h"

#include "engine/render/Art.h"
#include "unused/extensions/MaterialExtension.h"

namespace GameFlow {

namespace {

Mesh CoverWith(const DrawingName& name, const ModelMesh& model) {
    Mesh mesh;
    Rect page;
    if (!name.empty()) {
        const Drawing& drawing = Art::Get().GetDrawing(name);
        mesh.texture = drawing.texture;
        page = drawing.uv;
    }
    for (std::size_t i = 0; i < model.vertices.size(); ++i) {
        const Vec2 share = i < model.uv.size() ? model.uv[i] : Vec2();
        // Converts a position on the drawing to one on the texture. If the drawing covers 0.2 to
        // 0.6 of it, a share of 0.5 becomes 0.4.
        mesh.points.push_back({model.vertices[i], Vec2{page.x, page.y} + share * page.GetSize(),
                               i < model.colors.size() ? model.colors[i] : Color()});
    }
    mesh.triangles = model.triangles;
    return mesh;
}

}

std::vector<Mesh> ModelMesh::Cover(const MeshMaterial& material) const {
    std::vector<Mesh> meshes = {CoverWith(material.drawing, *this)};
    const DrawingName shadows = MaterialExtension::GetLightmapTexture(material);
    if (!shadows.empty())
        meshes.push_back(CoverWith(shadows, *this));
    return meshes;
}

}
