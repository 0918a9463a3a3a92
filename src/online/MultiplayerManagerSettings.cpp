#include "online/MultiplayerManagerSettings.h"

#include "services/platform/ApplicationVersionComparator.h"

#include <algorithm>

namespace GameFlow {

const std::string* MultiplayerManagerSettings::FindContentVersion() const {
    const auto found = std::ranges::find(androidMultiplayerContentInfos,
                                         ApplicationVersionComparator::GetCurrentAppVersion(),
                                         &MultiplayerContentInfo::applicationVersion);
    return found == androidMultiplayerContentInfos.end() ? nullptr : &found->contentVersion;
}

std::string MultiplayerManagerSettings::GetMultiplayerContentVersion() const {
    const std::string* listed = FindContentVersion();
    return listed ? *listed : ApplicationVersionComparator::GetCurrentAppVersion();
}

bool MultiplayerManagerSettings::HasMultiplayerContentVersion() const {
    return FindContentVersion();
}

}
