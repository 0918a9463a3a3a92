#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// Settings of analytics, read from settings/AnalyticsSettings.yaml.
struct AnalyticsSettings : AssetSingleton<AnalyticsSettings> {
    FIELDS(AnalyticsSettings, void, deviceIdSalt)

    std::string deviceIdSalt;  ///< A secret text that is mixed into the digest of the device's id.
};

}
