#pragma once

#include "engine/device/Journal.h"
#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "services/AnalyticsProcessors.h"

namespace GameFlow {

/// Whole numbers, numbers and texts by name.
using AnalyticsParameters = Journal::Arguments;

/// Tells outside services what players do. Here nobody listens, so all events end up in the Journal:
///
///     AnalyticsManager::Instance().SendEvent("daily_gift_claimed", {{"number", 3}}, FirebaseAndAppmetrica);
class AnalyticsManager : public SingletonComponent<AnalyticsManager> {
    FIELDS(AnalyticsManager, SingletonComponent<AnalyticsManager>)

public:
    std::string DeviceId;

    /// Adds what is known of the player to the parameters.
    void SendEvent(const std::string& eventName, AnalyticsParameters eventData,
                   AnalyticsProcessors sendTo = AnalyticsProcessors::None);
    void SendEvent(const std::string& eventName, AnalyticsProcessors sendTo = AnalyticsProcessors::None) {
        SendEvent(eventName, {}, sendTo);
    }

    /// Only the first time in the player's life.
    void SendEventOnce(const std::string& eventName, const AnalyticsParameters& eventData,
                       const std::string& keyEvent, AnalyticsProcessors sendTo);

    /// The player has got or spent something that is no money: what, how many, how, of which kind and where.
    void SendItemFlowEvent(const std::string& itemType, int amount, const std::string& action,
                           const std::string& category, const std::string& source);

    /// The parameters of an event as they were last time: who sends it again sets only what is new.
    AnalyticsParameters& GetEventParameters(const std::string& eventName);
    void ClearEventParams(const std::string& eventName);

    void SetUserProperty(const std::string& propertyName, const std::string& propertyValue,
                         AnalyticsProcessors sendTo);
    void SendPendingEvents();

private:
    std::map<std::string, AnalyticsParameters> _cachedEventParameters;
};

}
