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

/// Reports to analytics services what players do. All events are also written to the Journal, under
/// "analytics":
///
///     AnalyticsManager::Instance().SendEvent(AnalyticsKeys::REVIVE_USED, {{"revive_type", "gems"}});
class AnalyticsManager : public SingletonComponent<AnalyticsManager> {
    FIELDS(AnalyticsManager, SingletonComponent<AnalyticsManager>)

public:
    static constexpr const char* KeyPrefix = "TrackedEvent:";

    std::string DeviceId;  ///< A digest of the device's id: services must not learn the id itself.

    /// Adds the common parameters, like the player's money and play time, and sends the event to the given
    /// services. By default only the Journal gets it.
    void SendEvent(const std::string& eventName, AnalyticsParameters eventData,
                   AnalyticsProcessors sendTo = AnalyticsProcessors::None);
    void SendEvent(const std::string& eventName, AnalyticsProcessors sendTo = AnalyticsProcessors::None) {
        SendEvent(eventName, {}, sendTo);
    }

    /// Sends the event only once in the player's life. keyEvent is the name under which that is saved.
    void SendEventOnce(const std::string& eventName, const AnalyticsParameters& eventData,
                       const std::string& keyEvent, AnalyticsProcessors sendTo);

    /// Reports, once each, that the player has earned more than 2000, 3000 and 4000 coins in all.
    void SendEventsEarnedCoins(float totalEarnedCoins);

    // What SendEventOnce has sent. NeedToSendEvent also returns the key for MarkAsSent.
    static std::string GetPrefsKeyWithName(const std::string& eventName) { return KeyPrefix + eventName; }
    static bool NeedToSendEvent(const std::string& eventName, std::string& key);
    static void MarkAsSent(const std::string& key);

    /// Reports a step of the first match, from 1 on.
    void SendTutorialEvent(int stepIndex);

    /// Reports that the player has got or spent something other than money. The action says how, and the
    /// source where.
    void SendItemFlowEvent(const std::string& itemType, int amount, const std::string& action,
                           const std::string& category, const std::string& source);

    /// Returns the parameters that the event had last time, so that callers only set those that have changed.
    AnalyticsParameters& GetEventParameters(const std::string& eventName);
    void ClearEventParams(const std::string& eventName);

    void SetUserProperty(const std::string& propertyName, const std::string& propertyValue,
                         AnalyticsProcessors sendTo);
    void SendPendingEvents();

    /// The name of the current window in reports, like "gameflow.hangarpopup". Empty if there is none.
    static std::string GetScreenName();

    /// Shortens the value of "config" to 100 characters, because some services accept no more.
    static engine::Dictionary<std::string, std::string> ShortenConfig(
        engine::Dictionary<std::string, std::string> change);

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
    void TrackAbGroupChanged(const engine::Dictionary<std::string, std::string>& change);
    void OnPopupShow(WidgetType type, const std::string& popupName, const std::string& showReason);
    void OnPopupHide(WidgetType type, const std::string& popupName, const std::string& showReason,
                     const std::string& result);
    void SendWindow(const std::string& windowId);
    void SendPopup(const std::string& popupName, const std::string& showReason, const std::string& result);

    // The analytics services. They are null if the game runs without them, as in many tests.
    FirebaseAnalyticsServiceImplementor* _firebase = nullptr;
    AppMetricaServiceImplementor* _appMetrica = nullptr;
    AppsFlyerAnalyticsServiceImplementor* _appsFlyer = nullptr;
    RemoteConfigService* _remoteConfig = nullptr;
    Ref<UIManager> _uiManager;

    std::map<std::string, AnalyticsParameters> _cachedEventParameters;
};

}
