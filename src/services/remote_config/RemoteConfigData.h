#pragma once

#include "services/remote_config/AbGroupData.h"

namespace GameFlow {

/// Remembers the player's group and how it plays, so that the game starts that way even without a network.
class RemoteConfigData {
public:
    static constexpr const char* DataFilePath = "RemoteConfig/RemoteConfigData.json";

    /// A new player begins in the given group. It has no values of its own, so that those of the next version
    /// of the game will count.
    void LoadData(const AbGroupData& defaultGroup);

    const AbGroupData& GetSavedAbData() const { return _savedAbData; }
    void SaveData(AbGroupData group);

private:
    AbGroupData _savedAbData;
};

}
