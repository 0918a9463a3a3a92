#pragma once

#include "engine/core/Task.h"
#include "services/AnalyticsParameters.h"

namespace GameFlow {

/// Tells who has led the player to the game how well that went. On this machine it only writes into the
/// Journal.
class AppsFlyerAnalyticsServiceImplementor {
public:
    virtual ~AppsFlyerAnalyticsServiceImplementor() = default;

    virtual engine::Task<> Initialize();

    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData);

    /// Whether winning that level of the story is worth an event.
    static bool NeedToSendLevelComplete(int levelNumber);
};

}
