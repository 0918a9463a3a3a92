#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "foundation/windows/WidgetType.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsParameters.h"
#include "services/analytics/AnalyticsProcessors.h"

namespace GameFlow {

class AppMetricaServiceImplementor;
class AppsFlyerAnalyticsServiceImplementor;
class FirebaseAnalyticsServiceImplementor;
class RemoteConfigService;
class UIManager;

/// Tells outside services what players do. All events also stand in the Journal, under "analytics":
///
///     AnalyticsManager::Instance().SendEvent(AnalyticsKeys::REVIVE_USED, {{"revive_type", "gems"}});
class AnalyticsManager : public SingletonComponent<AnalyticsManager> {
    FIELDS(AnalyticsManager, SingletonComponent<AnalyticsManager>)

public:
    static constexpr const char* KeyPrefix = "TrackedEvent:";

    std::string DeviceId;  ///< A digest: services cannot find the phone by it.

    /// Adds what is known of the player to the parameters.
    void SendEvent(const std::string& eventName, AnalyticsParameters eventData,
                   AnalyticsProcessors sendTo = AnalyticsProcessors::None);
    void SendEvent(const std::string& eventName, AnalyticsProcessors sendTo = AnalyticsProcessors::None) {
        SendEvent(eventName, {}, sendTo);
    }

    /// Only the first time in the player's life.
    void SendEventOnce(const std::string& eventName, const AnalyticsParameters& eventData,
                       const std::string& keyEvent, AnalyticsProcessors sendTo);

    /// How many coins the player has ever earned. Some sums are worth an event.
    void SendEventsEarnedCoins(float totalEarnedCoins);

    // For those who send something once by themselves.
    static std::string GetPrefsKeyWithName(const std::string& eventName) { return KeyPrefix + eventName; }
    static bool NeedToSendEvent(const std::string& eventName, std::string& key);
    static void MarkAsSent(const std::string& key);

    /// A step of the first match, from 1 on.
    void SendTutorialEvent(int stepIndex);

    /// The player has got or spent something that is no money: what, how many, how, of which kind and where.
    void SendItemFlowEvent(const std::string& itemType, int amount, const std::string& action,
                           const std::string& category, const std::string& source);

    /// The parameters of an event as they were last time: who sends it again sets only what is new.
    AnalyticsParameters& GetEventParameters(const std::string& eventName);
    void ClearEventParams(const std::string& eventName);

    void SetUserProperty(const std::string& propertyName, const std::string& propertyValue,
                         AnalyticsProcessors sendTo);
    void SendPendingEvents();

    /// How reports call the window that the player sees, like "gameflow.hangarpopup".
    static std::string GetScreenName();

    /// Some services take no more than the beginning of the value "config".
    static std::map<std::string, std::string> ShortenConfig(std::map<std::string, std::string> change);

    void OnCreate() override;
    void OnStart() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void Construct(FirebaseAnalyticsServiceImplementor* firebase, AppMetricaServiceImplementor* appMetrica,
                   AppsFlyerAnalyticsServiceImplementor* appsFlyer, RemoteConfigService* remoteConfig,
                   UIManager* uiManager);

    void SetActualProperties();
    void AddCommonParameters(AnalyticsParameters& eventData) const;
    void SendTechData();
    void TrackAbGroupChanged(const std::map<std::string, std::string>& change);
    void OnPopupShow(WidgetType type, const std::string& popupName, const std::string& showReason);
    void OnPopupHide(WidgetType type, const std::string& popupName, const std::string& showReason,
                     const std::string& result);
    void SendWindow(const std::string& windowId);
    void SendPopup(const std::string& popupName, const std::string& showReason, const std::string& result);

    // Null where nobody has started them.
    FirebaseAnalyticsServiceImplementor* _firebase = nullptr;
    AppMetricaServiceImplementor* _appMetrica = nullptr;
    AppsFlyerAnalyticsServiceImplementor* _appsFlyer = nullptr;
    RemoteConfigService* _remoteConfig = nullptr;
    Ref<UIManager> _uiManager;

    std::map<std::string, AnalyticsParameters> _cachedEventParameters;
};

}
