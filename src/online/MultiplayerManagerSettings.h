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

/// Says which versions of the game can play together: those with the same content version, because their
/// tanks, weapons and rules are the same. A version that is not listed can only play with itself.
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
