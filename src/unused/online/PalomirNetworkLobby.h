#pragma once

#include "unused/online/PalomirNetworkGroup.h"

namespace GameFlow {

/// Invites a friend to a match against each other.
class PalomirNetworkLobby : public PalomirNetworkGroup {
    FIELDS(PalomirNetworkLobby, PalomirNetworkGroup)

public:
    static constexpr auto LOBBY_MESSAGE_NAME = "lobby";
    static constexpr auto INVITE_EVENT_NAME = "invite";
    static constexpr auto ENTER_EVENT_NAME = "enter";
    static constexpr auto CREATE_LOBBY_MESSAGE_NAME = "create";

    void StartConnecting();  ///< Hears of invitations from now on.

    void InviteToLobby(const std::vector<std::string>& playerIDs);  ///< Only the first one: it is for two.
    void ConfirmInviteToLobby(const std::string& lobbyID);
    void EnterToLobbyMatch();
};

}
