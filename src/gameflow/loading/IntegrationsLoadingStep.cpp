#include "gameflow/loading/IntegrationsLoadingStep.h"

#include "ads/AdsInitializer.h"
#include "engine/core/Log.h"
#include "services/AppMetricaServiceImplementor.h"
#include "services/AppsFlyerAnalyticsServiceImplementor.h"
#include "services/FirebaseAnalyticsServiceImplementor.h"
#include "services/RemoteConfigService.h"

namespace GameFlow {

COMPONENT(IntegrationsLoadingStep)

void IntegrationsLoadingStep::Construct(AppsFlyerAnalyticsServiceImplementor& appsFlyer,
                                        AppMetricaServiceImplementor& appMetrica,
                                        FirebaseAnalyticsServiceImplementor& firebase,
                                        AdsInitializer& adsInitializer, RemoteConfigService& remoteConfig) {
    _appsFlyer = &appsFlyer;
    _appMetrica = &appMetrica;
    _firebase = &firebase;
    _adsInitializer = &adsInitializer;
    _remoteConfig = &remoteConfig;
}

Task<> IntegrationsLoadingStep::LoadStepInternal() {
    co_await WaitFor("Analytics", _firebase->Initialize());
    _appMetrica->SendTechnicalEvent("_start_integrations");
    StartRemoteConfig();
    co_await WaitFor("Advertising", _adsInitializer->Initialize());
    _appMetrica->SendTechnicalEvent("_finish_integrations");
    co_await WaitFor("Attribution", _appsFlyer->Initialize());
}

// Each callback counts once, however often the service calls.
void IntegrationsLoadingStep::StartRemoteConfig() {
    const auto reportOnce = [this](Event<>& callback, std::string step) {
        callback.Add(this, [this, &callback, step = std::move(step)] {
            const std::string sent = step;
            callback.RemoveAll(this);
            _appMetrica->SendFirebaseTechnicalEvent("firebase_technical", sent);
            _appMetrica->SendTechnicalEvent(sent);
        });
    };
    reportOnce(_remoteConfig->firebaseStartInitialCallback, "_firebase_config_init_start");
    reportOnce(_remoteConfig->firebaseFinishInitialCallback, "_firebase_config_init_finish");
    reportOnce(_remoteConfig->firebaseRemoteConfigsDataFetched, "_firebase_config_fetched");
    _remoteConfig->InitializeFireBase();
}

Task<> IntegrationsLoadingStep::WaitFor(std::string service, Task<> start) {
    const double end = Time::RealNow() + longestWait;
    co_await Until([&] { return start.IsFinished() || Time::RealNow() >= end; });
    if (!start.IsFinished()) {
        Log::Error(service + " does not answer. The game starts without it");
        co_return;
    }
    try {
        co_await start;
    } catch (...) {
        Log::CurrentException(service + " failed to start");
    }
}

}
