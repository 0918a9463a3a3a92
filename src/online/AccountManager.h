#pragma once

#include "foundation/SingletonComponent.h"
#include "online/AccountRecords.h"

namespace GameFlow {

/// The player's account at our service. Nobody logs in there yet, so it is empty.
class AccountManager : public SingletonComponent<AccountManager> {
    FIELDS(AccountManager, SingletonComponent<AccountManager>)

public:
    inline static Event<> OnMultiplayerUserInitialized;  ///< There is another account.

    const MultiplayerUser& GetUser() const { return *_user; }
    void SetUser(std::shared_ptr<const MultiplayerUser> user);
    bool IsMultiplayerUserInitialized() const { return _isMultiplayerUserInitialized; }

private:
    std::shared_ptr<const MultiplayerUser> _user = std::make_shared<MultiplayerUser>();
    bool _isMultiplayerUserInitialized = false;
};

}
