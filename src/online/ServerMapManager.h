#pragma once

#include "foundation/SingletonComponent.h"
#include "online/AccountRecords.h"

namespace GameFlow {

/// Lists of what the account service sells. Each login requests them again.
class ServerMapManager : public SingletonComponent<ServerMapManager> {
    FIELDS(ServerMapManager, SingletonComponent<ServerMapManager>)

public:
    inline static Event<> OnServerMapsInitialized;  ///< Raised once, when all three lists have arrived.

    std::vector<TankInfoMessage> Tanks;
    std::vector<ChestInfoMessage> Chests;
    std::vector<WeaponInfoMessage> Weapons;

    void OnEnable() override;

private:
    void HTTPRequestManager_OnSuccessfulLogin();

    template<typename T>
    void Store(std::vector<T>& list, const std::string& answer);

    int _listCount = 0;  // Number of lists that have arrived.
};

}
