#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Task.h"

namespace GameFlow {

NAMED_ENUM(InternetConnectionStatus, int, Unknown = 0, Connected = 1, NotConnected = 2)

/// Checks whether the internet can be reached, by asking for a well-known page.
class NetworkStatusProvider {
public:
    static engine::Task<InternetConnectionStatus> CheckConnection();
    /// Returns whether the internet could be reached at the latest check.
    static InternetConnectionStatus GetConnectionStatus() { return _connectionStatus; }

private:
    inline static InternetConnectionStatus _connectionStatus = InternetConnectionStatus::Unknown;
};

}
