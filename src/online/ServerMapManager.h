#pragma once

#include "foundation/SingletonComponent.h"
#include "online/AccountRecords.h"

namespace GameFlow {

/// What the account service sells, asked anew after each login.
class ServerMapManager : public SingletonComponent<ServerMapManager> {
    FIELDS(ServerMapManager, SingletonComponent<ServerMapManager>)

public:
    inline static Event<> OnServerMapsInitialized;  ///< All three lists are there for the first time.

    std::vector<TankInfoMessage> Tanks;
    std::vector<ChestInfoMessage> Chests;
    std::vector<WeaponInfoMessage> Weapons;

    void OnEnable() override;

private:
    void HTTPRequestManager_OnSuccessfulLogin();

    template<typename T>
    void Store(std::vector<T>& list, const std::string& answer);

    int _listCount = 0;  // Those that have come so far.
};

}
