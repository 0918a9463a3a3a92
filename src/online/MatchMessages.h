#pragma once

#include "engine/core/Yaml.h"
#include "online/AccountRecords.h"

namespace GameFlow {

/// Whether a message has the form in content/settings/MatchMessages.yaml. The server checks the same.
bool IsValidMessage(const std::string& eventName, const engine::Yaml& message);

// Messages between the game and the match server, before and after a match.

struct MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessage, void, code, message, time)

    int code = 0;
    std::optional<std::string> message;
    double time = 0;
};

/// The player's name, tank and weapons for a match.
struct PregameInfoMessage : MultiplayerEventMessage {
    FIELDS(PregameInfoMessage, MultiplayerEventMessage, nickname, RandomSeeds, WeaponTypes, WeaponLevels,
           TankType, TankLevel, contentVersion)

    static constexpr const char* NoNickname = "Player";  ///< The name of players without a nickname.

    std::string nickname;
    std::vector<int> RandomSeeds;  ///< Seeds of the match. Only the master's are used.
    std::vector<int> WeaponTypes;
    std::vector<int> WeaponLevels;  ///< Levels of the weapons in WeaponTypes, in the same order.
    int TankType = 0;
    int TankLevel = 0;
    /// Version of the tanks, weapons and rules. Only players with the same version can meet.
    std::string contentVersion;
};

/// The event "match": the player wants an opponent.
struct MatchRequest {
    FIELDS(MatchRequest, void, playerInfo)

    PregameInfoMessage playerInfo;
};

struct MultiplayerEventPlayer {
    FIELDS(MultiplayerEventPlayer, void, id, socket, block, match, team, fake, info, masterId, isInGame)

    /// Id of the device. Acts (see ActMessages.h) contain it as the DriverID of the player's tank.
    std::string id;
    std::string socket;
    engine::Yaml block;
    engine::Yaml match;
    std::string team;
    bool fake = false;
    PregameInfoMessage info;
    int masterId = 0;  ///< The player with the lowest masterId is the master.
    bool isInGame = false;
};

struct MultiplayerEventTeam {
    FIELDS(MultiplayerEventTeam, void, players, id, number)

    std::vector<MultiplayerEventPlayer> players;
    std::string id;
    int number = 0;
};

struct MultiplayerEventMatch {
    FIELDS(MultiplayerEventMatch, void, id, state, rating, mode, teams, players)

    std::string id;
    std::string state;
    bool rating = false;
    std::string mode;
    std::vector<MultiplayerEventTeam> teams;
    std::vector<MultiplayerEventPlayer> players;  ///< Even indices are the left team, which begins.
};

/// The event "startMatch": the server has found an opponent.
struct MultiplayerEventMessageStartingMatch : MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessageStartingMatch, MultiplayerEventMessage, match)

    MultiplayerEventMatch match;

    /// Whether all ids and masterIds differ, so that it is clear whose tank is meant and who the master is.
    bool HasDifferentPlayers() const;
};

/// The event "leaveMatch": a player has left the match.
struct MultiplayerEventMessageLeavingMatch : MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessageLeavingMatch, MultiplayerEventMessage, deserterId, match)

    std::string deserterId;
    MultiplayerEventMatch match;
};

struct MuliplayerEventMessageResult : MultiplayerEventMessage {
    FIELDS(MuliplayerEventMessageResult, MultiplayerEventMessage, players, winner)

    std::optional<std::vector<MultiplayerUser>> players;
    int winner = 0;
};

/// The event "finish": the master reports the end of the match.
struct MatchFinish {
    FIELDS(MatchFinish, void, result)

    MuliplayerEventMessageResult result;
};

// Messages that the game neither sends nor reads.

struct MultiplayerEventMessagePlayerID : MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessagePlayerID, MultiplayerEventMessage, player)

    std::string player;
};

struct DisconnectPlayerID : MultiplayerEventMessage {
    FIELDS(DisconnectPlayerID, MultiplayerEventMessage, player)

    std::string player;
};

struct ConnectInfo {
    FIELDS(ConnectInfo, void, id, socket, block, match)

    std::string id;
    std::string socket;
    std::string block;
    MultiplayerEventMatch match;
};

struct MultiplayerEventMessageConnectInfo : MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessageConnectInfo, MultiplayerEventMessage, player)

    ConnectInfo player;
};

struct MultiplayerEventMessageFinish : MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessageFinish, MultiplayerEventMessage, winner)

    int winner = 0;
};

struct MultiplayerEventMessageData : MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessageData, MultiplayerEventMessage, act, senderId)

    engine::Yaml act;
    std::string senderId;
};

}
