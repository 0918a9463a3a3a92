#pragma once

#include "engine/core/Dictionary.h"
#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// The default values of all remote settings, read from settings/RemoteConfigSettings.yaml.
struct RemoteConfigSettings : AssetSingleton<RemoteConfigSettings> {
    FIELDS(RemoteConfigSettings, void, defaultGroupName, defaultTestName, enableLogs, useDefaultValues,
           minimumFetchIntervalInMilliseconds, stringTable, intValues, floatValues, boolValues,
           abGroupEventParams)

    /// A default value, and the key of the remote setting that replaces it.
    struct StringTable {
        FIELDS(StringTable, void, key, value)
        std::string key;
        std::string value;
    };

    /// Names of the parameters in the analytics report about a new test group.
    struct AbGroupEventSettings {
        FIELDS(AbGroupEventSettings, void, action, abGroupName, config)
        std::string action = "action";
        std::string abGroupName = "ab_group_name";
        std::string config = "config";
    };

    // The names of the group and the test for players who take part in no test.
    StringTable defaultGroupName = {"abGroupName", "none"};
    StringTable defaultTestName = {"abTestName", "none"};

    bool enableLogs = false;
    bool useDefaultValues = false;  ///< If true, remote settings are ignored.

    /// The shortest time between two fetches. Never read: settings are always fetched.
    unsigned long long minimumFetchIntervalInMilliseconds = 0;

    engine::Dictionary<std::string, std::string> stringTable;
    engine::Dictionary<std::string, int> intValues;
    engine::Dictionary<std::string, float> floatValues;
    engine::Dictionary<std::string, bool> boolValues;
    AbGroupEventSettings abGroupEventParams;

    /// Returns the default values of all settings as texts. Throws if a key occurs twice.
    engine::Dictionary<std::string, std::string> GetDefaultValues() const;
};

}
