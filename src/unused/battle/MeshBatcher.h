#pragma once

#include "unused/battle/BatchedMesh.h"

namespace GameFlow {

/// Scenery of many pictures and models that never move. They are combined once and drawn together:
///
///     MeshBatcher:
///         batchedSprites:
///             - {type: Sprite, drawing: tea-cup, position: [0, 40]}
///             - {type: TiledSprite, drawing: planks, dimensions: [900, 60], anchor: [0.5, 1]}
class MeshBatcher : public Drawable {
    FIELDS(MeshBatcher, Drawable, scale, batchedSprites)

public:
    Vec2 scale = {1, 1};

    /// The parts of the scenery. Later parts are drawn in front of earlier ones, but opaque models are behind
    /// all other parts.
    std::vector<BatchedMesh> batchedSprites;

    /// Combines the parts again. Must be called after changes to batchedSprites.
    void ForceBuild();

    /// Returns the combined meshes. Successive parts with the same texture share one.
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
