#include "services/AnalyticsManager.h"

#include "engine/device/Store.h"

namespace GameFlow {

COMPONENT(AnalyticsManager)

void AnalyticsManager::SendEvent(const std::string& eventName, AnalyticsParameters eventData,
                                 AnalyticsProcessors sendTo) {
    Journal::Write("analytics", eventName, eventData);
    if (sendTo & AnalyticsProcessors::Firebase)
        Journal::Write("firebase", eventName, eventData);
    if (sendTo & AnalyticsProcessors::Appmetrica)
        Journal::Write("appmetrica", eventName, eventData);
    if (sendTo & AnalyticsProcessors::Appsflyer)
        Journal::Write("appsflyer", eventName, eventData);
}

void AnalyticsManager::SendEventOnce(const std::string& eventName, const AnalyticsParameters& eventData,
                                     const std::string& keyEvent, AnalyticsProcessors sendTo) {
    const std::string key = "TrackedEvent:" + keyEvent;
    if (Store::Get().GetInt(key) != 0)
        return;
    Store::Get().SetInt(key, 1);
    Store::Get().Save();
    SendEvent(eventName, eventData, sendTo);
}

void AnalyticsManager::SendItemFlowEvent(const std::string& itemType, int amount, const std::string& action,
                                         const std::string& category, const std::string& source) {
    SendEvent("item_flow",
              {{"item_id", itemType},
               {"category", category},
               {"source", source},
               {"value", amount},
               {"action", action}},
              FirebaseAndAppmetrica);
}

AnalyticsParameters& AnalyticsManager::GetEventParameters(const std::string& eventName) {
    return _cachedEventParameters[eventName];
}

void AnalyticsManager::ClearEventParams(const std::string& eventName) {
    _cachedEventParameters.erase(eventName);
}

void AnalyticsManager::SetUserProperty(const std::string& propertyName, const std::string& propertyValue,
                                       AnalyticsProcessors sendTo) {
    if (sendTo & AnalyticsProcessors::Firebase)
        Journal::Write("firebase", "SetUserProperty", {{propertyName, propertyValue}});
}

void AnalyticsManager::SendPendingEvents() {
    Journal::Write("appmetrica", "SendPendingEvents");
}

}
