#include "online/SocialManager.h"

#include "foundation/GameEvents.h"
#include "services/platform/IGameServices.h"

namespace GameFlow {

COMPONENT(SocialManager)

void SocialManager::OnCreate() {
    SingletonComponent::OnCreate();
    GameEvents::OnGameLoaded.Add(this, &SocialManager::GameManager_OnGameLoaded);
}

void SocialManager::OnDestroy() {
    GameEvents::OnGameLoaded.Remove(this, &SocialManager::GameManager_OnGameLoaded);
}

void SocialManager::GameManager_OnGameLoaded() {
    if (!_isAuthenticated)
        LoginUser();
}

void SocialManager::LoginUser() {
    if (!_services)
        return;
    _services->Authenticate([self = Ref<SocialManager>(this)](bool isAuthenticated) {
        if (!self)
            return;
        self->_isAuthenticated = isAuthenticated;
        OnAuthentication(isAuthenticated);
    });
}

std::optional<std::string> SocialManager::GetLocalUserID() const {
    return _isAuthenticated ? std::optional(_services->GetLocalUserId()) : std::nullopt;
}

std::vector<std::string> SocialManager::GetFriendIDs() const {
    return _isAuthenticated ? _services->GetFriendIds() : std::vector<std::string>();
}

}
