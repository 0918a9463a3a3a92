#pragma once

#include "foundation/windows/Popup.h"
#include "services/analytics/AnalyticsParameters.h"

namespace GameFlow {

class SimpleButton;

/// What a popup asks for. SocialPopup is empty except for Invite, Subscribe, InstagramFirst and
/// InstagramSecond.
NAMED_ENUM(SocialPopupType, int, None = 0, Facebook = 0, Instagram = 1, Invite = 2, Like = 3, Comment = 4,
           Subscribe = 5, InstagramFirst = 6, InstagramSecond = 7)

/// Asks the player to follow one of the game's pages in a social network, for a chest, or to invite friends:
///
///     popup.InitPopup(SocialPopupType::InstagramFirst);
///     popup.Show();
class SocialPopup : public Popup {
    FIELDS(SocialPopup, Popup, inviteButton, subscribeButton, inviteContentCell, subscribeContentCell,
           inviteCoinsTextMesh, inviteGemsTextMesh)

public:
    Ref<SimpleButton> inviteButton;
    Ref<SimpleButton> subscribeButton;
    Ref<SceneObject> inviteContentCell;
    Ref<SceneObject> subscribeContentCell;
    Ref<Text> inviteCoinsTextMesh;
    Ref<Text> inviteGemsTextMesh;

    void InitPopup(SocialPopupType type);
    void ProcessOnClick();              ///< Opens the page and a chest. Invitations are only reported.
    void SendIviteFriendEvent() const;  ///< Reports that an invited friend has come. Not called.

    // For the popup's buttons. The last two are not called.
    void SubscribeButton_OnClick() { ProcessOnClick(); }
    void InviteButton_OnClick() { ProcessOnClick(); }
    void LikeButton_OnClick() { ProcessOnClick(); }
    void CommentButton_OnClick() { ProcessOnClick(); }

    using Popup::Hide;
    void OnCreate() override;
    void OnDestroy() override;
    void Hide(const std::string& result) override;

private:
    using OnClickHandler = void (SocialPopup::*)();

    void SetPopupState(SocialPopupType type);
    void InitInvitePopup();
    void InitSubscribePopup();
    void InviteFriends();
    void FollowPage();
    void SendEnterInstagramEvent(const std::string& page) const;
    void SendEvent(const char* name, const AnalyticsParameters& parameters = {}) const;

    SocialPopupType _currentPopupType = SocialPopupType::None;
    OnClickHandler _handler = nullptr;
};

}
