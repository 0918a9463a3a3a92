/*
 * Gives the rest of the game one entry to the FirebaseManager for events, crash reports, sign-in
 * and user data. Nearly all methods pass their arguments straight on; the exception is the
 * device's id, which is kept here until Initialize has finished the manager's own start.
 */
#include "services/analytics/FirebaseAnalyticsServiceImplementor.h"

#include "services/analytics/firebase/FirebaseManager.h"
#include "services/platform/DeviceInfo.h"

namespace GameFlow {

// Consent is set before the manager starts. The flag must be set before SetDeviceId is called,
// which otherwise would only remember the id. An id that was already set is kept, and the device
// is asked only if there is none.
engine::Task<> FirebaseAnalyticsServiceImplementor::Initialize() {
    _manager.SetUserConsent(true);
    co_await _manager.Initialize();
    _isInitialized = true;
    if (_savedDeviceId.empty())
        _savedDeviceId = co_await DeviceInfo::RequestDeviceIdAsync();
    SetDeviceId(_savedDeviceId);
    _manager.GetToken();
}

// Doesn't check whether Initialize has finished, unlike SetDeviceId.
void FirebaseAnalyticsServiceImplementor::SendEvent(const std::string& eventName,
                                                    const AnalyticsParameters& eventData) {
    _manager.LogEvent(eventName, eventData);
}

void FirebaseAnalyticsServiceImplementor::SetUserProperty(const std::string& propertyName,
                                                          const std::string& propertyValue) {
    _manager.SetUserProperty(propertyName, propertyValue);
}

// May be called early: the id is then only stored, and Initialize hands it to the manager later.
void FirebaseAnalyticsServiceImplementor::SetDeviceId(const std::string& id) {
    _savedDeviceId = id;
    if (_isInitialized)
        _manager.SetUserId(id);
}

void FirebaseAnalyticsServiceImplementor::SetCrashlyticsUserMetadata(const std::string& key,
                                                                     const std::string& value) {
    _manager.SetCrashlyticsUserMetadata(key, value);
}

// Separate from SetDeviceId, which doesn't set the id for crash reports. Callers who want the same
// id in both must set both.
void FirebaseAnalyticsServiceImplementor::SetCrashlyticsUserId(const std::string& id) {
    _manager.SetCrashlyticsUserId(id);
}

void FirebaseAnalyticsServiceImplementor::LogException(const std::exception& exception) {
    _manager.LogException(exception);
}

// The token reaches the caller only through the callback. Initialize asks the manager directly,
// without one.
void FirebaseAnalyticsServiceImplementor::GetToken(const std::function<void(const std::string&)>& callback) {
    _manager.GetToken(callback);
}

bool FirebaseAnalyticsServiceImplementor::IsLoggedIn() const {
    return _manager.IsLoggedIn();
}

void FirebaseAnalyticsServiceImplementor::SignIn(const std::string& token,
                                                 const std::function<void(bool)>& callback) {
    _manager.SignIn(token, callback);
}

void FirebaseAnalyticsServiceImplementor::SetUserData(const std::string& data,
                                                      const std::function<void(bool)>& callback) {
    _manager.SetUserData(data, callback);
}

// Returns nothing itself, so code that needs the data has to continue in the callback.
void FirebaseAnalyticsServiceImplementor::GetUserData(
    const std::function<void(const std::string&)>& callback) {
    _manager.GetUserData(callback);
}

}
