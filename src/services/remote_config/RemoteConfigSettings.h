#pragma once

#include "foundation/AssetSingleton.h"

#include <map>
#include <string>

namespace GameFlow {

/// settings/RemoteConfigSettings.yaml.
struct RemoteConfigSettings : AssetSingleton<RemoteConfigSettings> {
    FIELDS(RemoteConfigSettings, void, stringTable)

    std::map<std::string, std::string> stringTable;
};

}
