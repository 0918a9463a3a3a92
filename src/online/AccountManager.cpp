#include "online/AccountManager.h"

namespace GameFlow {

COMPONENT(AccountManager)

void AccountManager::SetUser(std::shared_ptr<const MultiplayerUser> user) {
    if (user == _user)
        return;
    _user = std::move(user);
    OnMultiplayerUserInitialized();
    _isMultiplayerUserInitialized = true;
}

}
