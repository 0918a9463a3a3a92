#pragma once

#include "engine/core/Event.h"
#include "engine/core/Task.h"
#include "engine/device/DeviceOptions.h"
#include "foundation/PlainManager.h"

namespace GameFlow {

/// Knows whether other machines can be reached. A game that started without a network looks for one until it
/// comes; after that nobody looks any more.
class NetworkReachabilityHandler : public PlainManager<NetworkReachabilityHandler> {
public:
    static constexpr float NetworkReachabilityCheckFrequency = 1;  ///< Seconds between two looks.

    engine::Event<engine::Reachability> NetworkReachabilityStatusChanged;

    NetworkReachabilityHandler();

    engine::Reachability GetNetworkStatus() const { return _networkStatus; }
    void SetNetworkStatus(engine::Reachability status);

    /// Looks every so many seconds of game time until there is a network.
    void CheckNetworkReachability(float frequency);
    void StopChecking();

private:
    engine::Task<> Check(float frequency);

    engine::Reachability _networkStatus;
    engine::CancelToken _cancellationToken;
};

}
