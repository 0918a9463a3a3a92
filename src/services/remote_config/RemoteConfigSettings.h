#pragma once

#include "foundation/AssetSingleton.h"

#include <map>
#include <string>

namespace GameFlow {

/// settings/RemoteConfigSettings.yaml: all that can be tuned from afar, and how it is until somebody does.
struct RemoteConfigSettings : AssetSingleton<RemoteConfigSettings> {
    FIELDS(RemoteConfigSettings, void, defaultGroupName, defaultTestName, enableLogs, useDefaultValues,
           minimumFetchIntervalInMilliseconds, stringTable, intValues, floatValues, boolValues,
           abGroupEventParams)

    /// A name, and the key under which another one may come.
    struct StringTable {
        FIELDS(StringTable, void, key, value)
        std::string key;
        std::string value;
    };

    /// How the report on a change of the group calls what it says.
    struct AbGroupEventSettings {
        FIELDS(AbGroupEventSettings, void, action, abGroupName, config)
        std::string action = "action";
        std::string abGroupName = "ab_group_name";
        std::string config = "config";
    };

    // The group of a test to which players belong.
    StringTable defaultGroupName = {"abGroupName", "none"};
    StringTable defaultTestName = {"abTestName", "none"};

    bool enableLogs = false;
    bool useDefaultValues = false;  ///< Does not listen to anybody.

    /// Nobody keeps to it: values are always new.
    unsigned long long minimumFetchIntervalInMilliseconds = 0;

    std::map<std::string, std::string> stringTable;
    std::map<std::string, int> intValues;
    std::map<std::string, float> floatValues;
    std::map<std::string, bool> boolValues;
    AbGroupEventSettings abGroupEventParams;

    /// All of these as texts. Throws if a name stands there twice.
    std::map<std::string, std::string> GetDefaultValues() const;
};

}
