#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// settings/AnalyticsSettings.yaml.
struct AnalyticsSettings : AssetSingleton<AnalyticsSettings> {
    FIELDS(AnalyticsSettings, void, deviceIdSalt)

    std::string deviceIdSalt;
};

}
