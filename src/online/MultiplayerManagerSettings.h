#pragma once

#include "foundation/AssetSingleton.h"

#include <string>
#include <vector>

namespace GameFlow {

struct MultiplayerContentInfo {
    FIELDS(MultiplayerContentInfo, void, applicationVersion, contentVersion)

    std::string applicationVersion;
    std::string contentVersion;
};

/// Which versions of the game can play together: those with the same tanks, weapons and rules have the same
/// content version. One that is not listed plays only with itself.
struct MultiplayerManagerSettings : AssetSingleton<MultiplayerManagerSettings> {
    FIELDS(MultiplayerManagerSettings, void, androidMultiplayerContentInfos, iosMultiplayerContentInfos)

    std::vector<MultiplayerContentInfo> androidMultiplayerContentInfos;
    std::vector<MultiplayerContentInfo> iosMultiplayerContentInfos;

    std::string GetMultiplayerContentVersion() const;
    bool HasMultiplayerContentVersion() const;

private:
    const std::string* FindContentVersion() const;
};

}
