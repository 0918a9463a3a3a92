#pragma once

#include "foundation/windows/Popup.h"

namespace GameFlow {

class SimpleButton;

NAMED_ENUM(SocialPopupType, int, None = 0, Instagram = 1, Invite = 2, Like = 3, Comment = 4, Subscribe = 5,
           InstagramFirst = 6, InstagramSecond = 7)

/// Asks the player to follow one of our pages, for a chest, or to invite friends:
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

    using Popup::Hide;
    void OnCreate() override;
    void Hide(const std::string& result) override;

private:
    void InviteButton_OnClick();
    void SubscribeButton_OnClick();
    void SendEvent(const char* name, const std::string& page = {}) const;

    SocialPopupType _currentPopupType = SocialPopupType::None;
};

}
