/*
 * Passes calls for analytics and crash reports on to one shared backend, which the parts refer to
 * but don't own, so it must outlive them. The startup check awaits the backend before it decides
 * about detailed logging. The placeholders at the end touch no backend and answer at once, inside
 * the call itself.
 */
#include "services/analytics/firebase/FirebaseImplementations.h"

#include "engine/core/Log.h"
#include "foundation/CustomDebug.h"
#include "services/platform/IAnalyticsBackend.h"

namespace GameFlow {

// Missing software is only logged. Events are sent anyway, because it may be installed later.
engine::Task<> FirebaseInitializationImplementation::Initialize() {
    // An empty text means that nothing is missing.
    const std::string missing = co_await _backend.CheckDependencies();
    if (!missing.empty())
        engine::Log::Error("Could not resolve all Firebase dependencies: " + missing);
    else if (CustomDebug::IsEnabled())
        _backend.LogEverything();
}

void FirebaseAnalyticsImplementation::SetUserConsent(bool hasConsent) {
    const std::string answer = hasConsent ? "True" : "False";
    CustomDebug::Log("[Firebase] Requested set user consent to " + answer);
    _backend.SetCollectionEnabled(hasConsent);
    CustomDebug::Log("[Firebase] Set user consent to " + answer);
}

void FirebaseAnalyticsImplementation::LogEvent(const std::string& name,
                                               const AnalyticsParameters& parameters) {
    _backend.LogEvent(name, parameters);
}

void FirebaseAnalyticsImplementation::SetUserProperty(const std::string& name, const std::string& value) {
    _backend.SetUserProperty(name, value);
}

// FirebaseAnalyticsAttribution doesn't override this, so the id is sent even when events and
// properties are dropped.
void FirebaseAnalyticsImplementation::SetUserId(const std::string& id) {
    _backend.SetUserId(id);
}

void FirebaseCrashlyticsImplementation::SetUserMetadata(const std::string& key, const std::string& value) {
    _backend.SetCrashKey(key, value);
}

void FirebaseCrashlyticsImplementation::SetUserId(const std::string& id) {
    _backend.SetCrashUserId(id);
}

void FirebaseCrashlyticsImplementation::LogException(const std::exception& exception) {
    // Only the text of what() goes on; the exception's type is lost here.
    _backend.LogException(exception.what());
}

// The check matters because calling an empty std::function throws std::bad_function_call. A given
// callback has already run when this returns.
void FirebaseAuthenticationDummy::SignIn(const std::string&, const std::function<void(bool)>& callback) {
    if (callback)
        callback(false);
}

void FirebaseDatabaseDummy::SetUserData(const std::string&, const std::function<void(bool)>& callback) {
    if (callback)
        callback(false);
}

void FirebaseDatabaseDummy::GetUserData(const std::function<void(const std::string&)>& callback) {
    if (callback)
        callback("");
}

void FirebaseInstallationsDummy::GetToken(const std::function<void(const std::string&)>& callback) {
    if (callback)
        callback("");
}

}
