#pragma once

#include "engine/core/Task.h"
#include "services/analytics/AnalyticsParameters.h"

namespace GameFlow {

class FirebaseManager;

/// The main service for analytics. It knows players by a digest of the id of their phone. Its other parts, as
/// for crashes, are asked through the manager.
class FirebaseAnalyticsServiceImplementor {
public:
    explicit FirebaseAnalyticsServiceImplementor(FirebaseManager& manager) : _manager(manager) {}

    engine::Task<> Initialize();
    bool IsInitialized() const { return _isInitialized; }

    FirebaseManager& GetManager() const { return _manager; }

    void SendEvent(const std::string& eventName, const AnalyticsParameters& eventData);
    void SetUserProperty(const std::string& propertyName, const std::string& propertyValue);

    /// Otherwise it is the id that DeviceInfo gives.
    void SetDeviceId(const std::string& id);

private:
    FirebaseManager& _manager;
    std::string _savedDeviceId;
    bool _isInitialized = false;
};

}
