#pragma once

#include "foundation/GameFlow.h"
#include "online/AccountRecords.h"

namespace GameFlow {

class SimpleButton;
class TweenColor;
class TweenScale;

NAMED_ENUM(SocialCellState, int, None = 0, SearchResult = 1, SearchResultAlreadyInFriends = 2, Invite = 3,
           Friend = 4, AddToBattle = 5, NowInMyParty = 6, NowInParty = 7, FriendOffline = 8, InBattle = 9)

/// A person in the list of friends, with buttons for inviting them:
///
///     cell.Init(user, SocialCellState::Friend);
class SocialCell : public Component {
    FIELDS(SocialCell, Component, cellBackSprite, backSpriteCurve, backSpriteDuration, cellRegularDimensions,
           cellAddToBattleDimensions, cellRegularObject, cellAddToBattleObject, fadeTween, fadeScaleTween,
           addToBattleButton, sendInviteButton, approveInviteButton, cancelInviteButton,
           sendInviteToDuelButton, sendInviteToPartyButton, removeFromPartyButton, inviteObject,
           inBattleObject, inPartyObject, regularTextColor, inPartyTextColor, userNickname,
           searchResultsTitle, invitesTitle, friendsTitle, friendsOfflineTitle, nowInPartyTitle,
           initialScaleTween)

public:
    static constexpr const char* REGULAR_SPRITE_NAME = "pad_friend";
    static constexpr const char* IN_PARTY_SPRITE_NAME = "pad_friend_in_party";

    inline static Event<> OnInviteSend;
    inline static Event<SocialCell&> OnInviteApproved;
    inline static Event<SocialCell&> OnAddToBattleModeActive;
    /// Raised when the player invites a friend to a party. The argument is the id of the friend.
    inline static Event<const std::string&> OnPartyEvent;

    // The background of the cell. It grows when the player chooses how to play with this friend.
    Ref<Sprite> cellBackSprite;
    Curve backSpriteCurve;
    float backSpriteDuration = 0.3f;  ///< Seconds in which the background of the cell grows.
    Vec2 cellRegularDimensions;
    Vec2 cellAddToBattleDimensions;
    Ref<SceneObject> cellRegularObject;
    Ref<SceneObject> cellAddToBattleObject;

    // Let the parts of the larger cell appear one after the other: their colours, and their sizes.
    std::vector<Ref<TweenColor>> fadeTween;
    std::vector<Ref<TweenScale>> fadeScaleTween;

    Ref<SimpleButton> addToBattleButton;
    Ref<SimpleButton> sendInviteButton;
    Ref<SimpleButton> approveInviteButton;
    Ref<SimpleButton> cancelInviteButton;
    Ref<SimpleButton> sendInviteToDuelButton;
    Ref<SimpleButton> sendInviteToPartyButton;
    Ref<SimpleButton> removeFromPartyButton;
    Ref<SceneObject> inviteObject;
    Ref<SceneObject> inBattleObject;
    Ref<SceneObject> inPartyObject;
    Color regularTextColor;
    Color inPartyTextColor;
    std::vector<Ref<Text>> userNickname;

    // Headlines above the first search result, invitation, friend and so on.
    Ref<SceneObject> searchResultsTitle;
    Ref<SceneObject> invitesTitle;
    Ref<SceneObject> friendsTitle;
    Ref<SceneObject> friendsOfflineTitle;
    Ref<SceneObject> nowInPartyTitle;

    Ref<TweenScale> initialScaleTween;

    /// Shows a person. If the user is null or inviteId is empty, the cell keeps the one that it has.
    void Init(std::shared_ptr<const MultiplayerUser> user, SocialCellState state,
              const std::string& inviteId = {});

    SocialCellState GetCachedCellState() const { return _cachedCellState; }
    void SetCachedCellState(SocialCellState state);

    std::string GetNickname() const;
    std::string GetId() const;

    void EnableTitleByState(bool show, SocialCellState state) const;

    void OnEnable() override;

private:
    void ShowRegular(SocialCellState state);
    void ShowAddToBattle();
    Task<> Resize(Vec2 from, Vec2 to);
    void SendInviteButton_OnClick();
    void ApproveInviteButton_OnClick();

    SocialCellState _cachedCellState = SocialCellState::None;
    std::shared_ptr<const MultiplayerUser> _cachedUserInfo;
    std::string _cachedInviteId;
};

}
