/*
 * Builds the invitation text around the nickname of the inviting friend. SetInvitePopupType looks
 * for the host's id among the friends in AccountManager, and InitivalizePopup puts the nickname
 * between two localized phrases. The host is read at that moment, so later changes to PartyInfo or
 * LobbyInfo don't reach the label.
 */
#include "ui/legacy/popups/messages/InviteToPartyPopup.h"

#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "online/AccountManager.h"

namespace GameFlow {

COMPONENT(InviteToPartyPopup)

void InviteToPartyPopup::OnCreate() {
    GUIPopup::OnCreate();
    confirmInviteButton->onClick.Add(this, [this] { Hide(); });
}

void InviteToPartyPopup::SetInvitePopupType(InvitePopupType type) {
    _invitePopupType = type;
    const std::string& host = type == InvitePopupType::Lobby ? LobbyInfo.host : PartyInfo.host;
    // Stays empty if the type is None, if the host isn't among the friends, or if the friend has
    // no nickname.
    std::string hostName;
    for (const MultiplayerUser& user : AccountManager::Instance().Friends)
        if (type != InvitePopupType::None && user._id == host)
            hostName = user.nickname_ZELKA.value_or("");
    InitivalizePopup(type, hostName);
}

void InviteToPartyPopup::InitivalizePopup(InvitePopupType type, const std::string& hostName) {
    const char* const second =
        type == InvitePopupType::Lobby ? INVITE_LABEL_SECOND_LOBBY : INVITE_LABEL_SECOND_PARTY;
    inviteFromPlayerLabel->SetText(LocalizationManager::LocalizedStringOrSource(INVITE_LABEL_FIRST) +
                                   hostName + LocalizationManager::LocalizedStringOrSource(second));
}

}
