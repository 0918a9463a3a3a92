#pragma once

#include "foundation/AssetSingleton.h"

#include <string>
#include <vector>

namespace GameFlow {

/// Which drawings are packed for which screens: settings/QJSlicingSettings.yaml.
struct QJSlicingSettings : AssetSingleton<QJSlicingSettings> {
    FIELDS(QJSlicingSettings, void, universalTextures, nonretinaOnlyTextures, retinaOnlyTextures,
           platformTextures)

    // Where the packed drawings lie: in the project, and in a game for an iPhone.
    static constexpr const char* STREAMING_ASSETS_TEXTURES_PATH = "Assets/StreamingAssets/Textures";
    static constexpr const char* IOS_TEXTURES_PATH = "Data/Raw/Textures";

    std::vector<std::string> universalTextures;
    std::vector<std::string> nonretinaOnlyTextures;
    std::vector<std::string> retinaOnlyTextures;
    std::vector<std::string> platformTextures;
};

}
