#pragma once

#include "engine/net/SocketIo.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Invites a friend to a match against each other. No window offers that yet, and our server doesn't know it.
/// The socket must outlive it.
class PalomirNetworkLobby : public Component {
    FIELDS(PalomirNetworkLobby, Component)

public:
    static constexpr auto LOBBY_MESSAGE_NAME = "lobby";
    static constexpr auto INVITE_EVENT_NAME = "invite";
    static constexpr auto ENTER_EVENT_NAME = "enter";
    static constexpr auto CREATE_LOBBY_MESSAGE_NAME = "create";

    void Construct(SocketIo& socket) { _socket = &socket; }
    void StartConnecting();  ///< Hears of invitations from now on.

    void InviteToLobby(const std::vector<std::string>& playerIDs);  ///< Only the first one: it is for two.
    void ConfirmInviteToLobby(const std::string& lobbyID);
    void EnterToLobbyMatch();

private:
    SocketIo* _socket = nullptr;
};

}
