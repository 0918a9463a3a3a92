#include "online/ServerMapManager.h"

#include "foundation/JsonConvert.h"
#include "online/AccountManager.h"
#include "online/HTTPRequestManager.h"

namespace GameFlow {

COMPONENT(ServerMapManager)

void ServerMapManager::OnEnable() {
    Listen(HTTPRequestManager::OnSuccessfulLogin, &ServerMapManager::HTTPRequestManager_OnSuccessfulLogin);
}

void ServerMapManager::HTTPRequestManager_OnSuccessfulLogin() {
    const auto storeIn = [this](auto& list) -> OnRequestFinished {
        return [self = Ref<ServerMapManager>(this), &list](HTTPRequest&, const HttpAnswer* response) {
            if (self)
                self->Store(list, response->body);
        };
    };
    AccountManager& account = AccountManager::Instance();
    account.GetTanksList(storeIn(Tanks));
    account.GetChestList(storeIn(Chests));
    account.GetWeaponsList(storeIn(Weapons));
}

template<typename T>
void ServerMapManager::Store(std::vector<T>& list, const std::string& answer) {
    list = JsonConvert::DeserializeObject<std::vector<T>>(answer);
    if (++_listCount == 3)
        OnServerMapsInitialized();
}

}
