#pragma once

#include "engine/core/Event.h"
#include "services/analytics/firebase/FirebaseModules.h"

#include <memory>
#include <vector>

namespace GameFlow {

class IAnalyticsBackend;

/// Starts all parts of the main service for analytics, and finds the one for each request.
class FirebaseManager {
public:
    engine::Event<> OnInitialize;  ///< All parts are ready.

    /// Without it the company only hears who has led players here. Counts from Initialize on.
    bool shouldSendGameAnalytics = true;

    explicit FirebaseManager(IAnalyticsBackend& backend);

    /// Nothing starts before it is known.
    void SetUserConsent(bool hasConsent);
    engine::Task<> Initialize();

    template<typename Interface>
    Interface* GetModule() const {
        for (const auto& module : _firebaseModules)
            if (auto* found = dynamic_cast<Interface*>(module.get()))
                return found;
        return nullptr;
    }

    void LogEvent(const std::string& name, const AnalyticsParameters& parameters);
    void SetUserProperty(const std::string& name, const std::string& value);
    void SetUserId(const std::string& id);

    void SetCrashlyticsUserMetadata(const std::string& key, const std::string& value);
    void SetCrashlyticsUserId(const std::string& id);
    void LogException(const std::exception& exception);

    // Nobody answers these yet but a stand-in.
    bool IsLoggedIn() const;
    void SignIn(const std::string& token, const std::function<void(bool)>& callback);
    void SetUserData(const std::string& data, const std::function<void(bool)>& callback);
    void GetUserData(const std::function<void(const std::string&)>& callback);
    void GetToken(const std::function<void(const std::string&)>& callback = {});

private:
    std::vector<IFirebaseModule*> GetModulesByPriority() const;

    IAnalyticsBackend& _backend;
    std::vector<std::unique_ptr<IFirebaseModule>> _firebaseModules;  // One for each interface.
    bool _isConsentSpecified = false;
};

}
