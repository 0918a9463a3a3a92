#pragma once

#include "engine/core/Yaml.h"
#include "online/AccountRecords.h"

namespace GameFlow {

/// Whether the argument of an event is as content/settings/MatchMessages.yaml wants it. The server asks the
/// same.
bool IsSoundMessage(const std::string& eventName, const engine::Yaml& message);

// What the game and the match server tell each other before and after a match.

struct MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessage, void, code, message, time)

    int code = 0;
    std::optional<std::string> message;
    double time = 0;
};

/// What a player brings into a match.
struct PregameInfoMessage : MultiplayerEventMessage {
    FIELDS(PregameInfoMessage, MultiplayerEventMessage, nickname, RandomSeeds, WeaponTypes, WeaponLevels,
           TankType, TankLevel, contentVersion)

    static constexpr const char* NoNickname = "Player";  ///< Sent by whoever has none.

    std::string nickname;
    std::vector<int> RandomSeeds;  ///< Those of the master decide what luck decides.
    std::vector<int> WeaponTypes;
    std::vector<int> WeaponLevels;  ///< One for each weapon.
    int TankType = 0;
    int TankLevel = 0;
    std::string contentVersion;  ///< Only games of the same one can play together.
};

/// "match": the player wants an opponent.
struct MatchRequest {
    FIELDS(MatchRequest, void, playerInfo)

    PregameInfoMessage playerInfo;
};

struct MultiplayerEventPlayer {
    FIELDS(MultiplayerEventPlayer, void, id, socket, block, match, team, fake, info, masterId, isInGame)

    std::string id;  ///< The device. In acts it stands for the player's tank: DriverID.
    std::string socket;
    engine::Yaml block;
    engine::Yaml match;
    std::string team;
    bool fake = false;
    PregameInfoMessage info;
    int masterId = 0;  ///< The lowest one is the master's.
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
    std::vector<MultiplayerEventPlayer>
        players;  ///< The first, third, ... on the left, where the match begins.
};

/// "startMatch": there is an opponent.
struct MultiplayerEventMessageStartingMatch : MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessageStartingMatch, MultiplayerEventMessage, match)

    MultiplayerEventMatch match;

    /// Nobody would know whose tank is meant, or who decides, if two were the same.
    bool HasDifferentPlayers() const;
};

/// "leaveMatch": somebody has gone.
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

/// "finish": the master's match is over.
struct MatchFinish {
    FIELDS(MatchFinish, void, result)

    MuliplayerEventMessageResult result;
};

// Known to the server, and not used by the game.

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
