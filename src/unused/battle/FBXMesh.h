#pragma once

#include "unused/battle/ModelMesh.h"

namespace GameFlow {

class FBXMesh : public Drawable {
    FIELDS(FBXMesh, Drawable, _referenceFBX, _referenceMaterial)

public:
    const ModelMesh& GetReferenceFBX() const { return _referenceFBX; }
    void SetReferenceFBX(ModelMesh mesh);
    const MeshMaterial& GetReferenceMaterial() const { return _referenceMaterial; }
    void SetReferenceMaterial(const MeshMaterial& material);

    void Draw(const Brush& brush) override;

protected:
    /// Returns the model and the shadows on it.
    virtual std::vector<Mesh> BuildMeshes() const { return _referenceFBX.Cover(_referenceMaterial); }

    virtual void DrawMesh(const Mesh& mesh, const Brush& brush) const;

private:
    ModelMesh _referenceFBX;
    MeshMaterial _referenceMaterial;
    std::vector<Mesh> _meshes;  // Made when the model is drawn for the first time.
};

}
