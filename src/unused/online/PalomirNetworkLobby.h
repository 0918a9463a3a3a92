#pragma once

#include "unused/online/PalomirNetworkGroup.h"

namespace GameFlow {

/// A lobby, in which a player invites a friend to a match against each other.
class PalomirNetworkLobby : public PalomirNetworkGroup {
    FIELDS(PalomirNetworkLobby, PalomirNetworkGroup)

public:
    static constexpr auto LOBBY_MESSAGE_NAME = "lobby";
    static constexpr auto INVITE_EVENT_NAME = "invite";
    static constexpr auto ENTER_EVENT_NAME = "enter";
    static constexpr auto CREATE_LOBBY_MESSAGE_NAME = "create";

    void StartConnecting();

    /// Invites a player to the lobby: only the first one of the list, because a lobby is for two.
    void InviteToLobby(const std::vector<std::string>& playerIDs);
    void ConfirmInviteToLobby(const std::string& lobbyID);
    void EnterToLobbyMatch();
};

}
