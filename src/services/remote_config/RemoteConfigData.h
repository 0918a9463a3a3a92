#pragma once

#include "services/remote_config/AbGroupData.h"

namespace GameFlow {

/// Saves the player's test group and its settings, so that the game starts with them even without a network.
class RemoteConfigData {
public:
    static constexpr const char* DataFilePath = "RemoteConfig/RemoteConfigData.json";

    /// The test group that was fetched most recently. Empty until the first one is fetched.
    std::optional<AbGroupData> remoteAbData;

    explicit RemoteConfigData(const engine::Dictionary<std::string, std::string>& defaultValues)
        : _defaultValues(defaultValues) {}

    /// Reads the saved test group. A new player gets the default group with the current default settings.
    void LoadData();

    const AbGroupData& GetSavedAbData() const { return _savedAbData; }
    const AbGroupData& GetCurrentAbData() const { return remoteAbData ? *remoteAbData : _defaultAbData; }

    bool IsNewAbGroupData() const { return !GetCurrentAbData().IsSameGroup(_savedAbData); }

    /// The current test group, with only those settings that differ from the saved ones. Settings without a
    /// default value are left out.
    AbGroupData GetNewAbData() const;

    /// Saves the current test group.
    void SavedData();

private:
    std::string LoadDataFile() const;
    void SaveDataFile(const std::string& data) const;

    const engine::Dictionary<std::string, std::string>& _defaultValues;
    AbGroupData _defaultAbData;  // The default test group, which RemoteConfigSettings.yaml names.
    AbGroupData _savedAbData;
};

}
