#pragma once

#include "engine/core/Event.h"
#include "services/analytics/firebase/FirebaseModules.h"

#include <memory>
#include <vector>

namespace GameFlow {

class IAnalyticsBackend;

/// Starts the parts of the main analytics service, and passes each request to the right part.
class FirebaseManager {
public:
    engine::Event<> OnInitialize;  ///< Raised when all parts have started or failed.

    /// If false, the service only learns which advertisement brought the player. Set before Initialize.
    bool shouldSendGameAnalytics = true;

    explicit FirebaseManager(IAnalyticsBackend& backend);

    /// Must be called before Initialize, which otherwise logs an error and closes the game.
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

    // Placeholders, which call back with false or an empty text.
    bool IsLoggedIn() const;
    void SignIn(const std::string& token, const std::function<void(bool)>& callback);
    void SetUserData(const std::string& data, const std::function<void(bool)>& callback);
    void GetUserData(const std::function<void(const std::string&)>& callback);
    void GetToken(const std::function<void(const std::string&)>& callback = {});

private:
    std::vector<IFirebaseModule*> GetModulesByPriority() const;

    IAnalyticsBackend& _backend;
    std::vector<std::unique_ptr<IFirebaseModule>> _firebaseModules;
    bool _isConsentSpecified = false;
};

}
