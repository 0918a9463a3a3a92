/*
 * Owns the modules and routes each call to the first one that implements the wanted interface. The
 * order of use is SetUserConsent, then Initialize, which may swap the analytics module, starts the
 * modules group by group and finally raises OnInitialize. Without a consent answer it ends before
 * any module starts, and the event isn't raised.
 */
#include "services/analytics/firebase/FirebaseManager.h"

#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "foundation/CustomDebug.h"
#include "services/analytics/firebase/FirebaseImplementations.h"

#include <algorithm>

namespace GameFlow {

FirebaseManager::FirebaseManager(IAnalyticsBackend& backend) : _backend(backend) {
    // Must stay the first module, because Initialize replaces front() when game analytics is off.
    // The order of the others matters only among equal priorities.
    _firebaseModules.push_back(std::make_unique<FirebaseAnalyticsImplementation>(backend));
    _firebaseModules.push_back(std::make_unique<FirebaseAuthenticationDummy>());
    _firebaseModules.push_back(std::make_unique<FirebaseCrashlyticsImplementation>(backend));
    _firebaseModules.push_back(std::make_unique<FirebaseDatabaseDummy>());
    _firebaseModules.push_back(std::make_unique<FirebaseInitializationImplementation>(backend));
    _firebaseModules.push_back(std::make_unique<FirebaseInstallationsDummy>());
}

void FirebaseManager::SetUserConsent(bool hasConsent) {
    GetModule<IFirebaseAnalytics>()->SetUserConsent(hasConsent);
    // Records that an answer was given, not which one: a refusal lets Initialize go on too.
    _isConsentSpecified = true;
}

std::vector<IFirebaseModule*> FirebaseManager::GetModulesByPriority() const {
    std::vector<IFirebaseModule*> modules;
    for (const auto& module : _firebaseModules)
        modules.push_back(module.get());
    // Higher numbers come first, and equal ones keep the constructor's order: 0, 0, 0, 0, 100, 0
    // puts the initialization module in front of the five others.
    std::ranges::stable_sort(modules, std::greater(), &IFirebaseModule::GetInitializationPriority);
    return modules;
}

engine::Task<> FirebaseManager::Initialize() {
    // These saved values tell the library of the analytics service that this is a build for developers.
    if (CustomDebug::IsEnabled())
        for (const char* key : {"/google/firebase/debug_mode", "/google/measurement/debug_mode"})
            engine::Store::Get().SetText(key, "true");
    if (!_isConsentSpecified) {
        engine::Log::Error("You should call SetUserConsent method before Initialize!");
        engine::Device::Get().CloseGame();
        co_return;
    }
    // Must happen before the pointers are collected below, since the old module is destroyed here.
    // The consent given to it isn't lost, because it went to the shared backend.
    if (!shouldSendGameAnalytics)
        _firebaseModules.front() = std::make_unique<FirebaseAnalyticsAttribution>(_backend);
    const std::vector<IFirebaseModule*> modules = GetModulesByPriority();
    // The inner loop moves i past one group at a time: first the module with 100, then the five
    // with 0. A group is awaited to its end before the next one starts.
    for (std::size_t i = 0; i < modules.size();) {
        const int priority = modules[i]->GetInitializationPriority();
        std::vector<engine::Task<>> group;
        for (; i < modules.size() && modules[i]->GetInitializationPriority() == priority; ++i)
            group.push_back(modules[i]->Initialize());
        for (const engine::Task<>& part : group) {
            // Caught for each part, so one failure neither skips the rest of the group nor keeps
            // OnInitialize from being raised.
            try {
                co_await part;
            } catch (...) {
                engine::Log::CurrentException("A part of the analytics failed to start");
            }
        }
    }
    OnInitialize();
}

void FirebaseManager::LogEvent(const std::string& name, const AnalyticsParameters& parameters) {
    // GetModule can return null, but the constructor adds a module for each interface used here
    // and below, so the result isn't checked. Keep both in step.
    GetModule<IFirebaseAnalytics>()->LogEvent(name, parameters);
}

void FirebaseManager::SetUserProperty(const std::string& name, const std::string& value) {
    GetModule<IFirebaseAnalytics>()->SetUserProperty(name, value);
}

void FirebaseManager::SetUserId(const std::string& id) {
    GetModule<IFirebaseAnalytics>()->SetUserId(id);
}

void FirebaseManager::SetCrashlyticsUserMetadata(const std::string& key, const std::string& value) {
    GetModule<IFirebaseCrashlytics>()->SetUserMetadata(key, value);
}

// Reaches the crash reports only; SetUserId sets the id for analytics, and neither call does the
// other's work.
void FirebaseManager::SetCrashlyticsUserId(const std::string& id) {
    GetModule<IFirebaseCrashlytics>()->SetUserId(id);
}

void FirebaseManager::LogException(const std::exception& exception) {
    GetModule<IFirebaseCrashlytics>()->LogException(exception);
}

bool FirebaseManager::IsLoggedIn() const {
    return GetModule<IFirebaseAuthentication>()->IsLoggedIn();
}

void FirebaseManager::SignIn(const std::string& token, const std::function<void(bool)>& callback) {
    GetModule<IFirebaseAuthentication>()->SignIn(token, callback);
}

void FirebaseManager::SetUserData(const std::string& data, const std::function<void(bool)>& callback) {
    GetModule<IFirebaseDatabase>()->SetUserData(data, callback);
}

void FirebaseManager::GetUserData(const std::function<void(const std::string&)>& callback) {
    GetModule<IFirebaseDatabase>()->GetUserData(callback);
}

void FirebaseManager::GetToken(const std::function<void(const std::string&)>& callback) {
    GetModule<IFirebaseInstallations>()->GetToken(callback);
}

}
