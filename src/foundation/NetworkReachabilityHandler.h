#pragma once

#include "engine/core/Event.h"
#include "engine/core/Task.h"
#include "engine/device/DeviceOptions.h"
#include "foundation/PlainManager.h"

namespace GameFlow {

/// Tells whether the device is connected to a network, such as Wi-Fi. If it isn't when the game starts,
/// checks again and again until it is. Doesn't notice when the connection is lost later.
class NetworkReachabilityHandler : public PlainManager<NetworkReachabilityHandler> {
public:
    static constexpr float NetworkReachabilityCheckFrequency = 1;  ///< Seconds between two checks.

    engine::Event<engine::Reachability> NetworkReachabilityStatusChanged;

    NetworkReachabilityHandler();

    engine::Reachability GetNetworkStatus() const { return _networkStatus; }
    void SetNetworkStatus(engine::Reachability status);

    /// Checks the network every "frequency" seconds of game time, until the device is connected.
    void CheckNetworkReachability(float frequency);
    void StopChecking();

private:
    engine::Task<> Check(float frequency);

    engine::Reachability _networkStatus;
    engine::CancelToken _cancellationToken;
};

}
