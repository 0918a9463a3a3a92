#pragma once

#include "foundation/SingletonComponent.h"
#include "online/AccountRecords.h"

namespace GameFlow {

/// Lists of what the account service sells. Each login requests them again.
class ServerMapManager : public SingletonComponent<ServerMapManager> {
    FIELDS(ServerMapManager, SingletonComponent<ServerMapManager>)

public:
    /// Raised when the lists of chests, tanks and weapons have all arrived for the first time.
    inline static Event<> OnServerMapsInitialized;

    std::vector<TankInfoMessage> Tanks;
    std::vector<ChestInfoMessage> Chests;
    std::vector<WeaponInfoMessage> Weapons;

    void OnEnable() override;

private:
    void HTTPRequestManager_OnSuccessfulLogin();

    template<typename T>
    void Store(std::vector<T>& list, const std::string& answer);

    // Counts the answers that have arrived with a list of the tanks, chests or weapons for sale.
    int _listCount = 0;
};

}
