#include "services/analytics/FirebaseAnalyticsServiceImplementor.h"

#include "services/analytics/firebase/FirebaseManager.h"
#include "services/platform/DeviceInfo.h"

namespace GameFlow {

engine::Task<> FirebaseAnalyticsServiceImplementor::Initialize() {
    _manager.SetUserConsent(true);
    co_await _manager.Initialize();
    _isInitialized = true;
    if (_savedDeviceId.empty())
        _savedDeviceId = co_await DeviceInfo::RequestDeviceIdAsync();
    SetDeviceId(_savedDeviceId);
    _manager.GetToken();
}

void FirebaseAnalyticsServiceImplementor::SendEvent(const std::string& eventName,
                                                    const AnalyticsParameters& eventData) {
    _manager.LogEvent(eventName, eventData);
}

void FirebaseAnalyticsServiceImplementor::SetUserProperty(const std::string& propertyName,
                                                          const std::string& propertyValue) {
    _manager.SetUserProperty(propertyName, propertyValue);
}

void FirebaseAnalyticsServiceImplementor::SetDeviceId(const std::string& id) {
    _savedDeviceId = id;
    if (_isInitialized)
        _manager.SetUserId(id);
}

}
