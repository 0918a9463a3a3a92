#pragma once

#include "legacy/PalomirRecords.h"
#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

NAMED_ENUM(InvitePopupType, int, None = 0, Party = 1, Lobby = 2)

/// Shows a friend's invitation to a party or a lobby. Set PartyInfo or LobbyInfo before the type.
class InviteToPartyPopup : public GUIPopup {
    FIELDS(InviteToPartyPopup, GUIPopup, inviteFromPlayerLabel, confirmInviteButton)

public:
    static constexpr const char* INVITE_LABEL_FIRST = "ui.popup.invite.label.first";
    static constexpr const char* INVITE_LABEL_SECOND_LOBBY = "ui.popup.invite.label.second.lobby";
    static constexpr const char* INVITE_LABEL_SECOND_PARTY = "ui.popup.invite.label.second.party";

    Ref<Text> inviteFromPlayerLabel;
    Ref<SimpleButton> confirmInviteButton;  ///< Only closes the popup.

    GameFlow::PartyInfo PartyInfo;
    GameFlow::LobbyInfo LobbyInfo;

    InvitePopupType GetInvitePopupType() const { return _invitePopupType; }
    void SetInvitePopupType(InvitePopupType type);
    void InitivalizePopup(InvitePopupType type, const std::string& hostName);

    void OnCreate() override;

private:
    InvitePopupType _invitePopupType = InvitePopupType::None;
};

}
