#pragma once

#include "online/MatchMessages.h"

namespace GameFlow {

// Messages about friends who meet before a match. Nothing receives them yet. A party looks for opponents
// together. In a lobby, friends play against each other.

struct PartyInfo {
    FIELDS(PartyInfo, void, host, id, state, limit, players)

    std::string host;
    std::string id;
    std::string state;
    int limit = 0;
    std::vector<std::string> players;
};

struct LeavePartyInfo {
    FIELDS(LeavePartyInfo, void, _doc)

    PartyInfo _doc;
};

struct LobbyInfo {
    FIELDS(LobbyInfo, void, host, _id, state, mode, playerCount, players)

    std::string host;
    std::string _id;
    std::string state;
    std::string mode;
    int playerCount = 0;
    std::vector<std::string> players;
};

struct MultiplayerEventMessageInviteToParty : MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessageInviteToParty, MultiplayerEventMessage, party)

    PartyInfo party;
};

struct MultiplayerEventMessageInviteToLobby : MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessageInviteToLobby, MultiplayerEventMessage, lobby)

    LobbyInfo lobby;
};

struct MultiplayerEventMessagePlayerJoinToParty : MultiplayerEventMessageInviteToParty {
    FIELDS(MultiplayerEventMessagePlayerJoinToParty, MultiplayerEventMessageInviteToParty, player)

    std::string player;
};

struct MultiplayerEventMessagePlayerLeaveParty : MultiplayerEventMessage {
    FIELDS(MultiplayerEventMessagePlayerLeaveParty, MultiplayerEventMessage, player, party)

    std::string player;
    LeavePartyInfo party;
};

/// A player as older versions described one. Not sent any more.
class PalomirNetworkPlayer {
    FIELDS(PalomirNetworkPlayer, void)

public:
    int ID = 0;
    std::string UserID;
    bool InGame = false;
    bool IsFakeUser = false;
    bool CanBeMasterPlayer = false;
    std::string TeamID;
    int TeamNumber = 0;
    engine::Yaml Info;
    int TankType = 0;
};

}
