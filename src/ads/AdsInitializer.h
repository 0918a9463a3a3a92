#pragma once

#include "engine/core/Task.h"

namespace GameFlow {

class RemoteConfigService;
struct InGameAbTestData;

/// Gets advertising ready while the game starts, and lets it load what may be shown later.
class AdsInitializer {
public:
    virtual ~AdsInitializer() = default;

    void Construct(RemoteConfigService* remoteConfig, InGameAbTestData* inGameAbTestData);

    virtual engine::Task<> Initialize();
    void LoadAds();

private:
    RemoteConfigService* _remoteConfig = nullptr;
    InGameAbTestData* _inGameAbTestData =
        nullptr;  // Also says where advertisements may interrupt the player.
};

}
