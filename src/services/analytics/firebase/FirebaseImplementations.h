#pragma once

#include "services/analytics/firebase/FirebaseModules.h"

namespace GameFlow {

class IAnalyticsBackend;

// The parts of the main analytics service that this game uses.

/// Checks whether the device has the software that all other parts need, and therefore starts first.
class FirebaseInitializationImplementation : public IFirebaseInitialization {
public:
    explicit FirebaseInitializationImplementation(IAnalyticsBackend& backend) : _backend(backend) {}

    int GetInitializationPriority() const override { return 100; }
    engine::Task<> Initialize() override;

private:
    IAnalyticsBackend& _backend;
};

class FirebaseAnalyticsImplementation : public IFirebaseAnalytics {
public:
    explicit FirebaseAnalyticsImplementation(IAnalyticsBackend& backend) : _backend(backend) {}

    void SetUserConsent(bool hasConsent) override;
    void LogEvent(const std::string& name, const AnalyticsParameters& parameters) override;
    void SetUserProperty(const std::string& name, const std::string& value) override;
    void SetUserId(const std::string& id) override;

private:
    IAnalyticsBackend& _backend;
};

/// Sends no events and no properties: the service only learns which advertisement brought the player.
class FirebaseAnalyticsAttribution : public FirebaseAnalyticsImplementation {
public:
    using FirebaseAnalyticsImplementation::FirebaseAnalyticsImplementation;

    void LogEvent(const std::string&, const AnalyticsParameters&) override {}
    void SetUserProperty(const std::string&, const std::string&) override {}
};

class FirebaseCrashlyticsImplementation : public IFirebaseCrashlytics {
public:
    explicit FirebaseCrashlyticsImplementation(IAnalyticsBackend& backend) : _backend(backend) {}

    void SetUserMetadata(const std::string& key, const std::string& value) override;
    void SetUserId(const std::string& id) override;
    void LogException(const std::exception& exception) override;

private:
    IAnalyticsBackend& _backend;
};

// Placeholders for parts that the game doesn't use. They call back with false or an empty text.

class FirebaseInitializationDummy : public IFirebaseInitialization {};

class FirebaseAnalyticsDummy : public IFirebaseAnalytics {
public:
    void SetUserConsent(bool) override {}
    void LogEvent(const std::string&, const AnalyticsParameters&) override {}
    void SetUserProperty(const std::string&, const std::string&) override {}
    void SetUserId(const std::string&) override {}
};

/// Throws the reported errors, so that they aren't lost.
class FirebaseCrashlyticsDummy : public IFirebaseCrashlytics {
public:
    void SetUserMetadata(const std::string&, const std::string&) override {}
    void SetUserId(const std::string&) override {}
    void LogException(const std::exception& exception) override {
        throw std::runtime_error(exception.what());
    }
};

class FirebaseAuthenticationDummy : public IFirebaseAuthentication {
public:
    bool IsLoggedIn() const override { return false; }
    void SignIn(const std::string& token, const std::function<void(bool)>& callback) override;
};

class FirebaseDatabaseDummy : public IFirebaseDatabase {
public:
    void SetUserData(const std::string& data, const std::function<void(bool)>& callback) override;
    void GetUserData(const std::function<void(const std::string&)>& callback) override;
};

class FirebaseInstallationsDummy : public IFirebaseInstallations {
public:
    void GetToken(const std::function<void(const std::string&)>& callback) override;
};

}
