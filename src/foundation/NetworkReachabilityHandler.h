#pragma once

#include "engine/core/Event.h"
#include "engine/core/Task.h"
#include "engine/device/DeviceOptions.h"
#include "foundation/PlainManager.h"

namespace GameFlow {

/// Tells whether the device has a network. If the game started without one, this class checks for it
/// regularly until there is one. It doesn't notice when the network is lost later.
class NetworkReachabilityHandler : public PlainManager<NetworkReachabilityHandler> {
public:
    /// Seconds between two checks for a network.
    static constexpr float NetworkReachabilityCheckFrequency = 1;

    engine::Event<engine::Reachability> NetworkReachabilityStatusChanged;

    NetworkReachabilityHandler();

    engine::Reachability GetNetworkStatus() const { return _networkStatus; }
    void SetNetworkStatus(engine::Reachability status);

    /// Checks for a network at this interval, in seconds of game time, until there is one.
    void CheckNetworkReachability(float frequency);
    void StopChecking();

private:
    engine::Task<> Check(float frequency);

    engine::Reachability _networkStatus;
    engine::CancelToken _cancellationToken;
};

}
