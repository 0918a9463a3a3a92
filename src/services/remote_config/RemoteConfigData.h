#pragma once

#include "services/remote_config/AbGroupData.h"

namespace GameFlow {

/// Remembers the player's group and how it plays, so that the game starts that way even without a network.
class RemoteConfigData {
public:
    static constexpr const char* DataFilePath = "RemoteConfig/RemoteConfigData.json";

    /// The group as those say who run the game. Nothing until they were asked.
    std::optional<AbGroupData> remoteAbData;

    explicit RemoteConfigData(const std::map<std::string, std::string>& defaultValues)
        : _defaultValues(defaultValues) {}

    /// A new player begins in the group of the settings. He keeps the values that they have now, until others
    /// are fetched.
    void LoadData();

    const AbGroupData& GetSavedAbData() const { return _savedAbData; }
    const AbGroupData& GetCurrentAbData() const { return remoteAbData ? *remoteAbData : _defaultAbData; }

    bool IsNewAbGroupData() const { return !GetCurrentAbData().IsSameGroup(_savedAbData); }

    /// The new group with those of its values that the game knows and the last group did not have.
    AbGroupData GetNewAbData() const;

    /// From now on the new group is the last one.
    void SavedData();

private:
    std::string LoadDataFile() const;
    void SaveDataFile(const std::string& data) const;

    const std::map<std::string, std::string>& _defaultValues;
    AbGroupData _defaultAbData;  // As the settings of the game say.
    AbGroupData _savedAbData;
};

}
