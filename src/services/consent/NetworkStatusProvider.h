#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Task.h"

namespace GameFlow {

NAMED_ENUM(InternetConnectionStatus, int, Unknown = 0, Connected = 1, NotConnected = 2)

/// Finds out whether the world can be reached, and not just the next wall: it asks a well-known page.
class NetworkStatusProvider {
public:
    static engine::Task<InternetConnectionStatus> CheckConnection();
    static InternetConnectionStatus GetConnectionStatus() { return _connectionStatus; }  ///< The last answer.

private:
    inline static InternetConnectionStatus _connectionStatus = InternetConnectionStatus::Unknown;
};

}
