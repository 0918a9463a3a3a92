/*
 * Lets the game start attribution and report events and advertising revenue without knowing the
 * implementation, which Create returns as a shared pointer.
 */
#pragma once

#include "engine/core/Dictionary.h"
#include "engine/core/Task.h"

#include <memory>
#include <string>

namespace GameFlow {

/// The attribution service: a company that knows which advertisement brought a player.
class IAttribution {
public:
    using Texts = engine::Dictionary<std::string, std::string>;

    virtual ~IAttribution() = default;
    virtual engine::Task<> Start(const std::string& appId, const std::string& devKey) = 0;
    // The values are texts, so callers must turn numbers into texts first.
    virtual void SendEvent(const std::string& name, const Texts& values) = 0;
    virtual void LogAdRevenue(const std::string& network, double revenue, const std::string& currency,
                              const Texts& more) = 0;

    static std::shared_ptr<IAttribution> Create();
};

}
