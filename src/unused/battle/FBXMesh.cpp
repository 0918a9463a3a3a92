#include "unused/battle/FBXMesh.h"

#include "engine/render/Painter.h"

namespace GameFlow {

COMPONENT(FBXMesh)

void FBXMesh::SetReferenceFBX(ModelMesh mesh) {
    _referenceFBX = std::move(mesh);
    _mesh.reset();
}

void FBXMesh::SetReferenceMaterial(const MeshMaterial& material) {
    _referenceMaterial = material;
    _mesh.reset();
}

void FBXMesh::Draw(const Brush& brush) {
    if (!_mesh)
        _mesh = BuildMesh();
    brush.painter.DrawMesh(*_mesh, brush.place, {brush.tint * color});
}

}
