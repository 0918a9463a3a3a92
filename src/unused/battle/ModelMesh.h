#pragma once

#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

/// The surface of a model: its drawing, and whether the model is opaque.
struct MeshMaterial {
    FIELDS(MeshMaterial, void, drawing, renderQueue, textures)

    static constexpr int Opaque = 2000;
    static constexpr int Transparent = 3000;

    DrawingName drawing;  ///< The picture that covers the model. If empty, the model has only its colours.
    int renderQueue = Transparent;
    /// More pictures. "_Lightmap" or "_AO" shows the shadows that lie on the model.
    std::map<std::string, DrawingName> textures = {};
};

/// The shape of a model: corners, and triangles between them.
struct ModelMesh {
    FIELDS(ModelMesh, void, vertices, uv, colors, triangles)

    std::vector<Vec2> vertices;
    std::vector<Vec2> uv;       ///< The position on the drawing for each corner: [0, 0] is the upper left.
    std::vector<Color> colors;  ///< A colour for each corner. If missing, the corner is white.
    std::vector<std::uint32_t> triangles;  ///< The triangles: each three indices of corners.

    /// Returns the model with its picture, and then the shadows on it, if there are any.
    std::vector<Mesh> Cover(const MeshMaterial& material) const;
};

}
