#pragma once

#include "foundation/AssetSingleton.h"

#include <string>
#include <vector>

namespace GameFlow {

/// Lists which drawings are packed for which screens. The game has no settings/QJSlicingSettings.yaml yet.
struct QJSlicingSettings : AssetSingleton<QJSlicingSettings> {
    FIELDS(QJSlicingSettings, void, universalTextures, nonretinaOnlyTextures, retinaOnlyTextures,
           platformTextures)

    // The folders of the packed drawings in the project and on an iPhone.
    static constexpr const char* STREAMING_ASSETS_TEXTURES_PATH = "Assets/StreamingAssets/Textures";
    static constexpr const char* IOS_TEXTURES_PATH = "Data/Raw/Textures";

    std::vector<std::string> universalTextures;
    std::vector<std::string> nonretinaOnlyTextures;
    std::vector<std::string> retinaOnlyTextures;
    std::vector<std::string> platformTextures;
};

}
