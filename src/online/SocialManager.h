#pragma once

#include "foundation/SingletonComponent.h"

#include <optional>
#include <string>

namespace GameFlow {

class IGameServices;

/// Logs the player in at the device's game service, once, when the game has loaded.
class SocialManager : public SingletonComponent<SocialManager> {
    FIELDS(SocialManager, SingletonComponent<SocialManager>)

public:
    inline static Event<bool> OnAuthentication;  ///< Passes whether the login has succeeded.

    bool IsAuthenticated() const { return _isAuthenticated; }
    std::optional<std::string> GetLocalUserID() const;
    std::vector<std::string> GetFriendIDs() const;
    void LoginUser();

    void OnCreate() override;
    void OnDestroy() override;

private:
    void Construct(IGameServices* services) { _services = services; }
    void GameManager_OnGameLoaded();

    IGameServices* _services = nullptr;
    bool _isAuthenticated = false;
};

}
