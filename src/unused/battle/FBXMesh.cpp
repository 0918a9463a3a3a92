/*
 * Draws a model from meshes that are built when first needed and then kept. Both setters empty
 * this cache, so the next Draw builds it again through BuildMeshes, which subclasses can replace.
 */
#include "unused/battle/FBXMesh.h"

#include "engine/render/Painter.h"

namespace GameFlow {

COMPONENT(FBXMesh)

void FBXMesh::SetReferenceFBX(ModelMesh mesh) {
    _referenceFBX = std::move(mesh);
    _meshes.clear();
}

void FBXMesh::SetReferenceMaterial(const MeshMaterial& material) {
    _referenceMaterial = material;
    _meshes.clear();
}

void FBXMesh::Draw(const Brush& brush) {
    if (_meshes.empty())
        _meshes = BuildMeshes();
    for (const Mesh& mesh : _meshes)
        DrawMesh(mesh, brush);
}

void FBXMesh::DrawMesh(const Mesh& mesh, const Brush& brush) const {
    // The tint is applied while drawing, so a change of colour needs no new meshes.
    brush.painter.DrawMesh(mesh, brush.place, {brush.tint * color});
}

}
