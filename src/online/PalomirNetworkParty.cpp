#include "online/PalomirNetworkParty.h"

#include "foundation/CustomDebug.h"

namespace GameFlow {

COMPONENT(PalomirNetworkParty)

namespace {

struct PartyRequest {
    FIELDS(PartyRequest, void, players)

    std::vector<std::string> players;
};

struct PartyAnswer {
    FIELDS(PartyAnswer, void, party)

    std::string party;
};

SocketIo::Handler NoteParty(const char* text) {
    return [text](const std::string& payload) { CustomDebug::Log(text + payload); };
}

void LogPlayers(const char* text, const std::vector<std::string>& playerIDs) {
    CustomDebug::Log(text);
    for (std::size_t i = 0; i < playerIDs.size(); ++i)
        CustomDebug::Log(std::to_string(i) + " PlayerID: " + playerIDs[i]);
}

}

void PalomirNetworkParty::StartConnecting() {
    _socket->On(INVITE_PARTY_EVENT_NAME, NoteParty("INVITE TO PARTY: "));
    _socket->On(REVOKE_PARTY_EVENT_NAME, NoteParty("REVOKE FROM PARTY: "));
    _socket->On(JOINED_PARTY_EVENT_NAME, NoteParty("JOIN PLAYER TO PARTY: "));
    _socket->On(LEAVE_PARTY_EVENT_NAME, NoteParty("LEAVE PLAYER FROM PARTY: "));
}

void PalomirNetworkParty::CreateParty(const std::vector<std::string>& playerIDs) {
    LogPlayers("CreateParty. PlayerIDs: ", playerIDs);
    const auto onAnswer = [](const std::string& payload) {
        CustomDebug::Log("CREATE PARTY CALLBACK: " + payload);
        OnPartyCreated();
    };
    _socket->EmitAndHear(onAnswer, CREATE_PARTY_EVENT_NAME, PartyRequest{playerIDs});
}

void PalomirNetworkParty::InviteToParty(const std::vector<std::string>& playerIDs) {
    LogPlayers("Invite to party. PlayerIDs: ", playerIDs);
    SendEach(INVITE_PARTY_EVENT_NAME, playerIDs);
}

void PalomirNetworkParty::RevokeFromParty(const std::vector<std::string>& playerIDs) {
    SendEach(REVOKE_PARTY_EVENT_NAME, playerIDs);
    revokedPlayers = playerIDs;
}

void PalomirNetworkParty::SendEach(const char* event, const std::vector<std::string>& playerIDs) {
    std::vector<Yaml> arguments;
    for (const std::string& id : playerIDs)
        arguments.push_back(Yaml::FromText(id));
    _socket->Send(event, std::move(arguments), NoteParty("SIMPLE CALL BACK: "));
}

void PalomirNetworkParty::ConfirmInviteToParty(const std::string& partyID) {
    CustomDebug::Log("PARTY ID: " + partyID);
    _socket->EmitAndHear(NoteParty("CONFIRM INVITE PARTY: "), CONFIRM_PARTY_EVENT_NAME, PartyAnswer{partyID});
}

void PalomirNetworkParty::LeaveParty() {
    _socket->EmitAndHear(NoteParty("SIMPLE CALL BACK: "), LEAVE_PARTY_EVENT_NAME);
}

}
