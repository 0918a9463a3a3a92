#pragma once

#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// What a model is covered with.
struct MeshMaterial {
    FIELDS(MeshMaterial, void, drawing, renderQueue)

    static constexpr int Opaque = 2000;
    static constexpr int Transparent = 3000;

    DrawingName drawing;  ///< Plain colour without one.
    int renderQueue = Transparent;
};

/// A shape that somebody has modelled: corners, and triangles between them.
struct ModelMesh {
    FIELDS(ModelMesh, void, vertices, uv, colors, triangles)

    std::vector<Vec2> vertices;
    std::vector<Vec2> uv;       ///< For each corner the place on the drawing: [0, 0] is its upper left.
    std::vector<Color> colors;  ///< For each corner; white without any.
    std::vector<std::uint32_t> triangles;  ///< Three corners for each.

    /// Ready to be drawn.
    Mesh Cover(const MeshMaterial& material) const;
};

}
