#pragma once

#include "ui/legacy/popups/GUIPopup.h"
#include "ui/menu/prompts/SocialPopup.h"

namespace GameFlow {

/// Asks the player to invite friends, to like or comment a post, or to follow a page for a chest:
///
///     popup.InitPopup(SocialPopupType::Invite);
///     popup.Show();
class SocialPopupOld : public GUIPopup {
    FIELDS(SocialPopupOld, GUIPopup, inviteButton, likeButton, commentButton, subscribeButton,
           inviteContentCell, likeContentCell, commentContentCell, subscribeContentCell, inviteCoinsTextMesh,
           inviteGemsTextMesh, effectRoot)

public:
    static constexpr const char* PLUS = "+";

    Ref<SimpleButton> inviteButton;
    Ref<SimpleButton> likeButton;
    Ref<SimpleButton> commentButton;
    Ref<SimpleButton> subscribeButton;

    // The contents for each type of the popup. Only one of these objects is active.
    Ref<SceneObject> inviteContentCell;
    Ref<SceneObject> likeContentCell;
    Ref<SceneObject> commentContentCell;
    Ref<SceneObject> subscribeContentCell;

    Ref<Text> inviteCoinsTextMesh;
    Ref<Text> inviteGemsTextMesh;
    Ref<SceneObject> effectRoot;  ///< The object on which the effect of the chest plays.

    /// The parameter link is never read.
    void InitPopup(SocialPopupType type, const std::string& link = {});

    /// Makes the buttons open the social network. Not called.
    void InitFacebookPopup();

    /// Called by all buttons. Does what InitPopup or InitFacebookPopup has chosen last.
    void ProcessOnClick();

    /// Reports that an invited friend has joined the game. Not called.
    void SendIviteFriendEvent() const;

    void OnCreate() override;

protected:
    void CloseButton_OnClick() override;

private:
    void SetPopupState(SocialPopupType type);
    void InitInvitePopup();
    void InitPromoPopup();
    void InitSubscribePopup();
    void Subscribe();
    void OpenPromo(const std::string& link);
    static void Report(const char* event, const char* source);

    std::function<void()> _handler;
    SocialPopupType _currentPopuptType = SocialPopupType::None;
    Ref<SceneObject> _chestEffect;
};

}
