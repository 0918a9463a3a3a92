#pragma once

#include "unused/battle/BatchedMesh.h"

namespace GameFlow {

/// Scenery that consists of many drawings and models, but never moves: it is put together once and drawn as a
/// whole.
///
///     MeshBatcher:
///         batchedSprites:
///             - {type: Sprite, drawing: tea-cup, position: [0, 40]}
///             - {type: TiledSprite, drawing: planks, dimensions: [900, 60], anchor: [0.5, 1]}
class MeshBatcher : public Drawable {
    FIELDS(MeshBatcher, Drawable, scale, batchedSprites)

public:
    Vec2 scale = {1, 1};

    /// Each lies above those before it, but opaque ones lie below all others.
    std::vector<BatchedMesh> batchedSprites;

    /// To be called when somebody has changed its parts.
    void ForceBuild();

    /// One for all parts that follow each other and share a texture.
    const std::vector<Mesh>& GetMeshes() const { return _meshes; }

    void OnCreate() override { ForceBuild(); }
    void Draw(const Brush& brush) override;

private:
    void SortBatchedSprites();
    void BuildRenderMesh();
    Matrix GetRelativeMatrix(const BatchedMesh& part) const;

    std::vector<Mesh> _meshes;
};

}
