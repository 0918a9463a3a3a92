#include "services/consent/UserConsentManager.h"

#include "engine/device/Journal.h"

namespace GameFlow {

namespace {

void Answer(const char* call, const std::function<void()>& callback) {
    engine::Journal::Write("consent", call);
    if (callback)
        callback();
}

}

UserConsentManager& UserConsentManager::Instance() {
    static UserConsentManager instance;
    return instance;
}

void UserConsentManager::ShowCMPFromSettings(const std::function<void()>& callback) const {
    Answer("ShowCMPFromSettings", callback);
}

void UserConsentManager::ShowGdprFromSettings(const std::function<void()>& callback) const {
    Answer("ShowGdprFromSettings", callback);
}

}
