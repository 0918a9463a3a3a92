#include "ads/AdsInitializer.h"

#include "engine/device/Journal.h"
#include "services/remote_config/RemoteConfigService.h"

namespace GameFlow {

using engine::Journal;

void AdsInitializer::Construct(RemoteConfigService* remoteConfig, InGameAbTestData* inGameAbTestData) {
    _remoteConfig = remoteConfig;
    _inGameAbTestData = inGameAbTestData;
}

// Nothing about the player leaves this machine, so there is nothing to agree to.
engine::Task<> AdsInitializer::Initialize() {
    Journal::Write("ads", "Initialize");
    if (_remoteConfig && _inGameAbTestData)
        _remoteConfig->Bind(*_inGameAbTestData);
    co_return;
}

void AdsInitializer::LoadAds() {
    Journal::Write("ads", "LoadAds");
}

}
