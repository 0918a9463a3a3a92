/*
 * Sends party requests and logs the answers and events that come back. Only the answer to a
 * creation does more than log: it raises OnPartyCreated. Construct must have set the socket before
 * StartConnecting or any request.
 */
#include "unused/online/PalomirNetworkParty.h"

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

// For {"a", "b"} the lines after the text are "0 PlayerID: a" and "1 PlayerID: b".
void LogPlayers(const char* text, const std::vector<std::string>& playerIDs) {
    CustomDebug::Log(text);
    for (std::size_t i = 0; i < playerIDs.size(); ++i)
        CustomDebug::Log(std::to_string(i) + " PlayerID: " + playerIDs[i]);
}

}

void PalomirNetworkParty::StartConnecting() {
    _socket->On(INVITE_PARTY_EVENT_NAME, Note("INVITE TO PARTY: "));
    _socket->On(REVOKE_PARTY_EVENT_NAME, Note("REVOKE FROM PARTY: "));
    _socket->On(JOINED_PARTY_EVENT_NAME, Note("JOIN PLAYER TO PARTY: "));
    _socket->On(LEAVE_PARTY_EVENT_NAME, Note("LEAVE PLAYER FROM PARTY: "));
}

void PalomirNetworkParty::CreateParty(const std::vector<std::string>& playerIDs) {
    LogPlayers("CreateParty. PlayerIDs: ", playerIDs);
    // Captures nothing, because OnPartyCreated is static, so a late answer is harmless after this
    // object is destroyed. The event is raised whatever the payload says.
    const auto onAnswer = [](const std::string& payload) {
        CustomDebug::Log("CREATE PARTY CALLBACK: " + payload);
        OnPartyCreated();
    };
    _socket->EmitWithAnswer(onAnswer, CREATE_PARTY_EVENT_NAME, PartyRequest{playerIDs});
}

void PalomirNetworkParty::InviteToParty(const std::vector<std::string>& playerIDs) {
    LogPlayers("Invite to party. PlayerIDs: ", playerIDs);
    SendEach(INVITE_PARTY_EVENT_NAME, playerIDs);
}

void PalomirNetworkParty::RevokeFromParty(const std::vector<std::string>& playerIDs) {
    SendEach(REVOKE_PARTY_EVENT_NAME, playerIDs);
    // Replaces the previous list as soon as the request is sent, without waiting for the server's
    // answer.
    revokedPlayers = playerIDs;
}

// Makes one message in which each id is an argument of its own, not an array: two ids give two
// arguments, and an empty list still sends the event, with none.
void PalomirNetworkParty::SendEach(const char* event, const std::vector<std::string>& playerIDs) {
    std::vector<Yaml> arguments;
    for (const std::string& id : playerIDs)
        arguments.push_back(Yaml::FromText(id));
    _socket->Send(event, std::move(arguments), SimpleCallBack());
}

void PalomirNetworkParty::ConfirmInviteToParty(const std::string& partyID) {
    CustomDebug::Log("PARTY ID: " + partyID);
    _socket->EmitWithAnswer(Note("CONFIRM INVITE PARTY: "), CONFIRM_PARTY_EVENT_NAME, PartyAnswer{partyID});
}

void PalomirNetworkParty::LeaveParty() {
    _socket->EmitWithAnswer(SimpleCallBack(), LEAVE_PARTY_EVENT_NAME);
}

}
