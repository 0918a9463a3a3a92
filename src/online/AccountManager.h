#pragma once

#include "engine/core/Dictionary.h"
#include "foundation/SingletonComponent.h"
#include "online/AccountRecords.h"
#include "online/HTTPRequest.h"

namespace GameFlow {

class HTTPRequestManager;

/// The player's account at the online service. It is empty, because the game doesn't log in yet. Requests
/// call back later, and only after a success.
class AccountManager : public SingletonComponent<AccountManager> {
    FIELDS(AccountManager, SingletonComponent<AccountManager>, RatingsValues)

public:
    inline static Event<> OnMultiplayerUserInitialized;  ///< Raised when GetUser returns a new record.

    // Never read, except Friends.
    std::vector<int> RatingsValues;
    std::vector<MultiplayerUser> Friends;
    RewardsDailyInfo DailyReward;
    bool IsNeedDefaultInitialize = false;

    const MultiplayerUser& GetUser() const { return *_user; }
    void SetUser(std::shared_ptr<const MultiplayerUser> user);
    bool IsMultiplayerUserInitialized() const { return _isMultiplayerUserInitialized; }

    // The player's ids at other services. Stored, but never read.
    std::string GetFacebookId() const;
    void SetFacebookId(const std::string& value);
    std::string GetGamecenterId() const;
    void SetGamecenterId(const std::string& value);

    void GetMultiplayerUserInfo(const OnRequestFinished& callback);
    void PutMultiplayerUserInfo(const engine::Dictionary<std::string, engine::Yaml>& values,
                                const OnRequestFinished& callback);
    /// Changes the player's name. Calls back even if the request fails.
    void UpdateUserNickname(const std::string& nickname, const OnRequestFinished& callback);

    // Ask what the account service sells. MakeTankPurchase, which buys a tank there, is not called.
    void GetChestList(const OnRequestFinished& callback);
    void GetTanksList(const OnRequestFinished& callback);
    void GetWeaponsList(const OnRequestFinished& callback);
    void MakeTankPurchase(TankType tankType, const std::string& paymentType,
                          const OnRequestFinished& callback);

    // Start to open a chest, which takes some time, or shorten that time for an advertisement or gems.
    void StartChestTimer(const std::string& chestId, const OnRequestFinished& callback);
    void ChestReductionByAds(const std::string& chestId, const OnRequestFinished& callback);
    void ChestReductionByGems(const std::string& chestId, const OnRequestFinished& callback);

    void GetFriendsList(const OnRequestFinished& callback);
    void GetInvitesToFriends(const OnRequestFinished& callback);
    void SendInviteToFriends(const std::string& userId, const OnRequestFinished& callback);
    void ApproveInviteByUser(const std::string& inviteId, const OnRequestFinished& callback);

    /// Deletes the stored login and all ids of the player.
    void LogOutCurrentUser();

private:
    using OnSuccess = std::function<void(const HttpAnswer& response)>;

    HTTPRequestManager& CachedRequestManager();
    std::string GetOwnPath();
    std::shared_ptr<HTTPRequest> Make(const std::string& method, const std::string& path,
                                      const OnRequestFinished& callback, const OnSuccess& onSuccess = {});
    void Ask(const std::string& path, const OnRequestFinished& callback, const OnSuccess& onSuccess = {});

    std::shared_ptr<const MultiplayerUser> _user = std::make_shared<MultiplayerUser>();
    bool _isMultiplayerUserInitialized = false;
    Ref<HTTPRequestManager> _cachedRequestManager;
};

}
