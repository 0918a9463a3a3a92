#pragma once

#include "engine/core/Task.h"
#include "services/analytics/AnalyticsParameters.h"

#include <functional>

namespace GameFlow {

class FirebaseManager;

/// Sends events to the main analytics service, which knows the player by a digest of the device's id.
class FirebaseAnalyticsServiceImplementor {
public:
    explicit FirebaseAnalyticsServiceImplementor(FirebaseManager& manager) : _manager(manager) {}

    engine::Task<> Initialize();
    bool IsInitialized() const { return _isInitialized; }

    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData);
    void SetUserProperty(const std::string& propertyName, const std::string& propertyValue);

    /// Sets the player's id in reports. Without this call, DeviceInfo provides the id.
    void SetDeviceId(const std::string& id);

    // Passed on to FirebaseManager.
    void SetCrashlyticsUserMetadata(const std::string& key, const std::string& value);
    void SetCrashlyticsUserId(const std::string& id);
    void LogException(const std::exception& exception);
    void GetToken(const std::function<void(const std::string&)>& callback);
    bool IsLoggedIn() const;
    void SignIn(const std::string& token, const std::function<void(bool)>& callback);
    void SetUserData(const std::string& data, const std::function<void(bool)>& callback);
    void GetUserData(const std::function<void(const std::string&)>& callback);

private:
    FirebaseManager& _manager;
    std::string _savedDeviceId;
    bool _isInitialized = false;
};

}
