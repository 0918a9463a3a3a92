#pragma once

#include "gameflow/loading/BaseLoadingStep.h"

namespace GameFlow {

class AdsInitializer;
class AppMetricaServiceImplementor;
class AppsFlyerAnalyticsServiceImplementor;
class FirebaseAnalyticsServiceImplementor;
class RemoteConfigService;

/// Starts all that belongs to other companies. None of them can keep the player from playing.
class IntegrationsLoadingStep : public BaseLoadingStep {
    FIELDS(IntegrationsLoadingStep, BaseLoadingStep, longestWait)

public:
    float longestWait = 0.5f;  ///< Seconds that each service has until the game starts without it.

protected:
    Task<> LoadStepInternal() override;

private:
    void Construct(AppsFlyerAnalyticsServiceImplementor& appsFlyer, AppMetricaServiceImplementor& appMetrica,
                   FirebaseAnalyticsServiceImplementor& firebase, AdsInitializer& adsInitializer,
                   RemoteConfigService& remoteConfig);
    Task<> StartAdvertising();
    void StartRemoteConfig();
    Task<> WaitFor(std::string service, Task<> start);

    AppsFlyerAnalyticsServiceImplementor* _appsFlyer = nullptr;
    AppMetricaServiceImplementor* _appMetrica = nullptr;
    FirebaseAnalyticsServiceImplementor* _firebase = nullptr;
    AdsInitializer* _adsInitializer = nullptr;
    RemoteConfigService* _remoteConfig = nullptr;
};

}
