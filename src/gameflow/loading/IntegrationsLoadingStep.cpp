/*
 * Brings up analytics, remote settings, advertising and attribution in that order, and reports the
 * stages to analytics. Analytics and attribution go through WaitFor, which limits the wait and
 * catches their errors. Advertising is awaited to its end, with its errors caught as well. The
 * remote settings are started but not awaited: their progress arrives later through callbacks.
 */
#include "gameflow/loading/IntegrationsLoadingStep.h"

#include "ads/AdsInitializer.h"
#include "engine/core/Log.h"
#include "services/analytics/AnalyticsEvents.h"
#include "services/analytics/AppMetricaServiceImplementor.h"
#include "services/analytics/AppsFlyerAnalyticsServiceImplementor.h"
#include "services/analytics/FirebaseAnalyticsServiceImplementor.h"
#include "services/remote_config/RemoteConfigService.h"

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
    _appMetrica->SendTechnicalEvent(AnalyticsEvents::StartIntegrations);
    StartRemoteConfig();
    co_await StartAdvertising();
    _appMetrica->SendTechnicalEvent(AnalyticsEvents::FinishIntegrations);
    // Comes after FinishIntegrations, so the wait for attribution doesn't count in the span
    // between the two events.
    co_await WaitFor("Attribution", _appsFlyer->Initialize());
}

// There is no time limit: AdsInitializer has its own, and may have to wait for the player's consent.
Task<> IntegrationsLoadingStep::StartAdvertising() {
    try {
        // Caught here and not in LoadStep, because an exception that left this method would skip
        // the FinishIntegrations event and attribution.
        co_await _adsInitializer->Initialize();
    } catch (...) {
        Log::CurrentException("Advertising failed to start");
    }
}

// Starts to load the remote settings. Reports each stage of this to analytics, but only once.
void IntegrationsLoadingStep::StartRemoteConfig() {
    // The step name is moved into the handler, because the handler can run long after this method
    // has returned.
    const auto reportOnce = [this](Event<>& callback, std::string step) {
        callback.Add(this, [this, &callback, step = std::move(step)] {
            callback.RemoveAll(this);
            _appMetrica->SendFirebaseTechnicalEvent(AnalyticsEvents::TechnicalFirebaseEvent, step);
            _appMetrica->SendTechnicalEvent(step);
        });
    };
    // The handlers are added before the two calls below, so that a stage reported during those
    // calls isn't missed.
    reportOnce(_remoteConfig->firebaseStartInitialCallback, AnalyticsEvents::FirebaseConfigInitStart);
    reportOnce(_remoteConfig->firebaseFinishInitialCallback, AnalyticsEvents::FirebaseConfigInitFinish);
    reportOnce(_remoteConfig->firebaseRemoteConfigsDataFetched, AnalyticsEvents::FirebaseConfigFetched);
    _remoteConfig->Initialize();
    _remoteConfig->InitializeFireBase();
}

// Returns normally whether the service starts, fails or takes too long, so LoadStepInternal goes
// on with the next service.
Task<> IntegrationsLoadingStep::WaitFor(std::string service, Task<> start) {
    // Measured in real time. With longestWait at 0.5 and a start at 10.0 seconds, the first check
    // at 10.5 or later gives up.
    const double end = Time::RealNow() + longestWait;
    co_await Until([&] { return start.IsFinished() || Time::RealNow() >= end; });
    if (!start.IsFinished()) {
        Log::Error(service + " does not answer. The game starts without it");
        co_return;
    }
    try {
        // The task has finished, so this doesn't wait. It brings out an exception from the start,
        // which would otherwise go unnoticed.
        co_await start;
    } catch (...) {
        Log::CurrentException(service + " failed to start");
    }
}

}
