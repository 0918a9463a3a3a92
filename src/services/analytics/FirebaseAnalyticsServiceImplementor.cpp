#include "services/analytics/FirebaseAnalyticsServiceImplementor.h"

#include "engine/core/Log.h"
#include "services/platform/DeviceInfo.h"

namespace GameFlow {

// What is missing may come later, so reports are sent all the same.
engine::Task<> FirebaseAnalyticsServiceImplementor::Initialize() {
    _backend.SetCollectionEnabled(true);
    const bool hasDependencies = co_await _backend.CheckDependencies();
    if (!hasDependencies)
        engine::Log::Error("Could not resolve all dependencies of the analytics");
    _backend.SetUserId(co_await DeviceInfo::RequestDeviceIdAsync());
}

}
