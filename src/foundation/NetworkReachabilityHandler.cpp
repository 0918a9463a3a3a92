/*
 * Polls the device while there is no network and raises NetworkReachabilityStatusChanged when the
 * status changes. The constructor starts polling only if the status is None, and Check ends at the
 * first other status.
 */
#include "foundation/NetworkReachabilityHandler.h"

#include "engine/core/Wait.h"
#include "engine/device/Device.h"

namespace GameFlow {

using engine::Device;
using engine::Reachability;

NetworkReachabilityHandler::NetworkReachabilityHandler() : _networkStatus(Device::Get().GetReachability()) {
    if (_networkStatus == Reachability::None)
        CheckNetworkReachability(NetworkReachabilityCheckFrequency);
}

void NetworkReachabilityHandler::SetNetworkStatus(Reachability status) {
    if (_networkStatus == status)
        return;
    // Stored before the event, so that listeners already find the new status.
    _networkStatus = status;
    NetworkReachabilityStatusChanged(status);
}

void NetworkReachabilityHandler::CheckNetworkReachability(float frequency) {
    _cancellationToken.Add(Check(frequency));
}

void NetworkReachabilityHandler::StopChecking() {
    // Leaves a fresh token behind, so that checks can be started again after the cancellation.
    std::exchange(_cancellationToken, {}).Cancel();
}

engine::Task<> NetworkReachabilityHandler::Check(float frequency) {
    while (_networkStatus == Reachability::None) {
        SetNetworkStatus(Device::Get().GetReachability());
        if (_networkStatus == Reachability::None)
            co_await engine::Seconds(frequency);
    }
}

}
