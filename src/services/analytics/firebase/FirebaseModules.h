#pragma once

#include "engine/core/Task.h"
#include "services/analytics/AnalyticsParameters.h"

#include <functional>
#include <stdexcept>

namespace GameFlow {

// The parts of the main analytics service, one interface for each.

class IFirebaseModule {
public:
    virtual ~IFirebaseModule() = default;

    /// The order of the start: higher numbers first. Parts with the same number start together.
    virtual int GetInitializationPriority() const { return 0; }

    virtual engine::Task<> Initialize() { co_return; }
};

class IFirebaseAnalytics : public IFirebaseModule {
public:
    virtual void SetUserConsent(bool hasConsent) = 0;
    virtual void LogEvent(const std::string& name, const AnalyticsParameters& parameters) = 0;
    virtual void SetUserProperty(const std::string& name, const std::string& value) = 0;
    virtual void SetUserId(const std::string& id) = 0;
};

class IFirebaseAuthentication : public IFirebaseModule {
public:
    virtual bool IsLoggedIn() const = 0;
    virtual void SignIn(const std::string& token, const std::function<void(bool)>& callback) = 0;
};

/// Reports errors and crashes, with details that help to find their causes.
class IFirebaseCrashlytics : public IFirebaseModule {
public:
    virtual void SetUserMetadata(const std::string& key, const std::string& value) = 0;
    virtual void SetUserId(const std::string& id) = 0;
    virtual void LogException(const std::exception& exception) = 0;
};

/// Stores a text for each player on a server.
class IFirebaseDatabase : public IFirebaseModule {
public:
    virtual void SetUserData(const std::string& data, const std::function<void(bool)>& callback) = 0;
    virtual void GetUserData(const std::function<void(const std::string&)>& callback) = 0;
};

class IFirebaseInitialization : public IFirebaseModule {};

/// Provides an id of this installation of the game.
class IFirebaseInstallations : public IFirebaseModule {
public:
    virtual void GetToken(const std::function<void(const std::string&)>& callback) = 0;
};

}
