#pragma once

#include "services/analytics/AnalyticsParameters.h"

#include <functional>
#include <memory>

namespace GameFlow {

/// A social network that advertises the game, and gets reports about the players who came that way.
class ISocialNetwork {
public:
    virtual ~ISocialNetwork() = default;
    virtual bool IsInitialized() const = 0;
    virtual void Initialize(std::function<void()> onInitialized) = 0;
    virtual void ActivateApp() = 0;
    virtual void LogAppEvent(const std::string& name, float valueToSum,
                             const AnalyticsParameters& parameters) = 0;
    virtual void LogPurchase(float amount, const std::string& currency,
                             const AnalyticsParameters& parameters) = 0;

    static std::shared_ptr<ISocialNetwork> Create();
};

}
