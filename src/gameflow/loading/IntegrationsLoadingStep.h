#pragma once

#include "gameflow/loading/BaseLoadingStep.h"

namespace GameFlow {

class AdsInitializer;
class AppMetricaServiceImplementor;
class AppsFlyerAnalyticsServiceImplementor;
class FirebaseAnalyticsServiceImplementor;
class RemoteConfigService;

/// Starts the services of other companies. If one of them fails or is too slow, the game starts without it.
class IntegrationsLoadingStep : public BaseLoadingStep {
    FIELDS(IntegrationsLoadingStep, BaseLoadingStep, longestWait)

public:
    float longestWait = 0.5f;  ///< The most seconds to wait for each service except advertising.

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
