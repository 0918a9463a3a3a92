#pragma once

#include "unused/online/PalomirNetworkGroup.h"

namespace GameFlow {

/// A party, in which friends meet who want to play on the same team.
class PalomirNetworkParty : public PalomirNetworkGroup {
    FIELDS(PalomirNetworkParty, PalomirNetworkGroup)

public:
    static constexpr auto INVITE_PARTY_EVENT_NAME = "inviteP";
    static constexpr auto REVOKE_PARTY_EVENT_NAME = "revokeP";
    static constexpr auto JOINED_PARTY_EVENT_NAME = "joinedP";
    static constexpr auto LEAVE_PARTY_EVENT_NAME = "leaveP";
    static constexpr auto CREATE_PARTY_EVENT_NAME = "createP";
    static constexpr auto CONFIRM_PARTY_EVENT_NAME = "confirmP";

    inline static Event<> OnPartyCreated;

    // Never raised.
    inline static Event<const std::string&> OnPlayerJoinedToMyParty;
    inline static Event<const std::string&> OnPlayerJoinedToParty;
    inline static Event<const std::vector<std::string>&> OnPlayerRevokedFormParty;
    inline static Event<int> OnPartyPlayersUpdate;

    /// The players whose invitations were taken back most recently.
    std::vector<std::string> revokedPlayers;

    /// Starts to log the server's messages about players who are invited, join or leave.
    void StartConnecting();

    void CreateParty(const std::vector<std::string>& playerIDs);
    void InviteToParty(const std::vector<std::string>& playerIDs);
    void RevokeFromParty(const std::vector<std::string>& playerIDs);
    void ConfirmInviteToParty(const std::string& partyID);
    void LeaveParty();

private:
    void SendEach(const char* event, const std::vector<std::string>& playerIDs);
};

}
