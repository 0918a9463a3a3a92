/*
 * Exchanges lobby messages over the socket that Construct must have set before. Invitations from
 * the server are only logged, while an incoming "enter" is also answered with a "create" request.
 */
#include "unused/online/PalomirNetworkLobby.h"

#include "foundation/CustomDebug.h"

namespace GameFlow {

COMPONENT(PalomirNetworkLobby)

namespace {

struct LobbyRequest {
    FIELDS(LobbyRequest, void, mode, players)

    std::string mode = "1vs1";
    std::vector<std::string> players;
};

struct LobbyAnswer {
    FIELDS(LobbyAnswer, void, id)

    std::string id;
};

}

// The server sends "enter" when a player confirms an invitation, and also when one comes into the lobby. So
// each "enter" calls both handlers.
void PalomirNetworkLobby::StartConnecting() {
    _socket->On(ENTER_EVENT_NAME, Note("CONFIRM INVITE TO LOBBY: "));
    _socket->On(INVITE_EVENT_NAME, Note("INVITE TO LOBBY: "));
    // The socket outlives this object and keeps the handler, so the handler holds a Ref and checks
    // it before calling back.
    _socket->On(ENTER_EVENT_NAME, [self = Ref<PalomirNetworkLobby>(this)](const std::string& payload) {
        CustomDebug::Log("JOIN PLAYER TO LOBBY: " + payload);
        if (self)
            self->EnterToLobbyMatch();
    });
}

void PalomirNetworkLobby::InviteToLobby(const std::vector<std::string>& playerIDs) {
    if (playerIDs.empty())
        return;
    CustomDebug::Log("playerIDs " + playerIDs.front());
    // The mode keeps its default: for the list {"a", "b"} the request has mode "1vs1" and players
    // {"a"}.
    _socket->EmitWithAnswer(SimpleCallBack(), LOBBY_MESSAGE_NAME,
                            LobbyRequest{.players = {playerIDs.front()}});
}

void PalomirNetworkLobby::ConfirmInviteToLobby(const std::string& lobbyID) {
    CustomDebug::Log("LOBBY ID: " + lobbyID);
    _socket->EmitWithAnswer(SimpleCallBack(), ENTER_EVENT_NAME, LobbyAnswer{lobbyID});
}

void PalomirNetworkLobby::EnterToLobbyMatch() {
    _socket->EmitWithAnswer(SimpleCallBack(), CREATE_LOBBY_MESSAGE_NAME);
}

}
