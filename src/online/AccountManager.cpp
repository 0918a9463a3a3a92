/*
 * Sends requests to the account service and keeps the account and friends that it returns. Make
 * wraps the callbacks, so that an answer is checked, then used by this class, then passed to the
 * caller; Ask does the same for a GET and sends it at once. Answers that hold the account end in
 * SetUser, which exchanges the whole record and raises the event. Login data and the account id
 * come from HTTPRequestManager.
 */
#include "online/AccountManager.h"

#include "foundation/CustomDebug.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/JsonConvert.h"
#include "online/HTTPRequestManager.h"

namespace GameFlow {

COMPONENT(AccountManager)

namespace {

// Moves a parsed record into shared, read-only storage, so that SetUser can exchange the account
// by exchanging one pointer.
std::shared_ptr<const MultiplayerUser> Share(MultiplayerUser user) {
    return std::make_shared<MultiplayerUser>(std::move(user));
}

}

// The user must not be null, since GetUser dereferences it without a test.
void AccountManager::SetUser(std::shared_ptr<const MultiplayerUser> user) {
    // Compares pointers, not contents: a newly parsed record raises the event even if nothing in
    // it has changed.
    if (user == _user)
        return;
    _user = std::move(user);
    // Raised after the exchange, so handlers get the new record from GetUser. During the first
    // event IsMultiplayerUserInitialized still returns false.
    OnMultiplayerUserInitialized();
    _isMultiplayerUserInitialized = true;
}

std::string AccountManager::GetFacebookId() const {
    return CustomPlayerPrefs::GetString("facebookId");
}
void AccountManager::SetFacebookId(const std::string& value) {
    CustomPlayerPrefs::SetString("facebookId", value);
}
std::string AccountManager::GetGamecenterId() const {
    return CustomPlayerPrefs::GetString("gamecenterId");
}
void AccountManager::SetGamecenterId(const std::string& value) {
    CustomPlayerPrefs::SetString("gamecenterId", value);
}

// Looks the manager up on first use and keeps it. If the Ref is empty, the next call looks it up
// again.
HTTPRequestManager& AccountManager::CachedRequestManager() {
    if (!_cachedRequestManager)
        _cachedRequestManager = HTTPRequestManager::Instance();
    return *_cachedRequestManager;
}

// Built anew for each request, so it follows the id of the current login. With the id 42 it is
// v1/users/42.
std::string AccountManager::GetOwnPath() {
    return "v1/users/" + CachedRequestManager().GetOwnerPlayerAccountID();
}

// Creates the request but doesn't send it, so that a caller can still add headers and a body, as
// PutMultiplayerUserInfo does.
std::shared_ptr<HTTPRequest> AccountManager::Make(const std::string& method, const std::string& path,
                                                  const OnRequestFinished& callback,
                                                  const OnSuccess& onSuccess) {
    return CachedRequestManager().MakeRequest(
        method, path,
        [self = Ref<AccountManager>(this), callback, onSuccess](HTTPRequest& request,
                                                                const HttpAnswer* response) {
            // The answer can come after this component is gone. The onSuccess functions capture a
            // plain this and rely on this test. They also get the response dereferenced, so
            // CheckStates has to reject a null one. After a rejection the caller's callback isn't
            // called.
            if (!self || !self->CachedRequestManager().CheckStates(request, response))
                return;
            // Runs before the callback, so the caller already finds the new data in GetUser or
            // Friends.
            if (onSuccess)
                onSuccess(*response);
            if (callback)
                callback(request, response);
        });
}

void AccountManager::Ask(const std::string& path, const OnRequestFinished& callback,
                         const OnSuccess& onSuccess) {
    CachedRequestManager().Send(Make("GET", path, callback, onSuccess));
}

void AccountManager::GetMultiplayerUserInfo(const OnRequestFinished& callback) {
    Ask(
        GetOwnPath(), callback,
        [this](const HttpAnswer& response) {
            CustomDebug::Log("Get User Info: " + response.body);
            const auto message = JsonConvert::DeserializeObject<GetMultiplayerUserMessage>(response.body);
            // Leaves only this function: the stored ids and the record stay as they are, and the
            // caller's callback still runs.
            if (!message.user)
                return;
            const SocialInfoBase& names = message.user->socialInfo.ZELKA;
            // An id that the answer lacks is stored as an empty text and replaces an older one.
            // Both are stored before SetUser, so handlers of its event can read them.
            SetFacebookId(names.facebookId.value_or(""));
            SetGamecenterId(names.gameCenterId.value_or(""));
            SetUser(Share(*message.user));
        });
}

void AccountManager::PutMultiplayerUserInfo(const engine::Dictionary<std::string, Yaml>& values,
                                            const OnRequestFinished& callback) {
    // The record is replaced by the account in the answer, not by the values sent. An answer
    // without one changes nothing here.
    const auto request = Make("PUT", GetOwnPath(), callback, [this](const HttpAnswer& response) {
        const auto message = JsonConvert::DeserializeObject<GetMultiplayerUserMessage>(response.body);
        if (message.message)
            SetUser(Share(*message.message));
    });
    request->content.headers["Content-Type"] = "application/json";
    request->content.body = JsonConvert::SerializeObject(values);
    CachedRequestManager().Send(request);
}

// Goes around Make, so this class neither checks the answer nor reads it. GetUser returns the old
// nickname until another request brings a new record.
void AccountManager::UpdateUserNickname(const std::string& nickname, const OnRequestFinished& callback) {
    const auto request = CachedRequestManager().MakeRequest("PUT", "v1/users/nickname", callback);
    request->content.body = Http::ToForm({{"nickname", nickname}});
    CustomDebug::Log(request->content.address);
    CachedRequestManager().Send(request);
}

void AccountManager::GetChestList(const OnRequestFinished& callback) {
    Ask(
        "v1/purchase/shop/chests", callback,
        [](const HttpAnswer& response) { CustomDebug::Log("CHESTS: " + response.body); });
}

void AccountManager::GetTanksList(const OnRequestFinished& callback) {
    Ask("v1/purchase/shop/tanks", callback);
}

void AccountManager::GetWeaponsList(const OnRequestFinished& callback) {
    Ask("v1/purchase/shop/weapons", callback);
}

void AccountManager::MakeTankPurchase(TankType tankType, const std::string& paymentType,
                                      const OnRequestFinished& callback) {
    Ask(
        "v1/purchase/tank/" + std::string(NameOf(tankType)) + "/" + paymentType, callback,
        [this](const HttpAnswer& response) {
            // Here the answer is the account itself, not wrapped in a GetMultiplayerUserMessage as
            // in the two requests above.
            SetUser(Share(JsonConvert::DeserializeObject<MultiplayerUser>(response.body)));
        });
}

// Like the two reductions below, leaves the answer to the callback. The chests in GetUser don't
// change until the account is read again.
void AccountManager::StartChestTimer(const std::string& chestId, const OnRequestFinished& callback) {
    Ask("v1/ZELKA/chest/timer/" + chestId, callback);
}

void AccountManager::ChestReductionByAds(const std::string& chestId, const OnRequestFinished& callback) {
    Ask("v1/ZELKA/chest/reduction/ad/" + chestId, callback);
}

void AccountManager::ChestReductionByGems(const std::string& chestId, const OnRequestFinished& callback) {
    Ask("v1/ZELKA/chest/reduction/pay/" + chestId, callback);
}

void AccountManager::GetFriendsList(const OnRequestFinished& callback) {
    Ask(
        GetOwnPath() + "/friends", callback,
        [this](const HttpAnswer& response) {
            // Replaces the whole list. An answer without friends empties it.
            Friends = JsonConvert::DeserializeObject<GetMultiplayerUserFriendsMessage>(response.body)
                          .friends.value_or(std::vector<MultiplayerUser>());
        });
}

void AccountManager::GetInvitesToFriends(const OnRequestFinished& callback) {
    Ask(GetOwnPath() + "/friends-invites", callback);
}

// The path holds the id of the invited player, while ApproveInviteByUser uses the player's own.
void AccountManager::SendInviteToFriends(const std::string& userId, const OnRequestFinished& callback) {
    CachedRequestManager().Send(Make(
        "POST", "v1/users/" + userId + "/friends-invites", callback,
        [](const HttpAnswer& response) { CustomDebug::Log(response.body); }));
}

void AccountManager::ApproveInviteByUser(const std::string& inviteId, const OnRequestFinished& callback) {
    CachedRequestManager().Send(
        Make("POST", GetOwnPath() + "/friends-invites/" + inviteId + "/approve", callback));
}

// Overwrites the login data in the request manager and the ids in the preferences with empty
// texts. The record in GetUser and the Friends list are not touched, and no event is raised.
void AccountManager::LogOutCurrentUser() {
    HTTPRequestManager& login = CachedRequestManager();
    login.SetXAuthToken("");
    login.SetAnonymousID("");
    login.SetFacebookToken("");
    login.SetOwnerPlayerAccountID("");
    login.SetRefreshToken("");
    SetFacebookId("");
    SetGamecenterId("");
}

}
