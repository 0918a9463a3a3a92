#pragma once

#include "unused/battle/ModelMesh.h"

namespace GameFlow {

/// The picture of the shadows on a model, which a material has under one of two names, or not at all.
class MaterialExtension {
public:
    static constexpr char LIGHTMAP_KEY[] = "_Lightmap";
    static constexpr char AO_KEY[] = "_AO";  ///< Only used if there is no lightmap.

    static bool IsAOMaterial(const MeshMaterial& material) { return material.textures.contains(AO_KEY); }

    /// Returns an empty name if the material has no shadows.
    static DrawingName GetLightmapTexture(const MeshMaterial& material);

    /// Replaces the shadows. Does nothing if the material has none.
    static void SetLightmapTexture(MeshMaterial& material, const DrawingName& texture);
};

}
