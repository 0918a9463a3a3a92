/*
 * Reads and replaces the shadow picture of a material; both methods find it through FindShadows,
 * so they agree on which key is in use.
 */
#include "unused/extensions/MaterialExtension.h"

namespace GameFlow {

namespace {

// auto& serves const and non-const maps alike; SetLightmapTexture needs the non-const iterator to
// write through it.
auto FindShadows(auto& textures) {
    const auto lightmap = textures.find(MaterialExtension::LIGHTMAP_KEY);
    return lightmap == textures.end() ? textures.find(MaterialExtension::AO_KEY) : lightmap;
}

}

DrawingName MaterialExtension::GetLightmapTexture(const MeshMaterial& material) {
    const auto shadows = FindShadows(material.textures);
    return shadows == material.textures.end() ? DrawingName() : shadows->second;
}

void MaterialExtension::SetLightmapTexture(MeshMaterial& material, const DrawingName& texture) {
    const auto shadows = FindShadows(material.textures);
    if (shadows != material.textures.end())
        shadows->second = texture;
}

}
