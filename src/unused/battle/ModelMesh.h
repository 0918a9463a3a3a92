#pragma once

#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// How the surface of a model is drawn.
struct MeshMaterial {
    FIELDS(MeshMaterial, void, drawing, renderQueue)

    static constexpr int Opaque = 2000;
    static constexpr int Transparent = 3000;

    DrawingName drawing;  ///< If empty, the model has only its colours.
    int renderQueue = Transparent;
};

/// A model: corners, and triangles between them.
struct ModelMesh {
    FIELDS(ModelMesh, void, vertices, uv, colors, triangles)

    std::vector<Vec2> vertices;
    std::vector<Vec2> uv;       ///< The place on the drawing for each corner: [0, 0] is the upper left.
    std::vector<Color> colors;  ///< One for each corner. If missing, the corner is white.
    std::vector<std::uint32_t> triangles;  ///< Three indices of corners for each triangle.

    /// Returns the mesh of the model with its surface.
    Mesh Cover(const MeshMaterial& material) const;
};

}
