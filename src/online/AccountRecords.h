#pragma once

#include "engine/core/Dictionary.h"
#include "engine/core/Yaml.h"
#include "online/AccountInfoWeapon.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

// Answers of the account service. A text or list that the answer lacks has no value. Times are texts.

// Answers to a login, and errors.

struct LoginResponseMessage {
    FIELDS(LoginResponseMessage, void, tokenAccess, tokenRefresh, userId, anonymousId, isRegistration)

    std::optional<std::string> tokenAccess;
    std::optional<std::string> tokenRefresh;
    std::optional<std::string> userId;
    std::optional<std::string> anonymousId;
    bool isRegistration = false;
};

struct ErrorResponseMessage {
    FIELDS(ErrorResponseMessage, void, name, code, message, failureId)

    std::optional<std::string> name;
    std::optional<std::string> code;  ///< Code of the error. ErrorMessages lists some.
    std::optional<std::string> message;
    std::optional<std::string> failureId;
};

struct RestResponseErrorMessage {
    FIELDS(RestResponseErrorMessage, void, message, stack)

    std::optional<std::string> message;
    std::optional<std::string> stack;
};

struct ErrorMessages {
    static constexpr auto PARALLEL_ENTER = "PARALLEL_ENTER";
    static constexpr auto TOKEN_EXPRIED = "TOKEN_EXPIRED";
    static constexpr auto USER_HAVE_FB_ACCOUNT = "User already have Facebook account";
};

// The player's account.

struct AccountInfoTank {
    FIELDS(AccountInfoTank, void, type)

    TankType type{};
};

struct SocialInfoBase {
    FIELDS(SocialInfoBase, void, facebookId, gameCenterId)

    std::optional<std::string> facebookId;
    std::optional<std::string> gameCenterId;
};

struct SocialInfo {
    FIELDS(SocialInfo, void, ZELKA)

    SocialInfoBase ZELKA;
};

struct ChestUserInfo {
    FIELDS(ChestUserInfo, void, _id, type, kind, finishTime)

    std::optional<std::string> _id;
    std::optional<std::string> type;  ///< The kind of chest: the name of a ChestInfoMessage.
    std::optional<std::string> kind;  ///< "TEMPORARY" for a chest that opens after some time, or "IMMEDIATE".
    std::optional<std::string> finishTime;
};

struct MultiplayerUser {
    FIELDS(MultiplayerUser, void, _id, nickname_ZELKA, tanks, weapons, level, experience, fbAvatarUrl, living,
           enemyDamages, team, lastEntry_ZELKA, rating, socialInfo, chests, serverTime, gems_ZELKA,
           coins_ZELKA, dailyGiftsFinishTime, dailyGiftsCount)

    std::optional<std::string> _id;
    std::optional<std::string> nickname_ZELKA;
    std::optional<std::vector<AccountInfoTank>> tanks;
    std::optional<std::vector<AccountInfoWeapon>> weapons;
    int level = 0;
    int experience = 0;
    std::optional<std::string> fbAvatarUrl;
    bool living = false;
    int enemyDamages = 0;
    int team = 0;
    std::optional<std::string> lastEntry_ZELKA;
    int rating = 0;
    SocialInfo socialInfo;
    std::optional<std::vector<ChestUserInfo>> chests;
    std::optional<std::string> serverTime;
    int gems_ZELKA = 0;
    int coins_ZELKA = 0;
    std::optional<std::string> dailyGiftsFinishTime;
    int dailyGiftsCount = 0;

    void MultiplayerUserDebug() const {}
};

// What the account service sells.

struct ChestInfoMessage {
    FIELDS(ChestInfoMessage, void, id, name, openTime, adReductionTime, costReduction, cards)

    int id = 0;
    std::optional<std::string> name;
    int openTime = 0;         ///< Milliseconds that the chest takes to open.
    int adReductionTime = 0;  ///< Milliseconds by which watching an advertisement shortens openTime.
    int costReduction = 0;    ///< Gems for opening the chest at once.
    std::optional<std::vector<engine::Yaml>> cards;

    int OpenTimeInSeconds() const { return openTime / 1000; }
    int AdReductionTimeInSeconds() const { return adReductionTime / 1000; }
};

struct TankCostMessage {
    FIELDS(TankCostMessage, void, gems, coins)

    int gems = 0;
    int coins = 0;
};

struct TankInfoMessage {
    FIELDS(TankInfoMessage, void, name, cost)

    TankType name{};
    std::optional<TankCostMessage> cost;
};

struct WeaponCostMessage {
    FIELDS(WeaponCostMessage, void, gold, card)

    int gold = 0;
    int card = 0;
};

struct WeaponLevelMessage {
    FIELDS(WeaponLevelMessage, void, cost)

    std::optional<WeaponCostMessage> cost;
};

struct WeaponInfoMessage {
    FIELDS(WeaponInfoMessage, void, type, name, owner, level)

    std::optional<std::string> type;
    WeaponType name{};
    TankType owner{};
    /// Prices of the weapon's levels. The key is the number of the level, written as text.
    engine::Dictionary<std::string, WeaponLevelMessage> level;
};

// Answers that contain an account or a friend.

struct GetMultiplayerUserMessage {
    FIELDS(GetMultiplayerUserMessage, void, user, message)

    std::optional<MultiplayerUser> user;     ///< The account, if the request was to read it.
    std::optional<MultiplayerUser> message;  ///< The account, if the request was to change it.
};

struct GetMultiplayerUserFriendsMessage {
    FIELDS(GetMultiplayerUserFriendsMessage, void, friends)

    std::optional<std::vector<MultiplayerUser>> friends;
};

struct RewardsDailyInfo {
    FIELDS(RewardsDailyInfo, void, name, count)

    std::optional<std::string> name;
    int count = 0;
};

struct GetDailyInfo {
    FIELDS(GetDailyInfo, void, user, gift, message)

    std::optional<MultiplayerUser> user;
    std::optional<RewardsDailyInfo> gift;
    std::optional<MultiplayerUser> message;
};

struct InviteToFriends {
    FIELDS(InviteToFriends, void, _id, userId, friend_)

    std::optional<std::string> _id;
    std::optional<std::string> userId;
    std::optional<MultiplayerUser> friend_;
};

struct StatusMessage {
    FIELDS(StatusMessage, void, match, lobby, party)

    std::optional<std::string> match;
    std::optional<std::string> lobby;
    std::optional<std::string> party;
};

struct StatusUserMessage {
    FIELDS(StatusUserMessage, void, _id, state)

    std::optional<std::string> _id;
    std::optional<StatusMessage> state;
};

}
